import { weighInFields } from '@/auth/profile/weighInFields';
import type { UnitSystem } from '@/config/unitSystem';
import { EnhancedField } from '@/forms/fields/EnhancedField';
import { WeighInInput } from '@/forms/measures/WeighInInput';
import { WeightIndicator } from '@/forms/measures/WeightIndicator';
import { getMessage } from '@/messages/catalogue';
import { ValidationErrorMessage } from '@/weighin/ValidationErrorMessage';
import { AmendPage, Question } from './AmendPage';

type Props = {
  currentWeight: number;
  weightUnit: UnitSystem;
  errorLocaleId?: string;
  errorString?: string;
  isDisabled: boolean;
  onSave: () => void;
};

export const AddCommitment = ({ currentWeight, weightUnit, errorLocaleId, errorString, ...page }: Props) => (
  <AmendPage {...page}>
    <WeightIndicator weight={currentWeight} unit={weightUnit} />
    <Question>{getMessage('goals.title')}</Question>
    <EnhancedField
      name={weighInFields.COMMITMENT}
      component={WeighInInput}
      weightUnit={weightUnit}
      poundsOnly
      buttonTitleId="goals.howMuchButton"
      titleId="goals.picker.title"
    />
    <ValidationErrorMessage errorLocaleId={errorLocaleId} errorString={errorString} />
  </AmendPage>
);

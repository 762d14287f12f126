import { marketConfig } from '@/config/marketConfig';
import { EnhancedField } from '@/forms/fields/EnhancedField';
import { WeighInInput } from '@/forms/measures/WeighInInput';
import { measurementFields } from '@/forms/tables/formFieldNames';
import { getMessage } from '@/messages/catalogue';
import { ValidationErrorMessage } from '@/weighin/ValidationErrorMessage';
import { AmendPage, Question } from './AmendPage';
import type { JourneyWeight } from './useJourneyWeight';

export const AmendTargetWeight = ({
  bmi,
  weightUnit,
  previousWeight,
  errorLocaleId,
  failure,
  isDisabled,
  onSave,
}: JourneyWeight & { bmi?: number }) => (
  <AmendPage onSave={onSave} isDisabled={isDisabled} useNetworkHandling>
    <Question>{getMessage('amendTargetWeight.description')}</Question>
    <EnhancedField
      name={measurementFields.TARGET_WEIGHT}
      component={WeighInInput}
      weightUnit={weightUnit}
      previousWeight={previousWeight}
      titleId="amendTargetWeight.pickerTitle"
      iconButtonAccessibilityLabel={getMessage('amendTargetWeight.accessibility.editButton')}
    />
    <ValidationErrorMessage
      errorLocaleId={errorLocaleId}
      params={{ SUPPORT_EMAIL: marketConfig.supportEmail, BMI: bmi }}
      errorString={failure}
    />
  </AmendPage>
);

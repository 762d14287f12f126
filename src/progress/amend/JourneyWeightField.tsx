import { marketConfig } from '@/config/marketConfig';
import { EnhancedField } from '@/forms/fields/EnhancedField';
import { WeighInInput } from '@/forms/measures/WeighInInput';
import { getMessage } from '@/messages/catalogue';
import { ValidationErrorMessage } from '@/weighin/ValidationErrorMessage';
import { Question } from './AmendPage';
import type { JourneyWeight } from './useJourneyWeight';

type Props = { texts: 'amendStartWeight' | 'amendTargetWeight'; weight: JourneyWeight };

/** Asks for one of the journey's two fixed weights, and says what is wrong with it. */
export const JourneyWeightField = ({ texts, weight }: Props) => (
  <>
    <Question>{getMessage(`${texts}.description`)}</Question>
    <EnhancedField
      name={weight.field}
      component={WeighInInput}
      weightUnit={weight.weightUnit}
      previousWeight={weight.previousWeight}
      titleId={`${texts}.pickerTitle`}
      iconButtonAccessibilityLabel={getMessage(`${texts}.accessibility.editButton`)}
    />
    <ValidationErrorMessage
      errorLocaleId={weight.errorLocaleId}
      params={{ SUPPORT_EMAIL: marketConfig.supportEmail, BMI: weight.bmi }}
      errorString={weight.failure}
    />
  </>
);

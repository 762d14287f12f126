import { amendTargetWeightValidation } from '@/forms/rules/validationRules';
import { type BoundFormProps, enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { measurementFields } from '@/forms/tables/formFieldNames';
import { formNames } from '@/forms/tables/formNames';
import { amendTargetWeight } from '@/weighin/weighInActions';
import { AmendTargetWeight } from './AmendTargetWeight';
import { type JourneyWeightProps, useJourneyWeight } from './useJourneyWeight';

const field = measurementFields.TARGET_WEIGHT;

type Props = JourneyWeightProps & { componentId: string };

const TargetWeightForm = ({ form, currentJourney, componentId, closeMenu }: Props & BoundFormProps) => {
  const previousWeight = currentJourney?.targetWeight;
  const weight = useJourneyWeight({
    form,
    field,
    previousWeight,
    amend: amendTargetWeight,
    componentId,
    closeMenu,
  });
  return <AmendTargetWeight {...weight} />;
};

const BoundForm = enhancedFormBinder(
  { form: formNames.AW_AMEND_TARGET_WEIGHT },
  amendTargetWeightValidation(field),
)(TargetWeightForm);

export const AmendTargetWeightContainer = (props: Props) => (
  <BoundForm {...props} initialValues={{ [field]: props.currentJourney?.targetWeight }} />
);

import { amendStartWeightValidation } from '@/forms/rules/validationRules';
import { type BoundFormProps, enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { measurementFields } from '@/forms/tables/formFieldNames';
import { formNames } from '@/forms/tables/formNames';
import { amendStartWeight } from '@/weighin/weighInActions';
import { AmendStartWeight } from './AmendStartWeight';
import { type JourneyWeightProps, useJourneyWeight } from './useJourneyWeight';

const field = measurementFields.START_WEIGHT;

type Props = JourneyWeightProps & { componentId: string };

const StartWeightForm = ({
  form,
  currentJourney,
  editable,
  componentId,
  closeMenu,
}: Props & BoundFormProps) => {
  const previousWeight = currentJourney?.startWeight;
  const weight = useJourneyWeight({
    form,
    field,
    previousWeight,
    amend: amendStartWeight,
    componentId,
    closeMenu,
  });
  return <AmendStartWeight {...weight} editable={editable} />;
};

const BoundForm = enhancedFormBinder(
  { form: formNames.AW_AMEND_START_WEIGHT },
  amendStartWeightValidation(formNames.AW_AMEND_START_WEIGHT, field),
)(StartWeightForm);

/** Unless `editable`, it only says why the start weight stays as it is. */
export const AmendStartWeightContainer = (props: Props) => (
  <BoundForm {...props} initialValues={{ [field]: props.currentJourney?.startWeight }} />
);

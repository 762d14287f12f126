import { weightUnitSelector } from '@/auth/account/accountSelectors';
import { currentWeightSelector } from '@/auth/profile/profileSelectors';
import { weighInFields } from '@/auth/profile/weighInFields';
import { type BoundFormProps, enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { formValueSelector } from '@/forms/state/formSelectors';
import { formNames } from '@/forms/tables/formNames';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { useWrite } from '@/ui/loading/useWrite';
import { bmiRefusalSelector } from '@/weighin/stepSelectors';
import { addCommitment, getCurrentWeighIn } from '@/weighin/weighInActions';
import { AddCommitment } from './AddCommitment';
import { failureText } from './failureText';

const commit =
  (weight: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (!weight) return;
    // A commitment finishes the week's weigh-in, which nothing may have fetched yet.
    await dispatch(getCurrentWeighIn());
    await dispatch(addCommitment(weight));
  };

const CommitmentForm = ({ form }: BoundFormProps) => {
  const { dismissModal } = useLocaleAndNavigation();
  const currentWeight = useAppSelector((state) => currentWeightSelector(state) ?? 0);
  const weightUnit = useAppSelector(weightUnitSelector);
  const commitment = Number(useAppSelector(formValueSelector(form, weighInFields.COMMITMENT)) ?? 0);
  const refusal = useAppSelector(bmiRefusalSelector);
  const save = useWrite(commit, {
    failure: 'shownByScreen',
    reportAs: 'Error adding a commitment',
    onDone: () => dismissModal(),
  });
  const error =
    save.status === 'failed'
      ? { errorString: failureText(save.error) }
      : { errorLocaleId: refusal?.fields?.[0]?.code || refusal?.message, errorString: refusal?.message };

  return (
    <AddCommitment
      {...error}
      currentWeight={currentWeight}
      weightUnit={weightUnit}
      isDisabled={save.isPending}
      onSave={() => save.run(commitment)}
    />
  );
};

const BoundForm = enhancedFormBinder({ form: formNames.WI_GOALS })(CommitmentForm);

export const AddCommitmentContainer = () => <BoundForm />;

import { useState } from 'react';
import { weightUnitSelector } from '@/auth/account/accountSelectors';
import { getProfile } from '@/auth/profile/profileActions';
import { weighInFields } from '@/auth/profile/weighInFields';
import { weighInWeight } from '@/forms/rules/validationRules';
import { type BoundFormProps, enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { formValueSelector } from '@/forms/state/formSelectors';
import { formNames } from '@/forms/tables/formNames';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { doneOrOverdue } from '@/platform/patience';
import { getEntity } from '@/store/entities/entitiesReducer';
import { entityTypes } from '@/store/entities/entityTypes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppThunk, RootState } from '@/store/types';
import { useWrite } from '@/ui/loading/useWrite';
import {
  amendWeightBlockingSelector,
  blockingBMIErrorSelector,
  makeBlockingFormErrorSelector,
} from '@/weighin/stepSelectors';
import { visibleLoss } from '@/weighin/WeightLossMessage';
import { getUserFullWeighInHistory, updateWeight } from '@/weighin/weighInActions';
import { AmendWeighIn } from './AmendWeighIn';
import { failureText, reasonText } from './failureText';

const FORM = formNames.EWI_EDIT_WEIGHT;
const FIELD = weighInFields.CURRENT_WEIGHT;

const ruleErrorSelector = makeBlockingFormErrorSelector(FORM, FIELD);

/** It says nothing about the weight, so the same one may be sent again. */
const isServerFault = ({ weighIn }: RootState) => (weighIn.hasBmiError?.status ?? 0) >= 500;

const weekStartSelector = ({ entities, weighIn: { weighInById } }: RootState) =>
  weighInById
    ? getEntity(entities, entityTypes.USER_WEIGH_IN_HISTORY, weighInById.id)?.startOfUserWeekUtc
    : undefined;

/** False when the service didn't take the weight. */
const saveWeighIn = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  if (!(await dispatch(updateWeight(false)))) return false;
  await doneOrOverdue(Promise.all([dispatch(getProfile(true)), dispatch(getUserFullWeighInHistory())]));
  return true;
};

const AmendWeighInForm = ({ storedWeight }: BoundFormProps & { storedWeight: number }) => {
  const dispatch = useAppDispatch();
  const { dismissModal } = useLocaleAndNavigation();
  const weightUnit = useAppSelector(weightUnitSelector);
  const startOfUserWeekUtc = useAppSelector(weekStartSelector);
  const selectedWeight = Number(useAppSelector(formValueSelector(FORM, FIELD)) ?? 0);
  const ruleError = useAppSelector(ruleErrorSelector);
  const refusal = useAppSelector((state) => !isServerFault(state) && blockingBMIErrorSelector(state));
  const isBlocked = useAppSelector((state) => !isServerFault(state) && amendWeightBlockingSelector(state));
  const [sentWeight, setSentWeight] = useState<number>();
  const save = useWrite(saveWeighIn, { failure: 'shownByScreen', reportAs: 'Error amending a weigh-in' });

  const reason = ruleError ?? refusal;
  const hasFailed = save.status === 'failed' && sentWeight === selectedWeight;
  const isUnchanged = visibleLoss(storedWeight - selectedWeight, weightUnit) === 0;

  return (
    <AmendWeighIn
      startOfUserWeekUtc={startOfUserWeekUtc}
      storedWeight={storedWeight}
      selectedWeight={selectedWeight}
      weightUnit={weightUnit}
      errorText={reason ? reasonText(reason) : hasFailed ? failureText() : undefined}
      isDisabled={isBlocked || Boolean(ruleError) || isUnchanged || save.isPending}
      savedWeight={save.status === 'done' ? sentWeight : undefined}
      onCheckAgain={save.isPending ? undefined : () => void dispatch(updateWeight(true))}
      onSave={() => {
        setSentWeight(selectedWeight);
        save.run();
      }}
      onContinue={() => {
        setSentWeight(undefined);
        dismissModal();
      }}
    />
  );
};

const BoundForm = enhancedFormBinder({}, weighInWeight(true))(AmendWeighInForm);

/** Amends the weigh-in that its opener has fetched. */
export const AmendWeighInContainer = () => {
  const weight = useAppSelector(({ weighIn }) => weighIn.weighInById?.weight ?? 0);
  return <BoundForm form={FORM} storedWeight={weight} initialValues={{ [FIELD]: weight }} />;
};

/*
 * Connects the weight step to its form and the store. The chosen weight lives in the form and is
 * read from there for checking, while the verdict returns through a selector and goes to the view
 * as a message. Submitting the form dispatches the save. The weight shown as the previous one is
 * fixed when the step mounts, so the difference on screen doesn't jump to zero during the save.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { weightUnitSelector } from '@/auth/account/accountSelectors';
import { accountStandingSelector } from '@/auth/account/accountStateProvider';
import { currentWeightSelector, userProfileSelector } from '@/auth/profile/profileSelectors';
import { weighInFields } from '@/auth/profile/weighInFields';
import { weighInWeight } from '@/forms/rules/validationRules';
import { clearValidation } from '@/forms/state/enhancedFormActionTypes';
import { type BoundFormProps, enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { formValueSelector } from '@/forms/state/formSelectors';
import { formNames } from '@/forms/tables/formNames';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { blockingBMIErrorSelector } from '../../stepSelectors';
import { saveWeight, validateWeight } from '../../weighInActions';
import { generalErrorMessage } from '../StepFailure';
import { usePageRendered } from '../usePageRendered';
import { EnterWeight } from './EnterWeight';

const Step = ({ form }: BoundFormProps) => {
  const dispatch = useAppDispatch();
  usePageRendered();
  // The save makes the new weight the journey's while this step is still on show.
  const [previousWeight] = useState(useAppSelector(currentWeightSelector));
  // Undefined until a weight has been picked.
  const selectedWeight = useAppSelector(formValueSelector(form, weighInFields.CURRENT_WEIGHT)) as
    | number
    | undefined;

  // Serves both the check on opening and the retry, and does nothing while no weight is chosen. A
  // new pick doesn't pass through here; `onPick` only clears the old messages.
  const checkWeight = () => {
    if (selectedWeight) void dispatch(validateWeight(selectedWeight));
  };
  // A weight outlasts the screen, but the verdict on it doesn't.
  const checkKeptWeight = useEffectEvent(checkWeight);
  // Runs once, on mounting. With the weight as a dependency it would ask again on each pick.
  useEffect(() => checkKeptWeight(), []);

  // A pregnant member isn't offered the slimmer awards, even when she belongs to a group.
  return (
    <EnterWeight
      weightUnit={useAppSelector(weightUnitSelector)}
      previousWeight={previousWeight}
      selectedWeight={selectedWeight}
      bmiErrorMessage={useAppSelector(blockingBMIErrorSelector)}
      hasSlimmerAwards={useAppSelector(
        (state) => accountStandingSelector(state).isGroupMember && !userProfileSelector(state)?.isPregnant,
      )}
      onPick={() => dispatch(clearValidation(form))}
      onCheckAgain={checkWeight}
    />
  );
};

export const EnterWeightContainer = enhancedFormBinder(
  {
    form: formNames.WI_ENTER_WEIGHT,
    generalErrorMessage,
    // The form's values aren't passed on to `saveWeight`. The result of the dispatch is returned,
    // not dropped, so that the binder can follow the save.
    onSubmit: (_values, dispatch) => dispatch(saveWeight()),
  },
  weighInWeight(),
)(Step);

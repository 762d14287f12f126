import { getAccount } from '@/auth/account/accountActions';
import { getProfile } from '@/auth/profile/profileActions';
import { formNames } from '@/forms/tables/formNames';
import { destroyWizardForm } from '@/forms/wizard/wizardFormActions';
import { reportAs } from '@/platform/reporting/reportAs';
import type { EntityId } from '@/store/entities/entityActions';
import type { AppThunk, GetState } from '@/store/types';
import { getCurrentWeighIn, getUserWeighIns, setWeighInToAddAction } from '../weighInActions';
import { hasFinishedWeek } from './stepResolution';
import type { WeighInRoute } from './weighInRoutes';

const { WI_WEIGH_IN } = formNames;

const savedIdOf = (getState: GetState) => getState().weighIn.savedWeighIn?.id;

/** A wizard that was left is gone on with, unless it is the other kind or that of a week which is over. */
const isOutdated = (table: WeighInRoute[], earlierId: EntityId | undefined, getState: GetState) => {
  const steps = getState().enhancedForm.wizard[WI_WEIGH_IN]?.steps;
  if (!steps) return false;
  return (
    hasFinishedWeek(getState) ||
    (earlierId !== undefined && earlierId !== savedIdOf(getState)) ||
    table.some(
      ({ key, isSaved, isDisabled }, index) =>
        steps[index]?.key !== key || (isSaved && steps[index].submitted && !isDisabled(getState)),
    )
  );
};

/** Asks how far this week's weigh-in has come, before any step is chosen. False when that isn't known. */
export const getCurrentWeighInWithRoutes =
  (table: WeighInRoute[]): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    // Else this week's weight would be judged as that of a missed week which the member began to add.
    dispatch(setWeighInToAddAction(undefined));
    Promise.all([dispatch(getUserWeighIns()), dispatch(getAccount())]).catch(
      reportAs('Error with initial actions @weighin/index'),
    );
    const earlierId = savedIdOf(getState);
    await dispatch(getProfile(true));
    if (!(await dispatch(getCurrentWeighIn(true)))) return false;
    if (isOutdated(table, earlierId, getState)) dispatch(destroyWizardForm(WI_WEIGH_IN));
    return true;
  };

/** The next week begins with empty forms. */
export const forgetFinishedWeighIn = (): AppThunk => (dispatch, getState) => {
  if (hasFinishedWeek(getState) && getState().enhancedForm.wizard[WI_WEIGH_IN])
    dispatch(destroyWizardForm(WI_WEIGH_IN));
};

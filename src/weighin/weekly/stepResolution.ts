import { userProfileSelector } from '@/auth/profile/profileSelectors';
import type { IsStepDisabled } from '@/forms/wizard/wizardFormActions';
import type { RootState } from '@/store/types';

const finishedMark = (state: RootState) =>
  userProfileSelector(state)?.weighInSituation?.isCurrentWeighInFinished;

export const hasConfirmedWeighInWeight: IsStepDisabled = (getState) =>
  getState().weighIn.savedWeighIn !== null && finishedMark(getState()) !== null;

export const hasWeighInEmotion: IsStepDisabled = (getState) => {
  const { savedWeighIn } = getState().weighIn;
  return savedWeighIn !== null && savedWeighIn.emotion !== null;
};

/** The plan to maintain, 0, doesn't count. */
export const hasCommitment: IsStepDisabled = (getState) =>
  Boolean(getState().weighIn.savedWeighIn?.commitment);

export const hasFinishedWeek: IsStepDisabled = (getState) =>
  getState().weighIn.savedWeighIn !== null && finishedMark(getState()) === true;

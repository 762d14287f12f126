import { formNames } from '@/forms/tables/formNames';
import type { WizardStepConfig } from '@/forms/wizard/WizardRoutingAdapter';
import type { IsStepDisabled } from '@/forms/wizard/wizardFormActions';
import * as pages from '../weighInPages';
import { AwardsContainer } from './awards/AwardsContainer';
import { EnterWeightContainer } from './enterWeight/EnterWeightContainer';
import { PersonalFeedbackContainer } from './feedback/PersonalFeedbackContainer';
import { GoalsContainer } from './goals/GoalsContainer';
import { MoodContainer } from './mood/MoodContainer';
import { PregnantConfirmationContainer } from './pregnant/PregnantConfirmation';
import {
  hasCommitment,
  hasConfirmedWeighInWeight,
  hasFinishedWeek,
  hasWeighInEmotion,
} from './stepResolution';

export type WeighInRoute = WizardStepConfig & {
  key: string;
  /** Its place in the table. */
  pageNumber: number;
  formName: string;
  isDisabled: IsStepDisabled;
  /** The service keeps what this step sends, so it is done only while `isDisabled` says so. */
  isSaved?: boolean;
};

const orFinished =
  (isDone: IsStepDisabled): IsStepDisabled =>
  (getState) =>
    isDone(getState) || hasFinishedWeek(getState);

const enterWeight: WeighInRoute = {
  key: '/weighin/enter-weight',
  pageNumber: pages.WEIGH_IN_ENTER_WEIGHT_PAGE,
  formName: formNames.WI_ENTER_WEIGHT,
  component: EnterWeightContainer,
  isDisabled: hasConfirmedWeighInWeight,
  isSaved: true,
};

export const routes: WeighInRoute[] = [
  enterWeight,
  {
    key: '/weighin/award',
    pageNumber: pages.WEIGH_IN_AWARD_PAGE,
    formName: formNames.WI_AWARD,
    component: AwardsContainer,
    isDisabled: orFinished(hasWeighInEmotion),
  },
  {
    key: '/weighin/mood',
    pageNumber: pages.WEIGH_IN_MOOD_PAGE,
    formName: formNames.WI_MOOD,
    component: MoodContainer,
    isDisabled: orFinished(hasWeighInEmotion),
    isSaved: true,
  },
  {
    key: '/weighin/personal-feedback',
    pageNumber: pages.WEIGH_IN_PERSONAL_FEEDBACK_PAGE,
    formName: formNames.WI_PERSONAL_FEEDBACK,
    component: PersonalFeedbackContainer,
    isDisabled: orFinished(hasCommitment),
  },
  // A saved commitment isn't enough: only this step can close the week.
  {
    key: '/weighin/goals',
    pageNumber: pages.WEIGH_IN_GOALS_PAGE,
    formName: formNames.WI_GOALS,
    component: GoalsContainer,
    isDisabled: hasFinishedWeek,
    isSaved: true,
  },
];

export const pregnantRoutes: WeighInRoute[] = [
  enterWeight,
  {
    key: '/weighin/pregnant-confirmation',
    pageNumber: pages.WEIGH_IN_CONFIRMATION,
    formName: formNames.WI_PERSONAL_FEEDBACK,
    component: PregnantConfirmationContainer,
    isDisabled: (getState) => hasCommitment(getState) && hasFinishedWeek(getState),
  },
];

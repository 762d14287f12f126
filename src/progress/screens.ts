/*
 * Ties the progress feature's screen names to their props and to the components that draw them.
 * The types are merged into the navigation module's own list, while the exported map gives the
 * component for each name, so a new screen needs an entry in both.
 */
import type { FeatureScreens, PropsOf } from '@/navigation/screens';
import { AddCommitmentContainer } from './amend/AddCommitmentContainer';
import { AmendStartWeightContainer } from './amend/AmendStartWeightContainer';
import { AmendTargetWeightContainer } from './amend/AmendTargetWeightContainer';
import { AmendWeighInContainer } from './amend/AmendWeighInContainer';
import type { JourneyWeightProps } from './amend/useJourneyWeight';
import { AwardsOverviewContainer } from './awards/AwardsOverviewContainer';
import { ProgressChartContainer } from './chart/ProgressChartContainer';

/**
 * Declaration merging: this adds to the interface for the type checker and leaves nothing at run
 * time.
 */
declare module '@/navigation/screens' {
  interface Screens {
    AWARDS: { userId?: null; notificationData?: unknown };
    /**
     * Read from the component itself, so a change to its props carries over without an edit here.
     */
    PROGRESS_CHART: PropsOf<typeof ProgressChartContainer>;
    AMEND_WEIGH_IN: { form?: string; isEdit?: boolean };
    AMEND_START_WEIGHT: JourneyWeightProps;
    AMEND_TARGET_WEIGHT: JourneyWeightProps;
    ADD_COMMITMENT: Record<never, never>;
  }
}

export const screens: FeatureScreens<'progress'> = {
  AWARDS: AwardsOverviewContainer,
  PROGRESS_CHART: ProgressChartContainer,
  AMEND_WEIGH_IN: AmendWeighInContainer,
  AMEND_START_WEIGHT: AmendStartWeightContainer,
  AMEND_TARGET_WEIGHT: AmendTargetWeightContainer,
  ADD_COMMITMENT: AddCommitmentContainer,
};

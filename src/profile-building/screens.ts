import type { FeatureScreens, PropsOf } from '@/navigation/screens';
import { BmiScreen } from './bmi/BmiScreen';
import { BmiScreenExpanded } from './bmi/BmiScreenExpanded';
import { BuildProfileContainer } from './build/BuildProfileContainer';
import { RejoinFinalThing } from './rejoin/RejoinFinalThing';
import { RejoiningMemberContainer } from './rejoin/RejoiningMemberContainer';
import { RestartJourneyModal } from './restart/RestartJourneyModal';
import { AccountStatusCheckContainer } from './statusCheck/AccountStatusCheckContainer';

declare module '@/navigation/screens' {
  interface Screens {
    ACCOUNT_STATUS_CHECK: PropsOf<typeof AccountStatusCheckContainer>;
    BUILD_PROFILE_ONLINE: PropsOf<typeof BuildProfileContainer>;
    BUILD_PROFILE_BMI_HELPER: PropsOf<typeof BmiScreen>;
    BUILD_PROFILE_BMI_HELPER_EXPANDED: PropsOf<typeof BmiScreenExpanded>;
    RESTART_JOURNEY: { hasJourney: boolean; isOnlineMember: boolean };
    REJOINING_MEMBER: PropsOf<typeof RejoiningMemberContainer>;
    REJOINING_MEMBER_FINALTHING: PropsOf<typeof RejoinFinalThing>;
  }
}

export const screens: FeatureScreens<'profileBuilding'> = {
  ACCOUNT_STATUS_CHECK: AccountStatusCheckContainer,
  BUILD_PROFILE_ONLINE: BuildProfileContainer,
  BUILD_PROFILE_BMI_HELPER: BmiScreen,
  BUILD_PROFILE_BMI_HELPER_EXPANDED: BmiScreenExpanded,
  RESTART_JOURNEY: RestartJourneyModal,
  REJOINING_MEMBER: RejoiningMemberContainer,
  REJOINING_MEMBER_FINALTHING: RejoinFinalThing,
};

import type { FeatureScreens, UnsettledProps } from '@/navigation/screens';
import { NotHereYet } from '@/ui/loading/NotHereYet';

declare module '@/navigation/screens' {
  interface Screens {
    BUILD_PROFILE_ONLINE: UnsettledProps;
    BUILD_PROFILE_BMI_HELPER: UnsettledProps;
    BUILD_PROFILE_BMI_HELPER_EXPANDED: UnsettledProps;
    RESTART_JOURNEY: UnsettledProps;
    REJOINING_MEMBER: UnsettledProps;
    REJOINING_MEMBER_FINALTHING: UnsettledProps;
  }
}

export const screens: FeatureScreens<'profileBuilding'> = {
  BUILD_PROFILE_ONLINE: NotHereYet,
  BUILD_PROFILE_BMI_HELPER: NotHereYet,
  BUILD_PROFILE_BMI_HELPER_EXPANDED: NotHereYet,
  RESTART_JOURNEY: NotHereYet,
  REJOINING_MEMBER: NotHereYet,
  REJOINING_MEMBER_FINALTHING: NotHereYet,
};

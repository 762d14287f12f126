import type { FeatureScreens, UnsettledProps } from '@/navigation/screens';
import { NotHereYet } from '@/ui/loading/NotHereYet';

declare module '@/navigation/screens' {
  interface Screens {
    CONNECTIONS_LANDING: UnsettledProps;
    APPLE_PERMISSIONS: UnsettledProps;
    FITBIT_PERMISSIONS: UnsettledProps;
    GOOGLE_PERMISSIONS: UnsettledProps;
  }
}

export const screens: FeatureScreens<'wearables'> = {
  CONNECTIONS_LANDING: NotHereYet,
  APPLE_PERMISSIONS: NotHereYet,
  FITBIT_PERMISSIONS: NotHereYet,
  GOOGLE_PERMISSIONS: NotHereYet,
};

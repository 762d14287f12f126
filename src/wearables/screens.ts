import type { FeatureScreens, PropsOf } from '@/navigation/screens';
import { ApplePermissionsContainer } from './connections/ApplePermissions';
import { ConnectionsLandingContainer } from './connections/ConnectionsLanding';
import { FitbitPermissionsContainer } from './connections/FitbitPermissions';
import { GooglePermissionsContainer } from './connections/GooglePermissions';

declare module '@/navigation/screens' {
  interface Screens {
    CONNECTIONS_LANDING: PropsOf<typeof ConnectionsLandingContainer>;
    APPLE_PERMISSIONS: PropsOf<typeof ApplePermissionsContainer>;
    FITBIT_PERMISSIONS: PropsOf<typeof FitbitPermissionsContainer>;
    GOOGLE_PERMISSIONS: PropsOf<typeof GooglePermissionsContainer>;
  }
}

export const screens: FeatureScreens<'wearables'> = {
  CONNECTIONS_LANDING: ConnectionsLandingContainer,
  APPLE_PERMISSIONS: ApplePermissionsContainer,
  FITBIT_PERMISSIONS: FitbitPermissionsContainer,
  GOOGLE_PERMISSIONS: GooglePermissionsContainer,
};

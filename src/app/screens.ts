import { Public } from '@/auth/landing/Public';
import type { FeatureScreens, PropsOf } from '@/navigation/screens';
import { PlannerBanner } from '@/ui/banner/PlannerBanner';
import { NetworkStatus } from './offline/NetworkStatus';
import { NoNetworkBanner } from './offline/NoNetworkBanner';
import { StartupNoNetwork } from './offline/StartupNoNetwork';
import { Splashscreen } from './splash/Splashscreen';

declare module '@/navigation/screens' {
  interface Screens {
    SPLASHSCREEN: PropsOf<typeof Splashscreen>;
    STARTUP_NO_NETWORK: PropsOf<typeof StartupNoNetwork>;
    NO_NETWORK: PropsOf<typeof NetworkStatus>;
    NO_NETWORK_BANNER: PropsOf<typeof NoNetworkBanner>;
    PUBLIC: PropsOf<typeof Public>;
    PLANNER_BANNER: PropsOf<typeof PlannerBanner>;
  }
}

/** What start-up shows, and what must be at hand without a connection. */
export const screens: FeatureScreens<'app'> = {
  SPLASHSCREEN: Splashscreen,
  STARTUP_NO_NETWORK: StartupNoNetwork,
  NO_NETWORK: NetworkStatus,
  NO_NETWORK_BANNER: NoNetworkBanner,
  PUBLIC: Public,
  PLANNER_BANNER: PlannerBanner,
};

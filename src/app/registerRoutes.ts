import { type Feature, type ScreenId, screenIds, screenIdsByFeature } from '@/config/screenIds';
import { navigation } from '@/navigation/layer';
import { provideConsentBanner } from '@/platform/consent/consent';
import { ConsentBanner } from './ConsentBanner';
import { lazyScreens } from './lazyScreens';
import { providersHOC } from './providers';
import { findScreens, screenRegistry } from './screenRegistry';

const CONSENT_BANNER = 'consentBanner';

const overlays: ScreenId[] = [screenIds.PLANNER_BANNER, screenIds.NO_NETWORK_BANNER];

/** Makes every screen known to the navigation layer under its id. */
export const registerRoutes = (): void => {
  for (const feature of Object.keys(screenRegistry) as Feature[]) {
    const screenOf = lazyScreens(() => findScreens(feature));
    for (const [key, id] of Object.entries<ScreenId>(screenIdsByFeature[feature])) {
      navigation.register(id, providersHOC(screenOf(key), overlays.includes(id)));
    }
  }
  navigation.register(CONSENT_BANNER, ConsentBanner);
  provideConsentBanner(() => navigation.showOverlay({ component: { name: CONSENT_BANNER } }));
};

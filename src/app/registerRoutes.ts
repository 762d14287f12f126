import { type ScreenKey, screenIds } from '@/config/screenIds';
import { navigation } from '@/navigation/layer';
import { provideConsentBanner } from '@/platform/consent/consent';
import { ConsentBanner } from './ConsentBanner';
import { lazyScreen, readyScreen } from './lazyScreen';
import { providersHOC } from './providers';
import { type ScreenEntry, screenRegistry } from './screenRegistry';

const CONSENT_BANNER = 'consentBanner';

const overlays: ScreenKey[] = ['PLANNER_BANNER', 'NO_NETWORK_BANNER'];

/** Makes every screen known to the navigation layer under its id. */
export const registerRoutes = (): void => {
  for (const [key, entry] of Object.entries(screenRegistry) as [ScreenKey, ScreenEntry][]) {
    const screen = 'load' in entry ? lazyScreen(entry.load) : readyScreen(entry.screen);
    navigation.register(screenIds[key], providersHOC(screen, overlays.includes(key)));
  }
  navigation.register(
    CONSENT_BANNER,
    readyScreen(() => ConsentBanner),
  );
  provideConsentBanner(() => navigation.showOverlay({ component: { name: CONSENT_BANNER } }));
};

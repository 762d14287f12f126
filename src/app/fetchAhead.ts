import { Platform } from 'react-native';
import { hasRefreshToken } from '@/auth/session/refreshTokenStore';
import { type Feature, screenIds } from '@/config/screenIds';
import { navigation } from '@/navigation/layer';
import { untilIdle } from '@/platform/system/idle';
import { findScreens } from './screenRegistry';

/** The features that are a tap away, by the screen in view. */
const likelyNext: Record<string, Feature[]> = {
  [screenIds.PUBLIC]: ['auth', 'home'],
  [screenIds.HOME]: ['planner', 'recipes', 'account', 'community', 'content', 'food'],
};

const fetchInTurn = async (features: Feature[] = []) => {
  for (const feature of features) {
    await untilIdle();
    await findScreens(feature);
  }
};

/** What fails here is asked for again, and told, when its screen is opened. */
const ignore = () => undefined;

/** Has a browser fetch features before they are opened. A phone has them all at hand. */
export const fetchAhead = (): void => {
  if (Platform.OS !== 'web') return;
  // A returning member's home travels while the session is renewed.
  hasRefreshToken()
    .then((token) => (token ? findScreens('home') : undefined))
    .catch(ignore);
  navigation.on('appear', ({ componentId }) => {
    fetchInTurn(likelyNext[componentId]).catch(ignore);
  });
};

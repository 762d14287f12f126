import { storage } from '@/platform/storage/storage';

export const COMMUNITY_GUIDLINES_SHOWN = 'communityGuidelinesShown';

export const isGuidelinesShown = async () => (await storage.get(COMMUNITY_GUIDLINES_SHOWN)) === 'true';

export const setGuidelinesShown = () => storage.set(COMMUNITY_GUIDLINES_SHOWN, 'true');

/** At sign-out, so that the next member on this phone is shown the community's guidelines. */
export const resetGuidelinesShown = () => storage.remove(COMMUNITY_GUIDLINES_SHOWN);

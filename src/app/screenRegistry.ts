import type { Feature } from '@/config/screenIds';
import { loadFeatureTexts } from '@/messages/featureTexts';
import type { FeatureScreens } from '@/navigation/screens';
import { screens } from './screens';

type Chunk<F extends Feature> = { screens: FeatureScreens<F> };

/** Where each feature's screens are found. All but the app's own are fetched when the first is shown. */
export const screenRegistry: { [F in Feature]: () => Chunk<F> | Promise<Chunk<F>> } = {
  app: () => ({ screens }),
  auth: () => import('@/auth/screens'),
  weighin: () => import('@/weighin/screens'),
  progress: () => import('@/progress/screens'),
  recipes: () => import('@/recipes/screens'),
  content: () => import('@/content/screens'),
  food: () => import('@/food/screens'),
  activity: () => import('@/activity/screens'),
  wearables: () => import('@/wearables/screens'),
  planner: () => import('@/planner/screens'),
  account: () => import('@/account/screens'),
  community: () => import('@/community/screens'),
  profiles: () => import('@/profiles/screens'),
  learning: () => import('@/learning/screens'),
  registration: () => import('@/registration/screens'),
  profileBuilding: () => import('@/profile-building/screens'),
  filters: () => import('@/filters/screens'),
  home: () => import('@/home/screens'),
};

const atHand: Partial<Record<Feature, { screens: Record<string, unknown> }>> = { app: { screens } };

const fetchScreens = async (feature: Feature) => {
  // The texts first: a file may read one as soon as it runs.
  await loadFeatureTexts();
  const chunk = await screenRegistry[feature]();
  atHand[feature] = chunk;
  return chunk;
};

/** A feature's screens with their texts: without a wait once they have been fetched. */
export const findScreens = (feature: Feature) => atHand[feature] ?? fetchScreens(feature);

import type { Area } from './featureTexts';

let areas: readonly Area[] = [];

export const featureAreasAtHand = (): readonly Area[] => areas;

/** A browser fetches the features' texts with the first feature's screens. */
export const loadFeatureTexts = async (): Promise<void> => {
  areas = (await import('./featureAreas')).featureAreas;
};

import { featureAreas } from './featureAreas';

export type Area = () => Readonly<Record<string, string>>;

export const featureAreasAtHand = (): readonly Area[] => featureAreas;

/** A phone has every text from the start. */
export const loadFeatureTexts = (): Promise<void> => Promise.resolve();

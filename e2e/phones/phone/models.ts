export type Platform = 'ios' | 'android';

export type Model = {
  platform: Platform;
  /** iOS's number, or Android's API level. */
  version: number;
  width: number;
  height: number;
  /** Pixels to a point; a whole number on few Android phones. */
  scale: number;
  insets: { top: number; right: number; bottom: number; left: number };
};

/** As React Native is told them. */
export const dimensionsOf = ({ width, height, scale }: Model) => {
  const window = { width, height, scale, fontScale: 1 };
  return { window, screen: window };
};

/** Both draw from edge to edge; on this iPhone the tab bar lies over the screens, too. */
export const models: Record<Platform, Model> = {
  ios: {
    platform: 'ios',
    version: 26,
    width: 390,
    height: 844,
    scale: 3,
    insets: { top: 47, right: 0, bottom: 34, left: 0 },
  },
  android: {
    platform: 'android',
    version: 36,
    width: 360,
    height: 780,
    scale: 2.8125,
    insets: { top: 24, right: 0, bottom: 48, left: 0 },
  },
};

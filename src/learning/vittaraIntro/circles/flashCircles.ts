import type { PlainMessageKey } from '@/messages/catalogue';
import { colors } from '@/ui/theme/colors';

const { green, blue, orange, purple } = colors.flashCircleColours;

export type CircleColours = typeof green;

type Circle = {
  /** A position among the page's pictures. */
  frontImage: number;
  title: PlainMessageKey;
  backText: PlainMessageKey;
  /** Two examples, each a food and then its value. */
  subtitles?: PlainMessageKey[];
};

export type FlashCircles = { color: CircleColours; circles: Circle[] };

const textsOf = <Key extends string>(key: Key) =>
  ({ title: `vittara.flashCircles.${key}.title`, backText: `vittara.flashCircles.${key}.content` }) as const;

const ten = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;

export const zerofoodFlashCircles: FlashCircles = {
  color: green,
  circles: ten.map((n) => ({ frontImage: n, ...textsOf(`zerofood${n}`) })),
};

export const bXaFlashCircles: FlashCircles = {
  color: blue,
  circles: ([1, 2, 3] as const).map((n) => ({ frontImage: 10 + n, ...textsOf(`bXa${n}`) })),
};

export const bXbFlashCircles: FlashCircles = {
  color: orange,
  circles: ([1, 2, 3, 4, 5] as const).map((n) => ({ frontImage: 13 + n, ...textsOf(`bXb${n}`) })),
};

export const zetFlashCircles: FlashCircles = {
  color: purple,
  circles: ten.map((n) => ({
    frontImage: 18 + n,
    ...textsOf(`zet${n}`),
    subtitles: ([1, 2, 3, 4] as const).map((line) => `vittara.flashCircles.zet${n}.subtitle${line}` as const),
  })),
};

const NO_HALF = '-';
const HALF = '½';
const LARGEST = 100;

const wholeValues = Array.from({ length: LARGEST + 1 }, (_, value) => String(value));

/** The picker's two wheels. */
export const zetPickerData = [wholeValues, [NO_HALF, HALF]] as const;

type ZetPair = readonly [whole: string, half: string];

/** "2.5" as the wheels show it; any other fraction reads as a half, too. */
export const toZetPair = (value: string): ZetPair => {
  const zets = Number(value);
  return [String(Math.floor(zets)), Number.isInteger(zets) ? NO_HALF : HALF];
};

export const fromZetPair = ([whole, half]: ZetPair): string => (half === HALF ? `${whole}.5` : whole);

export const zetPairText = ([whole, half]: ZetPair): string => (half === HALF ? `${whole} ${half}` : whole);

/** Bit n stands for item n. Masks reach 2^53, beyond the language's 32-bit operators. */
export type Mask = number | string | boolean | null | undefined;

/** The positions of the set bits, lowest first. */
export const convertBitwiseToArray = (mask: Mask): number[] => {
  const whole = Math.abs(Number.parseInt(String(mask), 10));
  return [...whole.toString(2)].reverse().flatMap((digit, position) => (digit === '1' ? [position] : []));
};

const bitValuesOf = (mask: Mask) => convertBitwiseToArray(mask).map((position) => 2 ** position);

export const countBits = (mask: Mask): number => convertBitwiseToArray(mask).length;

/** The values of a table, keyed by powers of two, that the mask selects. */
export const decodeBitwiseValue = <Value>(mask: Mask, table: Readonly<Record<number, Value>>): Value[] => {
  const selected = bitValuesOf(mask);
  return Object.entries(table).flatMap(([key, value]) => (selected.includes(Number(key)) ? [value] : []));
};

/** Each mask as the list of its bit values: 5 is [1, 4]. */
export const decomposeFiltersToArrays = <Name extends string>(
  masks: Readonly<Partial<Record<Name, Mask>>>,
): Record<Name, number[]> =>
  Object.fromEntries(Object.entries<Mask>(masks).map(([name, mask]) => [name, bitValuesOf(mask)])) as Record<
    Name,
    number[]
  >;

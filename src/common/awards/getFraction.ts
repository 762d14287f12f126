const glyphs: Partial<Record<number, string>> = { 0.25: '¼', 0.5: '½', 0.75: '¾' };

/** To the nearest half (or other part): the whole number, and the sign for the rest. */
export const getFraction = (value = 0, denominator = 2): [whole: number, glyph: string] => {
  const parts = Math.round((value - Math.floor(value)) * denominator);
  return parts === denominator
    ? [Math.trunc(value) + 1, '']
    : [Math.trunc(value), glyphs[parts / denominator] ?? ''];
};

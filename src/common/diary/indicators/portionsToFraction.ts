const glyphs: Record<string, string> = { '0.25': '¼', '0.33': '⅓', '0.5': '½', '0.67': '⅔', '0.75': '¾' };

/** 1.5 portions read "1½"; a fraction without a glyph is left out. */
export const portionsToFraction = (value: unknown): string => {
  if (typeof value !== 'number' || Number.isNaN(value)) return '0';
  const whole = Math.floor(value);
  const glyph = glyphs[String(Math.round((value - whole) * 100) / 100)];
  if (!glyph) return String(whole);
  return whole === 0 ? glyph : `${whole}${glyph}`;
};

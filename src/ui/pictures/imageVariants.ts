export const SCREEN_WIDTHS = [480, 640, 800, 1080, 1280, 1440, 1920];
const VARIANT_MIN_DIFF = 20;

/** The address of a picture in another size; `ratio` is width by height. */
export const getVariantUrl = <Address extends string | null | undefined>(
  address: Address,
  width: number,
  ratio?: number,
): Address | string => {
  if (!address) return address;
  const height = ratio ? `&height=${Math.trunc(width / ratio)}` : '';
  return `${address}${address.includes('?') ? '&' : '?'}width=${width}${height}`;
};

export const getViewportRelativeVariants = (factor = 1): number[] =>
  SCREEN_WIDTHS.map((width) => width * factor);

/** Drops each width that hardly differs from the one before it. */
export const filterSimilarVariants = (widths: readonly number[]): number[] => {
  const kept: number[] = [];
  for (const width of [...widths].sort((a, b) => a - b)) {
    const last = kept.at(-1);
    if (last === undefined || width - last > VARIANT_MIN_DIFF) kept.push(width);
  }
  return kept;
};

/** The width nearest to the mean. */
export const getFallbackVariant = (widths: readonly number[]): number => {
  const mean = widths.reduce((sum, width) => sum + width, 0) / widths.length;
  return widths.reduce((best, width) => (Math.abs(width - mean) < Math.abs(best - mean) ? width : best));
};

export const getSrcSetFromVariants = (address: string, widths: readonly number[], ratio?: number) => ({
  fallback: getVariantUrl(address, getFallbackVariant(widths), ratio),
  srcSet: widths.map((width) => `${getVariantUrl(address, width, ratio)} ${width}w`).join(','),
});

const magnitudes = [
  [1e3, 'K'],
  [1e6, 'M'],
  [1e9, 'B'],
] as const;

/** A count as "12", "1K" or "3M": cut down, never rounded up. From a trillion on there is no text. */
export const formatLargeNumbers = (value: number | null | undefined, digits = 0): string | undefined => {
  const count = value || 0;
  if (count < 1000) return String(Math.floor(count));

  const magnitude = magnitudes.find(([unit]) => count < unit * 1000);
  if (!magnitude) return undefined;
  const [unit, letter] = magnitude;
  return `${Math.floor((count / unit) * 10 ** digits) / 10 ** digits}${letter}`;
};

/** Anything but "#rgb" or "#rrggbb" counts as black. */
export const hexWithAlphaComponent = (color: string | null | undefined, alpha: number): string => {
  const digits = /^#([\da-f]{3}|[\da-f]{6})$/i.exec(color ?? '')?.[1] ?? '000000';
  const rgb = Number.parseInt(digits.length === 3 ? digits.replace(/./g, '$&$&') : digits, 16);
  return `rgba(${rgb >> 16},${(rgb >> 8) & 255},${rgb & 255}, ${alpha})`;
};

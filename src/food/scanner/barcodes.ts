export type DetectedBarcode = {
  /** The code as it was read. */
  data: string;
  type: 'EAN8' | 'EAN13' | 'UPC' | 'GTIN';
};

const isDigits = (code: string, length = code.length) => code.length === length && /^[0-9]+$/.test(code);

/** The last digit must bring the weighted sum of the others, weights taking turns, to a multiple of ten. */
const holds = (code: string, firstWeight: 1 | 3): boolean => {
  const sum = [...code.slice(0, -1)].reduce(
    (total, digit, index) => total + Number(digit) * (index % 2 === 0 ? firstWeight : 4 - firstWeight),
    0,
  );
  return (10 - (sum % 10)) % 10 === Number(code.at(-1));
};

/** By the standard's weights: 3 beside the check digit. */
const validateCheckDigit = (code: string): boolean => holds(code, code.length % 2 === 0 ? 3 : 1);

export const isValidEAN8 = (code: string): boolean => isDigits(code, 8) && validateCheckDigit(code);
export const isValidEAN13 = (code: string): boolean => isDigits(code, 13) && validateCheckDigit(code);

// The weights are the other way round than the standard's. Codes that only the standard's weights confirm
// count as GTIN, and those are looked up in their 13-digit form, too.
const isValidUPCA = (code: string): boolean => isDigits(code, 12) && holds(code, 1);

/** The eleven digits that a short code's first seven stand for. */
const convertUPCEtoUPCA = (code: string): string | null => {
  if (!/^[01].{6}$/.test(code)) return null;
  const [system, a, b, c, d, e, last] = code;
  if (last === '0' || last === '1' || last === '2') return `${system}${a}${b}${last}0000${c}${d}${e}`;
  if (last === '3') return `${system}${a}${b}${c}00000${d}${e}`;
  if (last === '4') return `${system}${a}${b}${c}${d}00000${e}`;
  return `${system}${a}${b}${c}${d}${e}0000${last}`;
};

export const isValidUPC = (code: string): boolean => {
  if (code.length !== 8) return isValidUPCA(code);
  const expanded = convertUPCEtoUPCA(code.slice(0, 7));
  return expanded !== null && isValidUPCA(expanded + code.at(-1));
};

const isValidGTIN = (code: string): boolean =>
  [8, 12, 13, 14].includes(code.length) && isDigits(code) && validateCheckDigit(code);

const tests = [
  ['EAN8', isValidEAN8],
  ['EAN13', isValidEAN13],
  ['UPC', isValidUPC],
  ['GTIN', isValidGTIN],
] as const;

/** What kind of product code a text is; null when it is none. */
export const determineBarcodeType = (code: string): DetectedBarcode | null => {
  const found = tests.find(([, isValid]) => isValid(code));
  return found ? { data: code, type: found[0] } : null;
};

/** Among codes read equally often, short plain numbers lose to others, and earlier reads to later ones. */
export const getMostCommonBarcode = (codes: readonly string[]): string | null => {
  // A record walks its whole-number keys first, by size.
  const counts: Record<string, number> = {};
  for (const code of codes) counts[code] = (counts[code] ?? 0) + 1;
  const most = Math.max(...Object.values(counts));
  return (
    Object.keys(counts)
      .filter((code) => counts[code] === most)
      .pop() ?? null
  );
};

import { unitConversions } from '@/config/unitConversions';

/** The section of a form's values that holds a composite input's parts is named by this and its field. */
export const COMPOSITE_FORMSECTION_NAME_PREFIX = '_composite-input-';

/** A part that can't be composed, with the text shown for it. */
export class CompositeInputFormatterError extends Error {
  constructor(readonly payload: Record<string, string>) {
    super(Object.values(payload).join(' '));
    this.name = 'CompositeInputFormatterError';
  }
}

export type CompositeParts = Record<string, unknown>;

export type CompositeInputFormatter = {
  name: string;
  formatter: {
    compose: (parts: CompositeParts) => unknown;
    decompose: (value: unknown) => CompositeParts;
  };
};

const isMissing = (part: unknown) => part === undefined || part === null;
const isEmpty = (part: unknown) => isMissing(part) || part === '';
const wholeNumber = (part: unknown) => Number.parseInt(String(part), 10);

type DurationParts = { hours?: unknown; minutes?: unknown };

/** Hours and minutes to a duration such as "PT1H30M". */
export const composeDuration = (parts: DurationParts) => {
  const hours = wholeNumber(parts.hours) || 0;
  const minutes = wholeNumber(parts.minutes) || 0;
  if (hours <= 0 && minutes <= 0) {
    throw new CompositeInputFormatterError({ minutes: 'Activity entries need to be 1 minute or over' });
  }
  if (hours > 12 || (hours === 12 && minutes > 0)) {
    throw new CompositeInputFormatterError({ hours: 'You can add up to 12 hours of activity at once' });
  }
  if (minutes >= 60) {
    throw new CompositeInputFormatterError({
      minutes: 'Use the ‘hours’ box for activities over 60 minutes. ',
    });
  }
  return `PT${hours > 0 ? `${hours}H` : ''}${minutes > 0 ? `${minutes}M` : ''}`;
};

const decomposeDuration = (duration: unknown) => ({
  hours: /\d+(?=H)/.exec(String(duration))?.[0] ?? '',
  minutes: /\d+(?=M)/.exec(String(duration))?.[0] ?? '',
});

type HeightParts = { feet?: unknown; inches?: unknown };

/** Feet and inches as typed ("6.5" or "6,5" is six and a half) to centimetres. */
export const composeHeightImperialToMetric = ({ feet, inches }: HeightParts) => {
  if (isMissing(feet) && isMissing(inches)) return undefined;
  const [inchText = '', fraction = ''] = isEmpty(inches) ? ['0'] : String(inches).split(/[.,]/);
  const wholeFeet = isEmpty(feet) ? 0 : wholeNumber(feet);
  const wholeInches = wholeNumber(inchText);
  if (Number.isNaN(wholeFeet)) throw new CompositeInputFormatterError({ feet: 'Feet should be a number' });
  if (Number.isNaN(wholeInches)) {
    throw new CompositeInputFormatterError({ inches: 'Inches should be a number' });
  }
  if (wholeInches >= 12) {
    throw new CompositeInputFormatterError({ inches: 'Inches should be smaller than 12' });
  }
  const halfInch = /[^0]/.test(fraction) ? 0.5 : 0;
  return unitConversions.inchesToCentimeters(wholeFeet * 12 + wholeInches + halfInch);
};

type ImperialHeight = { feet: number | ''; inches: number | ''; halfInches?: number };

export const decomposeHeightImperialToMetric = (centimeters?: number | string | null): ImperialHeight => {
  if (centimeters === undefined) return { feet: '', inches: '' };
  const total = unitConversions.centimetersToInches(centimeters || 0);
  let feet = Math.floor(total / 12);
  let inches = Math.floor(total % 12);
  let halfInches = Math.round((total % 1) * 10) / 10;
  // The conversion factors aren't exact inverses: 5 ft 3 in comes back as 62.99999999999999 inches.
  if (halfInches === 1) {
    halfInches = 0;
    inches += 1;
  }
  if (inches === 12) {
    inches = 0;
    feet += 1;
  }
  return { feet, inches, halfInches };
};

const tickedBoxes = (parts: CompositeParts) => Object.keys(parts).filter((name) => parts[name]);

const bitsOf = (value: unknown) =>
  [...Number(value || 0).toString(2)].reverse().flatMap((digit, bit) => (digit === '1' ? [String(bit)] : []));

const ticked = (names: string[]): CompositeParts => Object.fromEntries(names.map((name) => [name, true]));

const decimal = (part: unknown) => Number(String(part || 0).replace(',', '.'));

const composeWeight = (pounds: number) => (pounds ? unitConversions.poundsToKilograms(pounds) : undefined);

const asIs = (part: string) => ({
  compose: (parts: CompositeParts) => (isEmpty(parts[part]) ? undefined : decimal(parts[part])),
  decompose: (value: unknown) => ({ [part]: value ?? '' }),
});

const formatters = {
  DATE: {
    compose: ({ year, month, day }: CompositeParts) =>
      isEmpty(year) || isEmpty(month) || isEmpty(day)
        ? undefined
        : [year, month, day].map((part) => String(part).padStart(2, '0')).join('-'),
    decompose: (value: unknown) => {
      const [year = '', month = '', day = ''] = String(value ?? '')
        .slice(0, 10)
        .split('-');
      return { year, month, day };
    },
  },
  HEIGHT_FEET_TO_CM: {
    compose: composeHeightImperialToMetric,
    decompose: (value: unknown) => {
      const { feet, inches, halfInches } = decomposeHeightImperialToMetric(value as number | undefined);
      return { feet: String(feet), inches: (halfInches ?? 0) >= 0.5 ? `${inches}.5` : String(inches) };
    },
  },
  HEIGHT_CM: asIs('centimeters'),
  WEIGHT_POUNDS_TO_KILO: {
    compose: ({ pounds }: CompositeParts) => composeWeight(decimal(pounds)),
    decompose: (value: unknown) => ({
      pounds: isEmpty(value) ? '' : unitConversions.kilogramsToPounds(value as number),
    }),
  },
  WEIGHT_STONES_POUNDS_TO_KILO: {
    compose: ({ stones, pounds }: CompositeParts) =>
      composeWeight(unitConversions.stonesToPounds(decimal(stones)) + decimal(pounds)),
    decompose: (value: unknown) => {
      if (isEmpty(value)) return { stones: '', pounds: '' };
      const [stones, pounds] = unitConversions.poundsToStones(
        unitConversions.kilogramsToPounds(value as number),
      );
      return { stones, pounds };
    },
  },
  WEIGHT_KILO: asIs('kilograms'),
  CHECKBOXES_TO_BITWISE: {
    compose: (parts: CompositeParts) => tickedBoxes(parts).reduce((sum, name) => sum + 2 ** Number(name), 0),
    decompose: (value: unknown) => ticked(bitsOf(value)),
  },
  CHECKBOXES_TO_ARRAY: {
    compose: tickedBoxes,
    decompose: (value: unknown) => ticked(Array.isArray(value) ? value.map(String) : []),
  },
  DURATION: { compose: composeDuration, decompose: decomposeDuration },
  CHECKBOXES_TO_BITWISE_ARRAY: {
    compose: (parts: CompositeParts) => tickedBoxes(parts).map((name) => 2 ** Number(name)),
    decompose: (value: unknown) => ticked(Array.isArray(value) ? value.flatMap(bitsOf) : []),
  },
};

export type CompositeInputFormatterName = keyof typeof formatters;

export const compositeInputFormatters = Object.fromEntries(
  Object.entries(formatters).map(([name, formatter]) => [name, { name, formatter }]),
) as Record<CompositeInputFormatterName, CompositeInputFormatter>;

const POUNDS_PER_KILOGRAM = 2.2046226218;
const STONES_PER_KILOGRAM = 0.157473;
const INCHES_PER_CENTIMETER = 0.393701;
const MILES_PER_KILOMETER = 0.6213712;

const roundTo = (value: number, step: number) => Math.round(value / step) * step;

/** Splits into whole big units and a rounded rest; a rest that rounds up to a whole one is carried. */
const split = (total: number, perUnit: number, step: number): [number, number] => {
  const whole = Math.trunc(total / perUnit);
  const rest = roundTo(total % perUnit, step);
  return rest === perUnit ? [whole + 1, 0] : [whole, rest];
};

type Quantity = number | string;

/** Forms keep kilograms and centimetres; these turn them into what members read and back. */
export const unitConversions = {
  kilogramsToPounds: (kilograms: Quantity) =>
    Math.round(Number(kilograms) * POUNDS_PER_KILOGRAM * 10000) / 10000,
  poundsToKilograms: (pounds: Quantity) => Number(pounds) / POUNDS_PER_KILOGRAM,
  kilogramsToStones: (kilograms: Quantity) => Number(kilograms) * STONES_PER_KILOGRAM,
  stonesToPounds: (stones: Quantity) => Number(stones) * 14,
  /** [stones, pounds], the pounds to the nearest half. */
  poundsToStones: (pounds: Quantity) => split(Number(pounds), 14, 0.5),
  centimetersToInches: (centimeters: Quantity) => Number(centimeters) * INCHES_PER_CENTIMETER,
  inchesToCentimeters: (inches: Quantity) => Number(inches) / INCHES_PER_CENTIMETER,
  /** [feet, inches] */
  inchesToFeet: (inches: Quantity) => split(Number(inches), 12, 1),
  /** [metres, centimetres] */
  centimetersToMeters: (centimeters: Quantity): [number, number] => [
    Math.floor(Number(centimeters) / 100),
    Math.floor(Number(centimeters) % 100),
  ],
  kmToMiles: (kilometers: Quantity) => Number(kilometers) * MILES_PER_KILOMETER,
};

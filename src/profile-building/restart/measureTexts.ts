import { unitConversions } from '@/config/unitConversions';
import { UnitSystem } from '@/config/unitSystem';
import { heightParts, measureUnitLabel } from '@/forms/measures/heightPickerData';
import { decomposeHeightImperialToMetric } from '@/forms/tables/compositeInputs';
import { getMessage } from '@/messages/catalogue';

export type FormattedValue = { text: string; accessibilityText?: string };

const feetAndInches = (centimeters: number) => {
  const { feet, inches, halfInches } = decomposeHeightImperialToMetric(centimeters);
  return { feet: Number(feet), inches: Number(inches), fraction: Number(halfInches) };
};

export const formatHeight = (centimeters: number, unit: UnitSystem): Required<FormattedValue> => {
  if (unit === UnitSystem.METRIC) {
    const [meters, rest] = heightParts(centimeters, unit);
    return { text: `${meters}m ${rest}cm`, accessibilityText: `${meters} meters ${rest} centimeters` };
  }
  const { feet, inches, fraction } = feetAndInches(centimeters);
  const half = fraction ? ` ${getMessage('reviewRestartDetails.halfInch')}` : '';
  return {
    text: `${feet} ft ${inches}${fraction ? '½' : ''} in`,
    accessibilityText: `${feet} feet ${inches}${half} inches`,
  };
};

export const formatWeight = (kilograms: number, unit: UnitSystem): FormattedValue => {
  if (unit === UnitSystem.METRIC) {
    const figure = kilograms.toFixed(1);
    return { text: `${figure}kgs`, accessibilityText: `${figure} kilograms` };
  }
  const [stones, pounds] = unitConversions.poundsToStones(unitConversions.kilogramsToPounds(kilograms));
  return { text: `${stones} st ${pounds} lbs`, accessibilityText: `${stones} stone ${pounds} pounds` };
};

const SPOKEN = 'settings.restartJourney.heightAndWeight.accessibility';

/** The height as it stands within a sentence. Screen readers stumble over "½". */
export const heightInSentence = (
  centimeters: number,
  unit: UnitSystem,
  isReadAloud: boolean,
): Required<FormattedValue> => {
  if (unit === UnitSystem.METRIC) return formatHeight(centimeters, unit);
  const { feet, inches, fraction } = feetAndInches(centimeters);
  const [ft, inch] = measureUnitLabel(unit);
  const small = fraction ? `${inches || ''}${isReadAloud ? '.5' : '½'}` : inches;
  const INCH = inches + fraction;
  return {
    text: `${feet}${ft} ${small}${inch}`,
    accessibilityText: getMessage(`${SPOKEN}.heightState`, {
      ZERO: feet,
      UNIT: getMessage(`${SPOKEN}.unit`, { FEET: feet }),
      ONE: INCH,
      DECIMAL: getMessage(`${SPOKEN}.decimal`, { INCH }),
    }),
  };
};

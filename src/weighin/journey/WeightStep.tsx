import { View } from 'react-native';
import type { UnitSystem } from '@/config/unitSystem';
import { EnhancedField } from '@/forms/fields/EnhancedField';
import { UnitToggleField } from '@/forms/measures/UnitToggleSwitch';
import { WeighInInput } from '@/forms/measures/WeighInInput';
import type { BoundFormProps } from '@/forms/state/enhancedFormBinder';
import { formValueSelector } from '@/forms/state/formSelectors';
import { measurementFields } from '@/forms/tables/formFieldNames';
import type { PlainMessageKey } from '@/messages/catalogue';
import { useAppSelector } from '@/store/hooks';
import { LocaleText } from '@/ui/controls/LocaleText';
import { StepFailure } from '../weekly/StepFailure';
import { JourneyPage } from './JourneyPage';
import type { StepPlace } from './journeyPages';
import { journeyStyles } from './journeyStyles';
import { useMeasureField } from './useMeasureField';

const { INITIAL_WEIGHT, WEIGHT_UNIT } = measurementFields;

export type WeightStepProps = {
  place: StepPlace;
  field?: string;
  texts: Record<'title' | 'info' | 'button' | 'picker', PlainMessageKey>;
  /** Until the member uses the switch. */
  weightUnit: UnitSystem;
  hasWeightUnitToggle?: boolean;
  previousWeight?: number;
};

/** Asks for one weight. `Props` are what its submit needs besides. */
export const WeightStep = <Props extends object>({
  form,
  handleSubmit,
  submitting,
  place,
  field = INITIAL_WEIGHT,
  texts,
  weightUnit,
  hasWeightUnitToggle,
  previousWeight,
}: WeightStepProps & BoundFormProps & Props) => {
  const { hasValue, hasError, onPick } = useMeasureField(form, field);
  const selectedUnit = useAppSelector(formValueSelector(form, WEIGHT_UNIT)) as UnitSystem | undefined;
  return (
    <JourneyPage
      place={place}
      onNext={handleSubmit}
      isNextDisabled={hasError || !hasValue}
      needsNetwork
      submitting={submitting}
    >
      <LocaleText id={texts.title} accessibilityRole="header" style={journeyStyles.title} />
      <LocaleText id={texts.info} style={journeyStyles.info} />
      <View style={!hasWeightUnitToggle && journeyStyles.input}>
        {hasWeightUnitToggle && (
          <EnhancedField
            name={WEIGHT_UNIT}
            component={UnitToggleField}
            leftLabel="Pounds"
            rightLabel="Kilograms"
            default={weightUnit}
          />
        )}
        <EnhancedField
          name={field}
          component={WeighInInput}
          buttonTitleId={texts.button}
          titleId={texts.picker}
          weightUnit={selectedUnit ?? weightUnit}
          previousWeight={previousWeight}
          onChange={onPick}
        />
        {hasValue && <StepFailure />}
      </View>
    </JourneyPage>
  );
};

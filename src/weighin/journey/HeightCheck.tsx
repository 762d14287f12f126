import { StyleSheet, View } from 'react-native';
import { updateAccount } from '@/auth/account/accountActions';
import { heightUnitSelector } from '@/auth/account/accountSelectors';
import { requireOwnId } from '@/auth/account/requireOwnId';
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import type { UnitSystem } from '@/config/unitSystem';
import { EnhancedField } from '@/forms/fields/EnhancedField';
import { HeightInput } from '@/forms/measures/HeightInput';
import { UnitToggleField } from '@/forms/measures/UnitToggleSwitch';
import { height as heightRules } from '@/forms/rules/validationRules';
import { type BoundFormProps, enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { formValueSelector } from '@/forms/state/formSelectors';
import { measurementFields } from '@/forms/tables/formFieldNames';
import { formNames } from '@/forms/tables/formNames';
import { refusalOf } from '@/gateway/GatewayError';
import { setEntity } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import { useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { LocaleText } from '@/ui/controls/LocaleText';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { generalErrorMessage, StepFailure } from '../weekly/StepFailure';
import { JourneyPage } from './JourneyPage';
import { updateJourneysStartDetails } from './journeyActions';
import type { StepPlace } from './journeyPages';
import { journeyStyles } from './journeyStyles';
import { useMeasureField } from './useMeasureField';

const { HEIGHT, HEIGHT_UNIT } = measurementFields;
const { baseStyle, colors } = appTheme;

type Result = { height: number; hasHealthyBmi: boolean };

type HeightCheckProps = {
  place: StepPlace;
  /** With it the service is sent both as the journey's start; without it the height is only kept. */
  weight?: number;
  handleNext: (result: Result) => void;
};

type Recorded = { heightUnit: UnitSystem; previousHeight?: number };

const HeightCheck = ({
  form,
  handleSubmit,
  submitting,
  place,
  heightUnit,
  previousHeight,
}: HeightCheckProps & Recorded & BoundFormProps) => {
  const { hasError, onPick } = useMeasureField(form, HEIGHT);
  const selectedUnit = useAppSelector(formValueSelector(form, HEIGHT_UNIT)) as UnitSystem | undefined;
  return (
    <JourneyPage
      place={place}
      onNext={handleSubmit}
      isNextDisabled={hasError}
      needsNetwork
      submitting={submitting}
    >
      <LocaleText
        id="firstWeighIn.heightCheck.title"
        accessibilityRole="header"
        style={journeyStyles.title}
      />
      <LocaleText id="firstWeighIn.heightCheck.info2" style={journeyStyles.info} />
      <View>
        <EnhancedField
          name={HEIGHT_UNIT}
          component={UnitToggleField}
          leftLabel="Inches"
          rightLabel="Centimeters"
        />
        <EnhancedField
          name={HEIGHT}
          component={HeightInput}
          heightUnit={selectedUnit ?? heightUnit}
          previousHeight={previousHeight}
          onChange={onPick}
        />
        <StepFailure />
      </View>
      <View style={styles.note}>
        <Icon name={iconNames.INFORMATION} size={size(5)} color={colors.brandRed} />
        <LocaleText id="firstWeighIn.heightCheck.info" style={styles.noteText} />
      </View>
    </JourneyPage>
  );
};

/** The weight pages that follow work out the BMI from the stored profile. */
const keepHeight =
  (height: number): AppThunk =>
  (dispatch, getState) => {
    if (height === userProfileSelector(getState())?.height) return;
    dispatch(setEntity(entityTypes.PROFILE, requireOwnId(getState), { height }, true));
  };

const BoundHeightCheck = enhancedFormBinder<
  { height: number; heightUnit: UnitSystem },
  HeightCheckProps & Recorded,
  Result
>(
  {
    form: formNames.WI_HEIGHT_CHECK,
    generalErrorMessage,
    onSubmit: async ({ height, heightUnit }, dispatch, { weight, heightUnit: savedUnit }) => {
      // The height is right in either unit, so the step doesn't hang on this.
      if (heightUnit !== savedUnit) dispatch(updateAccount({ heightUnit })).catch(() => {});
      try {
        if (weight === undefined) dispatch(keepHeight(height));
        else await dispatch(updateJourneysStartDetails({ height, weight }));
        return { height, hasHealthyBmi: false };
      } catch (error) {
        if (refusalOf(error)?.code !== 'validation-error') throw error;
        return { height, hasHealthyBmi: true };
      }
    },
    onSubmitSuccess: (result, _dispatch, { handleNext }) => handleNext(result),
  },
  heightRules(formNames.WI_HEIGHT_CHECK),
)(HeightCheck);

export const HeightCheckContainer = (props: HeightCheckProps) => {
  const heightUnit = useAppSelector(heightUnitSelector);
  const previousHeight = useAppSelector((state) => userProfileSelector(state)?.height) || undefined;
  return (
    <BoundHeightCheck
      {...props}
      heightUnit={heightUnit}
      previousHeight={previousHeight}
      initialValues={{ height: previousHeight, heightUnit }}
    />
  );
};

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(2),
    marginTop: size(2),
    marginHorizontal: size(6),
  },
  noteText: { ...baseStyle.formalLight, flexShrink: 1 },
});

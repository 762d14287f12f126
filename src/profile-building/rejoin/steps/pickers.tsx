import { StyleSheet } from 'react-native';
import type { UnitSystem } from '@/config/unitSystem';
import { HeightUnitInputField } from '@/forms/measures/HeightUnitInputField';
import { WeightUnitInputField } from '@/forms/measures/WeightUnitInputField';
import { getMessage } from '@/messages/catalogue';
import { Tooltip } from '@/ui/controls/Tooltip';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';
import type { StepProps } from '../values';
import { FieldError } from './RejoinStep';

const { baseStyle, colors } = appTheme;

type Measure = 'currentWeight' | 'targetWeight' | 'currentHeight';
type Props = StepProps & { formFieldName: Measure };

const bind = ({ formState, formFieldName }: Props) => ({
  input: {
    value: formState.values[formFieldName],
    onChange: (measure: number) => void formState.setFieldValue(formFieldName, measure),
  },
  containerStyle: [styles.box, Boolean(formState.errors[formFieldName]) && styles.wrong],
});

export const RejoinWeightPicker = ({ weightUnit, ...field }: Props & { weightUnit: UnitSystem }) => (
  <>
    <WeightUnitInputField imperialWeightUseStones weightUnit={weightUnit} {...bind(field)} />
    <FieldError formState={field.formState} field={field.formFieldName} />
  </>
);

export const RejoinHeightPicker = ({ heightUnit, ...field }: Props & { heightUnit: UnitSystem }) => (
  <>
    <HeightUnitInputField heightUnit={heightUnit} {...bind(field)} />
    <FieldError formState={field.formState} field={field.formFieldName} />
  </>
);

export const WhyWeAsk = ({
  subject,
}: {
  subject: 'rejoiningMember.weightAndHeight' | 'restartJourneyPanel';
}) => (
  <Tooltip
    titleText={`${subject}.tooltipWhy`}
    text={getMessage(`${subject}.tooltipText`)}
    tooltipColor={colors.white}
    iconSize={14}
    iconContainerStyle={styles.icon}
    titleTextStyle={baseStyle.primaryOriginal}
    textStyle={baseStyle.primaryOriginal}
  />
);

const styles = StyleSheet.create({
  box: { width: '100%', borderColor: colors.midTone, backgroundColor: colors.primaryLight },
  wrong: { borderColor: colors.brandRed },
  icon: circle(size(5)),
});

import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { UnitSystem } from '@/config/unitSystem';
import { getMessage } from '@/messages/catalogue';
import { stateProps } from '@/platform/accessibility/spokenProps';
import { Button } from '@/ui/buttons/Button';
import type { FieldInput } from '@/ui/inputs/fieldProps';
import { appTheme } from '@/ui/theme/appTheme';
import { cardShadow } from '@/ui/theme/cardShadow';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

type Looks = {
  leftLabel: string;
  rightLabel: string;
  /** The switch's spoken name; else the right option's, which it turns on. */
  switchText?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

type UnitToggleSwitchProps = Looks & {
  /** The right option is the chosen one. */
  isActive: boolean;
  onPress: () => void;
};

const Option = ({ label, isChosen, isLeft }: { label: string; isChosen: boolean; isLeft?: boolean }) => (
  <Text
    {...stateProps('text', { selected: isChosen })}
    style={[styles.label, isLeft && styles.left, isChosen && styles.chosen]}
  >
    {label}
  </Text>
);

export const UnitToggleSwitch = ({
  leftLabel,
  rightLabel,
  switchText = rightLabel,
  containerStyle,
  isActive,
  onPress,
}: UnitToggleSwitchProps) => (
  <View style={[styles.row, containerStyle]}>
    <Option label={leftLabel} isChosen={!isActive} isLeft />
    <Button
      onPress={onPress}
      accessibilityRole="switch"
      accessibilityLabel={switchText}
      accessibilityState={{ checked: isActive }}
      breadcrumbMessage={getMessage('button.breadcrumbMessages.unitSwitch')}
      backgroundStyle={styles.button}
    >
      <View style={[styles.track, isActive && styles.trackActive]}>
        <View style={styles.knob} />
      </View>
    </Button>
    <Option label={rightLabel} isChosen={isActive} />
  </View>
);

type UnitToggleFieldProps = Looks & {
  input: Pick<FieldInput<UnitSystem | ''>, 'value' | 'onChange'>;
  active?: UnitSystem;
  inActive?: UnitSystem;
  /** Shown while the field holds nothing. */
  default?: UnitSystem;
};

export const UnitToggleField = ({
  input,
  active = UnitSystem.METRIC,
  inActive = UnitSystem.IMPERIAL,
  default: fallback,
  ...looks
}: UnitToggleFieldProps) => {
  const isActive = (input.value === '' ? fallback : input.value) === active;
  return (
    <UnitToggleSwitch
      {...looks}
      isActive={isActive}
      onPress={() => input.onChange(isActive ? inActive : active)}
    />
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', marginVertical: size(4) },
  label: { ...baseStyle.formal, flex: 1 },
  left: { textAlign: 'right' },
  chosen: { color: colors.brandRed },
  button: { height: size(11), justifyContent: 'center', paddingHorizontal: size(3) },
  track: {
    width: size(11),
    height: size(2),
    justifyContent: 'center',
    borderRadius: size(1),
    borderWidth: 0.5,
    borderColor: colors.lightTone,
    backgroundColor: colors.veryLightTone,
  },
  trackActive: { alignItems: 'flex-end' },
  knob: { ...circle(18), ...cardShadow, flexShrink: 0, backgroundColor: colors.brandRed },
});

import { createContext, type ReactNode, useContext } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/iconNames';
import type { FieldInput } from '@/ui/inputs/fieldProps';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

type Answer = string | number | boolean;

const RadioButtonGroupContext = createContext({ value: '' as Answer, setValue: (_value: Answer) => {} });

type RadioButtonGroupProps = {
  input: Pick<FieldInput<Answer>, 'value' | 'onChange'>;
  /** The question, for screen readers. */
  label: string;
  children: ReactNode;
};

export const RadioButtonGroup = ({ input, label, children }: RadioButtonGroupProps) => (
  <View accessibilityRole="radiogroup" aria-label={label} style={styles.group}>
    <RadioButtonGroupContext value={{ value: input.value, setValue: input.onChange }}>
      {children}
    </RadioButtonGroupContext>
  </View>
);

type RadioButtonProps = {
  value: Answer;
  label: string;
  icon?: IconName;
  disabled?: boolean;
  testID?: string;
  onPress?: () => void;
};

/** Leaves no breadcrumb: a crash report would then tell the answers about someone's health. */
export const RadioButton = ({ value, label, icon, disabled, testID, onPress }: RadioButtonProps) => {
  const group = useContext(RadioButtonGroupContext);
  const isSelected = value === group.value;
  const fill = { backgroundColor: isSelected ? colors.brandRed : colors.midTone };
  return (
    <Button
      accessibilityRole="radio"
      accessibilityLabel={label}
      accessibilityState={{ checked: isSelected }}
      disabled={disabled}
      testID={testID}
      onPress={() => {
        group.setValue(value);
        onPress?.();
      }}
      style={styles.button}
      backgroundStyle={icon ? styles.withIcon : [styles.box, fill]}
    >
      {icon && (
        <Icon
          name={icon}
          size={size(12)}
          color={disabled ? colors.darkTone : colors.primaryLight}
          style={[styles.disc, fill]}
        />
      )}
      <Text style={[baseStyle.formalMedium, !icon && styles.onFill]}>{label}</Text>
    </Button>
  );
};

const styles = StyleSheet.create({
  group: { flexDirection: 'row', gap: size(2) },
  button: { flex: 1 },
  withIcon: { flexDirection: 'row', alignItems: 'center', gap: size(2) },
  disc: circle(size(16)),
  box: { minHeight: size(14), borderRadius: size(1), alignItems: 'center', justifyContent: 'center' },
  onFill: { color: colors.primaryLight },
});

import { useRef } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { TouchMargin } from '../buttons/TouchMargin';
import { Icon } from '../icons/Icon';
import { iconNames } from '../icons/iconNames';
import { Spinner } from '../loading/Spinner';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';

const { baseStyle, colors, metrics } = appTheme;

export type CheckBoxProps = {
  isChecked?: boolean;
  /** Asks for the new value; the box shows it once it comes back as `isChecked`. */
  onChange: (isChecked: boolean) => void;
  label?: string;
  isLeftAlign?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  iconColor?: string;
  isDisabled?: boolean;
  isLoading?: boolean;
  debounceRate?: number;
  containerStyle?: StyleProp<ViewStyle>;
  checkboxStyle?: StyleProp<ViewStyle>;
  testID?: string;
  filterTextAccessibilityLabel?: string;
};

const TOUCH_MARGIN = 8;

export const CheckBox = ({
  isChecked = false,
  onChange,
  label,
  isLeftAlign = false,
  labelStyle,
  iconColor = colors.brandRed,
  isDisabled = false,
  isLoading = false,
  debounceRate = 0,
  containerStyle,
  checkboxStyle,
  testID,
  filterTextAccessibilityLabel,
}: CheckBoxProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const wait = useRef<ReturnType<typeof setTimeout>>(undefined);
  const press = () => {
    clearTimeout(wait.current);
    wait.current = setTimeout(() => onChange(!isChecked), debounceRate);
  };

  const isGrey = isDisabled || isLoading;
  const isBusy = isLoading && !isDisabled;

  return (
    <View style={[styles.row, containerStyle]}>
      {!isLeftAlign && label !== undefined && (
        <Text aria-hidden style={[styles.label, labelStyle]}>
          {label}
        </Text>
      )}
      {/* One element in every state, so that it keeps the keyboard's focus while a change is saved. */}
      <Pressable
        accessibilityRole="checkbox"
        aria-checked={isChecked}
        aria-busy={isBusy}
        aria-label={filterTextAccessibilityLabel ?? label ?? getMessage('checkBox.title')}
        testID={isGrey ? undefined : testID}
        disabled={isGrey}
        hitSlop={TOUCH_MARGIN}
        onPress={press}
        style={({ pressed }) => [
          styles.box,
          isGrey ? styles.greyBox : checkboxStyle,
          pressed && styles.pressed,
        ]}
      >
        <TouchMargin hitSlop={TOUCH_MARGIN} />
        {isBusy && <Spinner containerStyle={styles.spinner} color={colors.midTone} size="small" />}
        {isChecked && !isBusy && (
          <Icon
            name={iconNames.CHECKED_LARGE}
            size={metrics.checkMarkSize}
            color={isGrey ? colors.midTone : iconColor}
          />
        )}
      </Pressable>
      {isLeftAlign && label !== undefined && (
        <Text style={[styles.label, styles.labelAfter, labelStyle]}>{label}</Text>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  box: {
    width: 30,
    height: 30,
    borderWidth: 1,
    borderColor: colors.midTone,
    borderRadius: size(1),
    alignItems: 'center',
    justifyContent: 'center',
  },
  greyBox: { backgroundColor: colors.lightTone },
  pressed: { opacity: 0.7 },
  spinner: {},
  label: { ...baseStyle.formalOriginal, flexShrink: 1 },
  labelAfter: { flexGrow: 1, marginLeft: size(4) },
});

import { StyleSheet, Text, View } from 'react-native';
import type { PlainMessageKey } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { IconButton } from '@/ui/icons/IconButton';
import type { IconName } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

type StepProps = {
  icon: IconName;
  labelKey: PlainMessageKey;
  onPress: () => void;
  isDisabled: boolean;
  disabledColor?: string;
  testID: string;
};

const Step = ({ icon, labelKey, onPress, isDisabled, disabledColor = colors.midTone, testID }: StepProps) => {
  const { getMessage } = useLocaleAndNavigation();
  return (
    <IconButton
      icon={icon}
      iconSize={size(6)}
      iconColor={isDisabled ? disabledColor : colors.primaryDark}
      accessibilityLabel={getMessage(labelKey)}
      testID={testID}
      disabled={isDisabled}
      isRepeatable
      hitSlop={0}
      contentContainerStyle={styles.step}
      onPress={onPress}
    />
  );
};

export type PickerControlProps = {
  displayText: string;
  onDecrease: () => void;
  onIncrease: () => void;
  decreaseLabelKey: PlainMessageKey;
  increaseLabelKey: PlainMessageKey;
  leftIcon: IconName;
  rightIcon: IconName;
  isDecreaseDisabled?: boolean;
  isIncreaseDisabled?: boolean;
  leftTestID: string;
  rightTestID: string;
  textColor?: string;
  /** Of a button that is disabled. */
  disabledColor?: string;
};

/** A choice between two buttons that step it down and up. */
export const PickerControl = ({
  displayText,
  onDecrease,
  onIncrease,
  decreaseLabelKey,
  increaseLabelKey,
  leftIcon,
  rightIcon,
  isDecreaseDisabled = false,
  isIncreaseDisabled = false,
  leftTestID,
  rightTestID,
  textColor = colors.primaryDark,
  disabledColor,
}: PickerControlProps) => (
  <View style={styles.row}>
    <Step
      icon={leftIcon}
      labelKey={decreaseLabelKey}
      onPress={onDecrease}
      isDisabled={isDecreaseDisabled}
      disabledColor={disabledColor}
      testID={leftTestID}
    />
    <Text accessibilityLiveRegion="polite" style={[styles.text, { color: textColor }]}>
      {displayText}
    </Text>
    <Step
      icon={rightIcon}
      labelKey={increaseLabelKey}
      onPress={onIncrease}
      isDisabled={isIncreaseDisabled}
      disabledColor={disabledColor}
      testID={rightTestID}
    />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: size(15),
    borderBottomWidth: 1,
    borderBottomColor: colors.veryLightTone,
  },
  step: { width: size(14), height: size(14), justifyContent: 'center' },
  text: { ...baseStyle.smallTitles, flexShrink: 1, textAlign: 'center' },
});

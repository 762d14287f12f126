import type { ReactNode } from 'react';
import {
  type AccessibilityState,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';
import { useOnLeave, useWayOut } from '@/navigation/leaving';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { ButtonType } from '../buttons/buttonTypes';
import { TextButton } from '../buttons/TextButton';
import { IconButton } from '../icons/IconButton';
import { iconNames } from '../icons/iconNames';
import { testIds } from '../testIds';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import { PageHeaderButtonType } from './pageHeaderTypes';

const { baseStyle, colors, metrics } = appTheme;

type PageHeaderButtonProps = {
  buttonType: PageHeaderButtonType;
  title?: ReactNode;
  onPress?: () => void;
  iconColor?: string;
  isDisabled?: boolean;
  buttonTextStyle?: StyleProp<TextStyle>;
  accessibilityHint?: string;
  accessibilityState?: AccessibilityState;
  testID?: string;
  onLayout?: (event: LayoutChangeEvent) => void;
};

const ICON_TOUCH_MARGIN = { top: 14, bottom: 18, left: 24, right: 24 };
const nothing = () => {};
const leavingButtons: PageHeaderButtonType[] = [
  PageHeaderButtonType.BACK,
  PageHeaderButtonType.CROSS,
  PageHeaderButtonType.CLOSE,
];

/** The kind decides the look and the side, whichever slot of the header asks for it. */
export const PageHeaderButton = ({ buttonType, onLayout, ...button }: PageHeaderButtonProps) => {
  const { getMessage, goBack, dismissModal } = useLocaleAndNavigation();
  const { title, onPress, iconColor = colors.primaryLight, isDisabled, buttonTextStyle, testID } = button;
  useOnLeave(leavingButtons.includes(buttonType) ? onPress : undefined);
  const leave = useWayOut(() => (buttonType === PageHeaderButtonType.BACK ? goBack() : dismissModal()));
  const icon = { type: ButtonType.TERTIARY, hitSlop: ICON_TOUCH_MARGIN };
  const left = { style: styles.leftButton, onLayout };
  const right = { style: styles.rightButton, onLayout };

  switch (buttonType) {
    case PageHeaderButtonType.BACK:
      return (
        <View {...left}>
          <IconButton
            {...icon}
            icon={iconNames.ARROW_LEFT}
            iconSize={14}
            iconColor={iconColor}
            onPress={leave}
            accessibilityLabel={getMessage('pageHeader.back')}
            accessibilityHint={button.accessibilityHint}
            testID={testID ?? testIds.PAGE_HEADER_BACK_BUTTON}
          />
        </View>
      );
    case PageHeaderButtonType.CROSS:
      return (
        <View {...left}>
          <IconButton
            {...icon}
            icon={iconNames.CROSS}
            iconSize={size(3)}
            iconColor={iconColor}
            onPress={leave}
            accessibilityLabel={getMessage('pageHeader.close')}
            accessibilityHint={button.accessibilityHint}
            testID={testID}
          />
        </View>
      );
    case PageHeaderButtonType.CLOSE:
      return (
        <View {...left}>
          <TextButton
            text={title ?? getMessage('pageHeader.close')}
            textStyle={[baseStyle.formalOriginalMidTone, buttonTextStyle]}
            onPress={leave}
          />
        </View>
      );
    case PageHeaderButtonType.NEXT:
      return (
        <View {...right}>
          <TextButton
            text={title ?? getMessage('pageHeader.next')}
            textStyle={styles.nextText}
            onPress={onPress ?? nothing}
            disabled={isDisabled}
            accessibilityState={button.accessibilityState}
            testID={testID ?? testIds.PAGE_HEADER_NEXT_BUTTON}
          />
        </View>
      );
    case PageHeaderButtonType.OPTIONS:
      return (
        <View {...right}>
          <IconButton
            {...icon}
            icon={iconNames.EXTRA_OPTIONS}
            iconSize={30}
            iconColor={colors.lightTone}
            onPress={onPress ?? nothing}
            accessibilityLabel={getMessage('pageHeader.optionsMenu')}
            testID={testIds.PAGE_HEADER_OPTIONS_BUTTON}
          />
        </View>
      );
    case PageHeaderButtonType.EDIT_USER_PROFILE:
      return (
        <View {...right}>
          <IconButton
            {...icon}
            icon={iconNames.EDIT}
            iconSize={metrics.iconSize}
            iconColor={colors.primaryLight}
            onPress={onPress ?? nothing}
            disabled={isDisabled}
            accessibilityLabel={getMessage('pageHeader.editMenu')}
            testID={testIds.PAGE_HEADER_EDIT_USER_PROFILE_BUTTON}
          />
        </View>
      );
    case PageHeaderButtonType.SUBMIT:
      return (
        <View {...right}>
          <TextButton
            type={ButtonType.PRIMARY}
            text={title ?? getMessage('pageHeader.submit')}
            textStyle={baseStyle.formalOriginalMidTone}
            backgroundStyle={styles.submitButton}
            onPress={onPress ?? nothing}
          />
        </View>
      );
    default:
      return null;
  }
};

const side = {
  position: 'absolute',
  top: 0,
  bottom: size(1),
  paddingHorizontal: size(6),
  justifyContent: 'center',
} as const;

const styles = StyleSheet.create({
  leftButton: { ...side, left: 0 },
  rightButton: { ...side, right: 0 },
  submitButton: { right: 0, minHeight: size(10), paddingHorizontal: size(2) },
  nextText: { ...baseStyle.formal, color: colors.primaryLight },
});

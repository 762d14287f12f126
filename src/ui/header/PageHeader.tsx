import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { screenIds } from '@/config/screenIds';
import { LightStatusBar } from '@/navigation/LightStatusBar';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { FittedText } from '../controls/FittedText';
import { testIds } from '../testIds';
import { appTheme } from '../theme/appTheme';
import { isDark } from '../theme/isDark';
import { size } from '../theme/size';
import { useMetrics } from '../theme/useMetrics';
import { PageHeaderButton } from './PageHeaderButton';
import { DefaultButtons, PageHeaderButtonType, type PageHeaderType } from './pageHeaderTypes';

const { baseStyle, colors } = appTheme;

export type PageHeaderProps = {
  type: PageHeaderType;
  text?: ReactNode;
  /** Drawn in place of the title. */
  children?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
  backgroundStyle?: StyleProp<ViewStyle>;
  leftButtonType?: PageHeaderButtonType;
  leftButtonText?: ReactNode;
  /** Also what the back key, the swipe and the browser's back button do. */
  onLeftButtonPress?: () => void;
  iconColor?: string;
  accessibilityHint?: string;
  leftButtonTestID?: string;
  rightButtonType?: PageHeaderButtonType;
  rightButtonText?: ReactNode;
  onRightButtonPress?: () => void;
  rightButtonTestID?: string;
  isDisabled?: boolean;
  buttonTextStyle?: StyleProp<TextStyle>;
  /** While offline the right button opens the no-network screen instead. */
  useNetworkHandling?: boolean;
  isConnected?: boolean;
};

/** Rather shrinks a little than breaks; in letters. */
const SHORT_TITLE = 24;

export const PageHeader = ({
  type,
  text,
  children,
  textStyle,
  backgroundStyle,
  leftButtonType = DefaultButtons[type].left,
  rightButtonText,
  rightButtonType = rightButtonText ? PageHeaderButtonType.NEXT : DefaultButtons[type].right,
  onRightButtonPress,
  isDisabled,
  buttonTextStyle,
  useNetworkHandling,
  isConnected,
  ...header
}: PageHeaderProps) => {
  const { showModal } = useLocaleAndNavigation();
  const insets = useSafeAreaInsets();
  const { screenWidth } = useMetrics();
  const [buttonWidths, setButtonWidths] = useState({ left: 0, right: 0 });
  // The buttons' own margins may be narrower beside a title.
  const left = Math.max(buttonWidths.left - size(3), size(3));
  const right = Math.max(buttonWidths.right - size(3), size(3));
  const widest = Math.max(left, right);
  // Wide buttons would leave a centred title no room.
  const canCentre = widest <= screenWidth / 4;
  const titleMargins = { marginLeft: canCentre ? widest : left, marginRight: canCentre ? widest : right };

  const pressRight = () => {
    if (useNetworkHandling && !isConnected) showModal(screenIds.NO_NETWORK);
    else onRightButtonPress?.();
  };

  return (
    <View style={[styles.area, { paddingTop: insets.top }, backgroundStyle]}>
      {isDark(StyleSheet.flatten([styles.area, backgroundStyle]).backgroundColor) && <LightStatusBar />}
      <View style={[styles.bar, backgroundStyle]}>
        {children ?? (
          <FittedText
            accessible
            accessibilityRole="header"
            testID={testIds.PAGE_HEADER_TEXT}
            numberOfLines={typeof text === 'string' && text.length <= SHORT_TITLE ? 1 : 2}
            style={[styles.title, titleMargins, textStyle]}
          >
            {text && <>&nbsp;{text}&nbsp;</>}
          </FittedText>
        )}
        <PageHeaderButton
          buttonType={leftButtonType}
          title={header.leftButtonText}
          onPress={header.onLeftButtonPress}
          buttonTextStyle={buttonTextStyle}
          iconColor={header.iconColor}
          accessibilityHint={header.accessibilityHint}
          testID={header.leftButtonTestID}
          onLayout={({ nativeEvent }) => {
            const { width } = nativeEvent.layout;
            setButtonWidths((widths) => ({ ...widths, left: width }));
          }}
        />
        <PageHeaderButton
          buttonType={rightButtonType}
          title={rightButtonText}
          onPress={pressRight}
          isDisabled={isDisabled}
          accessibilityState={{ disabled: isDisabled }}
          buttonTextStyle={buttonTextStyle}
          testID={header.rightButtonTestID}
          onLayout={({ nativeEvent }) => {
            const { width } = nativeEvent.layout;
            setButtonWidths((widths) => ({ ...widths, right: width }));
          }}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  area: { backgroundColor: colors.brandRed },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: size(16),
    backgroundColor: colors.brandRed,
  },
  title: {
    ...baseStyle.titles,
    color: colors.primaryLight,
    textAlign: 'center',
    flexGrow: 1,
    flexShrink: 1,
    minWidth: 0,
  },
});

import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Animated,
  type HostInstance,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import type { PlainMessageKey } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useTabBarCover } from '@/navigation/tabBarCover';
import { useBackKey } from '@/navigation/useBackKey';
import { focusedElement, moveScreenReaderFocus } from '@/platform/accessibility/screenReaderFocus';
import { dialogProps } from '@/platform/accessibility/spokenProps';
import { animate } from '@/platform/display/animate';
import { TextButton } from '../buttons/TextButton';
import { LocaleText } from '../controls/LocaleText';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';

const { baseStyle, colors } = appTheme;

export const CLOSED_POSITION_Y = 500;
const SLIDE_DURATION = 300;

type EditMenuProps = {
  /** Every change opens or closes the menu: first draw it with false. */
  showing: boolean;
  onClose: () => void;
  titleLocale: PlainMessageKey;
  menuItems?: ReactNode;
  menuItemsContainerStyle?: StyleProp<ViewStyle>;
  /** How far below its open place the closed menu lies; more than its own height. */
  closedPositionY?: number;
  testID?: string;
  accessibilityElementsHidden?: boolean;
  importantForAccessibility?: 'auto' | 'yes' | 'no' | 'no-hide-descendants';
};

export const EditMenu = ({
  showing,
  onClose,
  titleLocale,
  menuItems,
  menuItemsContainerStyle,
  closedPositionY = CLOSED_POSITION_Y,
  testID,
  accessibilityElementsHidden = false,
  importantForAccessibility,
}: EditMenuProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const cover = useTabBarCover();
  const [closedValue] = useState(showing);
  const isOpen = showing !== closedValue;
  const [isShown, setIsShown] = useState(false);
  const [openness] = useState(() => new Animated.Value(0));
  const closeButton = useRef<View>(null);
  const opener = useRef<HostInstance>(null);
  useBackKey(isOpen || isShown, () => isOpen && onClose());

  const endSlide = useEffectEvent(() => {
    setIsShown(isOpen);
    if (isOpen) {
      opener.current = focusedElement();
      moveScreenReaderFocus(closeButton.current);
    } else {
      moveScreenReaderFocus(opener.current);
    }
  });
  const hasSlid = useRef(false);
  useEffect(() => {
    if (isOpen) hasSlid.current = true;
    if (hasSlid.current) animate(openness, isOpen ? 1 : 0, SLIDE_DURATION, endSlide);
  }, [isOpen, openness]);

  const isHidden = accessibilityElementsHidden || importantForAccessibility === 'no-hide-descendants';
  const translateY = openness.interpolate({ inputRange: [0, 1], outputRange: [closedPositionY, 0] });
  return (
    <Animated.View
      {...dialogProps(isShown, getMessage(titleLocale))}
      aria-hidden={isHidden || undefined}
      style={[
        styles.panel,
        { transform: [{ translateY }] },
        isHidden && !isShown && !isOpen && styles.outOfReach,
      ]}
    >
      {isShown && <View style={styles.shadowLine} />}
      <View style={styles.topBar}>
        <TextButton
          text={getMessage('editMenu.topBar.closeButton')}
          elementRef={closeButton}
          testID={testID}
          onPress={onClose}
          hitSlop={0}
          style={styles.closeButton}
          textStyle={styles.closeText}
        />
        <LocaleText id={titleLocale} accessibilityRole="header" style={styles.title} />
      </View>
      <View
        style={[
          cover > 0 && { paddingBottom: cover, backgroundColor: colors.primaryLight },
          menuItemsContainerStyle,
        ]}
      >
        {menuItems}
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  panel: { position: 'absolute', bottom: 0, width: '100%', zIndex: 2, elevation: 3 },
  // Else the tab key would walk through the closed menu.
  outOfReach: Platform.OS === 'web' ? ({ visibility: 'hidden' } as ViewStyle) : {},
  shadowLine: { width: '100%', height: size(1), backgroundColor: colors.midTone24 },
  topBar: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: size(3),
    backgroundColor: colors.primaryLight,
  },
  title: { ...baseStyle.formal, marginHorizontal: size(20), textAlign: 'center' },
  closeText: { ...baseStyle.formalOriginal, color: colors.brandRed },
  closeButton: {
    position: 'absolute',
    left: 0,
    zIndex: 1,
    paddingHorizontal: size(4),
    paddingVertical: size(3),
  },
});

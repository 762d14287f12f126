/*
 * Shows a short confirmation with an icon in a ring, placed just below the top safe area. The
 * timer and a tap take the same way out: both ask the Dismissable to dismiss, and its onDismiss
 * closes the overlay and then tells the caller. Closing the overlay directly would bypass the
 * Dismissable.
 */
import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { MessageKey } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { closeOverlay } from '@/navigation/moves';
import { AlertText } from '../controls/AlertText';
import { Dismissable, type DismissableHandle } from '../controls/Dismissable';
import { Icon } from '../icons/Icon';
import { iconNames } from '../icons/iconNames';
import { testIds } from '../testIds';
import { appTheme } from '../theme/appTheme';
import { circle } from '../theme/circle';
import { size } from '../theme/size';
import type { BannerInfo } from './bannerActions';

const { baseStyle, colors } = appTheme;

/** Long enough to read two lines. */
const TIME_SHOWN = 4000;
/** Left free: the back arrow is what a member wants next. */
const BACK_ARROW_WIDTH = size(16);

/**
 * componentId names the overlay to close, so it must be the id under which this banner was opened.
 */
type PlannerBannerProps = BannerInfo & { componentId: string; onClose?: () => void };

/** Confirms a change of the plan at the top of the screen, and goes by itself or at a tap. */
export const PlannerBanner = ({
  localeId,
  itemName = '',
  color = colors.vittaraColors.green,
  icon = iconNames.CHECKMARK,
  componentId,
  onClose,
}: PlannerBannerProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const { top } = useSafeAreaInsets();
  const container = useRef<DismissableHandle>(null);
  // Starts once, on mount: a redraw with other props doesn't prolong the time. The handle is
  // looked up when the timer fires, and may be null by then.
  useEffect(() => {
    const timer = setTimeout(() => container.current?.dismiss(), TIME_SHOWN);
    // A banner that was tapped away early leaves no timer running behind it.
    return () => clearTimeout(timer);
  }, []);

  return (
    <Dismissable
      ref={container}
      containerStyle={[styles.place, { marginTop: top + size(1) }]}
      onDismiss={() => {
        // The result is not waited for, so onClose runs straight after the call and not once the
        // overlay is gone.
        void closeOverlay(componentId);
        onClose?.();
      }}
    >
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={() => container.current?.dismiss()}
        style={styles.banner}
      >
        <View testID={testIds.PLANNER_BANNER} style={[styles.circle, { borderColor: color }]}>
          <Icon name={icon} size={10} color={color} />
        </View>
        <AlertText style={[styles.text, { color }]}>
          {getMessage(localeId as MessageKey, { ITEM: itemName })}
        </AlertText>
      </Pressable>
    </Dismissable>
  );
};

/**
 * The text takes the width left beside the ring, and minWidth 0 lets it shrink and wrap there. Its
 * colour comes from the color prop, applied after these styles.
 */
const styles = StyleSheet.create({
  place: { marginLeft: BACK_ARROW_WIDTH, marginRight: size(2) },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: size(14),
    paddingHorizontal: size(3),
    paddingVertical: size(2),
    backgroundColor: colors.primaryLight,
    borderRadius: size(3),
    boxShadow: `0px 2px 8px ${colors.shadow}`,
  },
  circle: { ...circle(size(7)), borderWidth: 1 },
  text: {
    ...baseStyle.formalOriginal,
    flex: 1,
    minWidth: 0,
    marginLeft: size(3),
    marginRight: size(1),
  },
});

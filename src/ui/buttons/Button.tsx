/*
 * The basic button that other controls build on. It works out whether it is disabled from the
 * caller's flag and the network, picks a limited or an unlimited press handler, and draws the
 * children on a background that depends on type and state. Accessibility props are settled here,
 * so wrappers need only hand them on.
 */
import type { ReactNode, Ref } from 'react';
import {
  type AccessibilityRole,
  type AccessibilityState,
  type AccessibilityValue,
  type Insets,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { stateProps } from '@/platform/accessibility/spokenProps';
import { addErrorBreadcrumb } from '@/platform/reporting/crashReporter';
import { useReachable } from '../network/useReachable';
import { type ButtonType, backgroundStyles, disabledBackgroundStyles } from './buttonTypes';
import { TouchMargin } from './TouchMargin';
import { usePressLimit } from './usePressLimit';

/** What every pressable control of the kit takes and hands on to its button. */
export type PressableProps = {
  onPress: () => void;
  disabled?: boolean;
  /** Disabled, too, while the internet isn't known to be reachable. */
  useReachable?: boolean;
  /** Every press counts, however fast: for what steps, opens and closes. Ticks, choices and tabs are so anyway. */
  isRepeatable?: boolean;
  testID?: string;
  accessibilityRole?: AccessibilityRole;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  accessibilityState?: AccessibilityState;
  accessibilityValue?: AccessibilityValue;
  accessibilityElementsHidden?: boolean;
  importantForAccessibility?: 'auto' | 'yes' | 'no' | 'no-hide-descendants';
  elementRef?: Ref<View>;
  hitSlop?: number | Insets;
};

export type ButtonProps = PressableProps & {
  children?: ReactNode;
  type?: ButtonType;
  style?: StyleProp<ViewStyle>;
  backgroundStyle?: StyleProp<ViewStyle>;
  backgroundDisabledStyle?: StyleProp<ViewStyle>;
  breadcrumbMessage?: string;
};

/**
 * With these roles a quick second press is a real choice, such as ticking and unticking, so the
 * press limit is off unless isRepeatable says otherwise.
 */
const choosingRoles: AccessibilityRole[] = ['checkbox', 'radio', 'switch', 'tab'];

export const Button = ({
  onPress,
  children,
  type,
  style,
  backgroundStyle,
  backgroundDisabledStyle,
  disabled = false,
  useReachable: needsInternet = false,
  breadcrumbMessage = '',
  accessibilityRole = 'button',
  isRepeatable = choosingRoles.includes(accessibilityRole),
  accessibilityState,
  accessibilityElementsHidden,
  importantForAccessibility,
  elementRef,
  hitSlop,
  ...rest
}: ButtonProps) => {
  // The prop shares the hook's name and is renamed above, or it would shadow the hook.
  const isReachable = useReachable(needsInternet);
  // Called even for repeatable buttons, because hooks must run in the same order at each render.
  const limitedPress = usePressLimit(onPress);
  const isDisabled = disabled || !isReachable;
  const isHidden = accessibilityElementsHidden || importantForAccessibility === 'no-hide-descendants';

  // The rest props come first, so the ones set here win. Releasing leaves a breadcrumb even when
  // the limit swallows the press. In the background's style list later entries win, which puts the
  // disabled look over the caller's own backgroundStyle.
  return (
    <Pressable
      {...rest}
      ref={elementRef}
      accessible
      accessibilityRole={accessibilityRole}
      {...stateProps(accessibilityRole, accessibilityState)}
      aria-hidden={isHidden || undefined}
      importantForAccessibility={importantForAccessibility}
      disabled={isDisabled}
      hitSlop={hitSlop}
      onPress={isRepeatable ? () => onPress() : limitedPress}
      onPressOut={() => addErrorBreadcrumb(breadcrumbMessage)}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    >
      <TouchMargin hitSlop={hitSlop} />
      <View
        style={[
          type && backgroundStyles[type],
          backgroundStyle,
          isDisabled && [type && disabledBackgroundStyles[type], backgroundDisabledStyle],
        ]}
      >
        {children}
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({ pressed: { opacity: 0.7 } });

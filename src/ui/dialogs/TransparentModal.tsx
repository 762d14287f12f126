import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import {
  Animated,
  Platform,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { animate } from '@/platform/display/animate';
import { GestureRoot } from '@/platform/display/GestureRoot';
import { Modal } from '@/platform/display/Modal';
import { useIsCovered } from '@/platform/display/useCover';
import { CloseButton } from '../buttons/CloseButton';
import { appTheme } from '../theme/appTheme';
import { column } from '../theme/column';
import { size } from '../theme/size';
import { ANIMATION_OUT_TIMEOUT, useModalDimensions } from './modalDimensions';
import { transparentModalStyles } from './transparentModalStyles';

type TransparentModalProps = {
  visible: boolean;
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  closeButtonStyle?: StyleProp<ViewStyle>;
  enableWhiteBackground?: boolean;
  /** Leaves out the vertical scrolling, so that a carousel inside gets the gestures. */
  enableHorizontalScroll?: boolean;
  /** Without it only the caller can close the modal. */
  onClose?: () => void;
  onModalShow?: () => void;
  onModalHide?: () => void;
};

const ANIMATION_IN = 300;

/** A card over the dimmed screen. */
export const TransparentModal = ({
  visible,
  children,
  containerStyle,
  closeButtonStyle,
  enableWhiteBackground,
  enableHorizontalScroll,
  onClose,
  onModalShow,
  onModalHide,
}: TransparentModalProps) => {
  const { LEFT_PADDING } = useModalDimensions();
  const marginBottom = Math.max(LEFT_PADDING, useSafeAreaInsets().bottom);
  const [opacity] = useState(() => new Animated.Value(0));
  const [isMounted, setIsMounted] = useState(visible);
  if (visible && !isMounted) setIsMounted(true);

  const reportShown = useEffectEvent(() => onModalShow?.());
  const endHiding = useEffectEvent(() => {
    setIsMounted(false);
    // The other platforms tell by themselves when the modal has gone.
    if (Platform.OS === 'android') onModalHide?.();
  });

  // A screen that covers this one takes the card away, and no fading ends then.
  const isCovered = useIsCovered(isMounted);
  useEffect(() => {
    if (!isMounted) return;
    if (visible) animate(opacity, 1, ANIMATION_IN, reportShown);
    else if (isCovered) endHiding();
    else animate(opacity, 0, ANIMATION_OUT_TIMEOUT, endHiding);
  }, [isMounted, visible, isCovered, opacity]);

  const Content = enableHorizontalScroll ? View : ScrollView;
  return (
    <Modal
      transparent
      statusBarTranslucent
      visible={isMounted}
      // While it fades, the way back is the screen's again.
      aria-hidden={!visible}
      supportedOrientations={['portrait', 'landscape']}
      onRequestClose={() => visible && onClose?.()}
      onDismiss={onModalHide}
    >
      <Animated.View style={[styles.fill, { opacity }]}>
        <View aria-hidden style={StyleSheet.absoluteFill}>
          <View style={[transparentModalStyles.container, containerStyle]} />
        </View>
        {visible && (
          <View
            style={[
              transparentModalStyles.modal,
              { paddingHorizontal: LEFT_PADDING, marginBottom },
              !enableHorizontalScroll && column,
            ]}
          >
            <GestureRoot style={transparentModalStyles.gestureHandler}>
              {onClose && (
                <CloseButton
                  onClose={onClose}
                  iconSize={size(5)}
                  closeButtonStyle={[transparentModalStyles.closeButton, closeButtonStyle]}
                />
              )}
              <View
                style={[
                  transparentModalStyles.modalContent,
                  styles.card,
                  enableWhiteBackground && styles.whiteCard,
                ]}
              >
                <Content tabIndex={enableHorizontalScroll ? undefined : 0}>{children}</Content>
              </View>
            </GestureRoot>
          </View>
        )}
      </Animated.View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  card: { flexShrink: 1 },
  whiteCard: { backgroundColor: appTheme.colors.primaryLight },
});

import { type Dispatch, type SetStateAction, useState } from 'react';
import { type GestureResponderEvent, Image, PanResponder, StyleSheet, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { wheelZoomProps } from '@/platform/controls/wheelZoom';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { useLatest } from '@/ui/loading/useAttempt';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { type CropState, followFingers, zoomBy } from './crop';

const { colors } = appTheme;

export const AVATAR_ICON_SIZE = 260;
const RING = 100;
const LEAST_MOVE = 2;

export type Zooming = { scalable?: boolean; minScale?: number; maxScale?: number };

type Props = Zooming & {
  /** Of the area, which is as high. */
  width: number;
  image?: string;
  crop: CropState;
  setCrop: Dispatch<SetStateAction<CropState>>;
};

/** The picture under a round window, to be moved and zoomed. */
export const CropArea = ({
  width,
  image,
  crop,
  setCrop,
  scalable = true,
  minScale = 1,
  maxScale = 5,
}: Props) => {
  const limits = { width, minScale, maxScale };
  const latest = useLatest(limits);
  // One responder for good: a new one would lose the drag that is under way.
  const [responder] = useState(() => {
    const follow = ({ nativeEvent }: GestureResponderEvent) => {
      const fingers = nativeEvent.touches.map(({ pageX, pageY }) => ({ pageX, pageY }));
      setCrop((state) => followFingers(state, fingers, latest.current));
    };
    const letGo = () => setCrop(({ grip: _, ...rest }) => rest);
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy, numberActiveTouches }) =>
        numberActiveTouches === 2 || Math.max(Math.abs(dx), Math.abs(dy)) > LEAST_MOVE,
      onPanResponderGrant: follow,
      onPanResponderMove: follow,
      onPanResponderRelease: letGo,
      onPanResponderTerminate: letGo,
      onPanResponderTerminationRequest: () => false,
    });
  });

  const gestures = image &&
    scalable && {
      ...responder.panHandlers,
      ...wheelZoomProps((factor) => setCrop((state) => zoomBy(state, factor, limits))),
    };
  const square = { width, height: width };
  const transform = [{ scale: crop.scale }, { translateX: crop.offsetX }, { translateY: crop.offsetY }];
  return (
    <View
      {...gestures}
      accessible
      accessibilityRole="image"
      accessibilityLabel={getMessage(
        `avatarCropper.a11y.${image ? 'currentProfileImage' : 'noProfileImage'}`,
      )}
      style={[styles.area, square, gestures ? gestures.style : null]}
    >
      {image ? (
        <Image ref={maskSensitiveView} aria-hidden source={{ uri: image }} style={[square, { transform }]} />
      ) : (
        <Icon name={iconNames.PERSON_FILLED} size={AVATAR_ICON_SIZE} color={colors.lightTone} />
      )}
      <View style={[circle(width + 2 * RING), styles.ring, !image && styles.emptyRing]} />
    </View>
  );
};

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  ring: {
    position: 'absolute',
    top: -RING,
    left: -RING,
    borderWidth: RING,
    borderColor: colors.darkTone56,
    pointerEvents: 'none',
  },
  emptyRing: { borderWidth: 148, borderColor: colors.warmTone },
});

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

const { colors, metrics } = appTheme;

export const CROP_WIDTH = metrics.screenWidth;
export const AVATAR_ICON_SIZE = 260;
const RING = 100;
const LEAST_MOVE = 2;

export type Zooming = { scalable?: boolean; minScale?: number; maxScale?: number };

type Props = Zooming & { image?: string; crop: CropState; setCrop: Dispatch<SetStateAction<CropState>> };

/** The picture under a round window, to be moved and zoomed. */
export const CropArea = ({ image, crop, setCrop, scalable = true, minScale = 1, maxScale = 5 }: Props) => {
  const limits = { width: CROP_WIDTH, minScale, maxScale };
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
  const transform = [{ scale: crop.scale }, { translateX: crop.offsetX }, { translateY: crop.offsetY }];
  return (
    <View
      {...gestures}
      accessible
      accessibilityRole="image"
      accessibilityLabel={getMessage(
        `avatarCropper.a11y.${image ? 'currentProfileImage' : 'noProfileImage'}`,
      )}
      style={[styles.area, gestures ? gestures.style : null]}
    >
      {image ? (
        <Image
          ref={maskSensitiveView}
          aria-hidden
          source={{ uri: image }}
          style={[styles.picture, { transform }]}
        />
      ) : (
        <Icon name={iconNames.PERSON_FILLED} size={AVATAR_ICON_SIZE} color={colors.lightTone} />
      )}
      <View style={[styles.ring, !image && styles.emptyRing]} />
    </View>
  );
};

const square = { width: CROP_WIDTH, height: CROP_WIDTH };

const styles = StyleSheet.create({
  area: { ...square, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  picture: square,
  ring: {
    ...circle(CROP_WIDTH + 2 * RING),
    position: 'absolute',
    top: -RING,
    left: -RING,
    borderWidth: RING,
    borderColor: colors.darkTone56,
    pointerEvents: 'none',
  },
  emptyRing: { borderWidth: 148, borderColor: colors.warmTone },
});

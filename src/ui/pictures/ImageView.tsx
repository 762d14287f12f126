/*
 * Fills a box with a picture, showing a spinner while it loads. The box keeps its place in the
 * layout whatever becomes of the picture, since only its content depends on the address. The
 * loading state and the load handlers come from useFadeIn, while failure is kept here.
 */
import { memo, useCallback, useState } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ActivityIndicator } from '@/platform/display/ActivityIndicator';
import { FadingImage } from '@/platform/display/FadingImage';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { colors } from '../theme/colors';
import { pictureBox } from './pictureBox';
import { useFadeIn } from './useFadeIn';

type ImageViewProps = {
  source: { uri?: string | null };
  /** Gives the box its size and corners; the picture fills it. */
  style?: StyleProp<ViewStyle>;
  indicatorColor?: ColorValue;
};

/** A picture that fades in; one that fails leaves its box empty. */
export const ImageView = memo(function ImageView({
  source: { uri },
  style,
  indicatorColor = colors.primaryLight,
}: ImageViewProps) {
  const { isLoading, fadeIn } = useFadeIn();
  // Holds the failed address and not a flag, so that a new address is tried without a reset.
  const [brokenUri, setBrokenUri] = useState<typeof uri>();
  const giveUp = useCallback(() => setBrokenUri(uri), [uri]);
  return (
    <View style={[pictureBox, style]}>
      {!!uri && uri !== brokenUri && (
        <>
          {isLoading && <ActivityIndicator aria-hidden color={indicatorColor} />}
          <FadingImage
            ref={maskSensitiveView}
            source={{ uri }}
            {...fadeIn}
            onError={giveUp}
            style={StyleSheet.absoluteFill}
          />
        </>
      )}
    </View>
  );
});

/*
 * Shows a picture in its own proportions, in two steps: its size is learned first, and only then
 * is the image mounted, with an address that asks for the fitted size. ScalableImage turns the
 * kinds of source into one address; Picture measures, loads and draws it. A picture that can't be
 * measured is drawn from its plain address.
 */
import { useCallback, useEffect, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { ActivityIndicator } from '@/platform/display/ActivityIndicator';
import { debugLog } from '@/platform/reporting/debugLog';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { appTheme } from '../theme/appTheme';
import { useMetrics } from '../theme/useMetrics';
import { getVariantUrl } from './imageVariants';

const { colors } = appTheme;
const log = debugLog('ScalableImage');

/**
 * Height of the box while the picture's size is not known and the caller gave no height.
 */
const UNMEASURED_HEIGHT = 200;
/**
 * Milliseconds after which the spinner goes even if nothing has come; the image stays mounted and
 * can still appear.
 */
const SPINNER_LIMIT = 10_000;

type Size = { width: number; height: number };

export type ScalableImageProps = {
  source?: ImageSourcePropType | { uri?: string | null } | null;
  width?: number;
  /** With it the picture fits inside both lengths; without, it takes the height that its width gives. */
  height?: number;
  style?: StyleProp<ViewStyle>;
};

type PictureProps = Omit<ScalableImageProps, 'source'> & { uri?: string | null; packagedSize?: Size };

/**
 * The smaller ratio keeps both lengths within their limits: 1000 by 500 in 28 by 28 takes 0.028
 * and gives 28 by 14. Without a height only the width counts, so 375 gives a height of 187.5,
 * rounded to 188.
 */
const fit = (picture: Size, width: number, height = Number.POSITIVE_INFINITY): Size => {
  const ratio = Math.min(width / picture.width, height / picture.height);
  return { width: Math.round(picture.width * ratio), height: Math.round(picture.height * ratio) };
};

const Picture = ({ uri, packagedSize, width: ownWidth, height, style }: PictureProps) => {
  const { screenWidth } = useMetrics();
  const width = ownWidth ?? screenWidth;
  // Undefined means not measured yet, and the image waits for it; 'unknown' means that measuring
  // ended without a usable size, and the image is drawn all the same.
  const [ownSize, setOwnSize] = useState<Size | 'unknown' | undefined>(packagedSize);
  const [status, setStatus] = useState<'loading' | 'settled' | 'failed'>('loading');
  // React Native calls onLoadEnd after a failure too, so 'failed' must be left in place, or the
  // broken image would be mounted again.
  const settle = useCallback(() => setStatus((last) => (last === 'loading' ? 'settled' : last)), []);
  const giveUp = useCallback(() => {
    log('Could not load a picture');
    setStatus('failed');
  }, []);

  const isMeasured = ownSize !== undefined;
  useEffect(() => {
    if (!uri || isMeasured) return;
    Image.getSize(
      uri,
      (across, down) => setOwnSize(across && down ? { width: across, height: down } : 'unknown'),
      () => setOwnSize('unknown'),
    );
  }, [uri, isMeasured]);

  useEffect(() => {
    if (status !== 'loading') return;
    const timer = setTimeout(settle, SPINNER_LIMIT);
    return () => clearTimeout(timer);
  }, [status, settle]);

  const fitted = typeof ownSize === 'object' ? fit(ownSize, width, height) : undefined;
  const box = fitted ?? { width, height: height ?? UNMEASURED_HEIGHT };
  // Only a picture measured here is asked for in its fitted size; one whose size came with its
  // source keeps its address.
  const address = fitted && !packagedSize ? `${getVariantUrl(uri, box.width)}&height=${box.height}` : uri;
  return (
    <View style={[box, styles.box, style]}>
      {!!uri && status === 'loading' && (
        <ActivityIndicator aria-hidden color={colors.midTone} style={StyleSheet.absoluteFill} />
      )}
      {!!address && isMeasured && status !== 'failed' && (
        <Image
          ref={maskSensitiveView}
          source={{ uri: address }}
          onLoadEnd={settle}
          onError={giveUp}
          style={box}
        />
      )}
    </View>
  );
};

/** A picture in its own proportions, which the service is asked for in the size shown. Draws no SVG. */
export const ScalableImage = ({ source, ...box }: ScalableImageProps) => {
  // Of a list of sources only the first is used.
  const resolved: { uri?: string | null; width?: number; height?: number } | null | undefined =
    typeof source === 'number'
      ? Image.resolveAssetSource(source)
      : Array.isArray(source)
        ? source[0]
        : source;
  const { uri, width, height } = resolved ?? {};
  return (
    <Picture
      {...box}
      // All that is known of a picture goes with its address.
      key={uri}
      uri={uri?.includes('.svg') ? undefined : uri}
      packagedSize={width && height ? { width, height } : undefined}
    />
  );
};

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });

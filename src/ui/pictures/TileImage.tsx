/*
 * Shows a picture cut to a tile by the picture service, whose address carries the wanted size. An
 * answer that can't be decoded is asked for again under a new key; another error, or a spent
 * limit, ends in a cross. One state object holds the image, the key and the failure, and a change
 * of image clears the failure. Pictures of the app skip the address step and are drawn as given.
 */
import { memo, useCallback, useState } from 'react';
import {
  type ImageErrorEvent,
  type ImageSourcePropType,
  StyleSheet,
  View,
  type ViewProps,
} from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { ActivityIndicator } from '@/platform/display/ActivityIndicator';
import { FadingImage } from '@/platform/display/FadingImage';
import { debugLog } from '@/platform/reporting/debugLog';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { Icon } from '../icons/Icon';
import { iconNames } from '../icons/iconNames';
import { appTheme } from '../theme/appTheme';
import { useMetrics } from '../theme/useMetrics';
import { getVariantUrl } from './imageVariants';
import { pictureBox } from './pictureBox';
import { useFadeIn } from './useFadeIn';

const { colors } = appTheme;
const log = debugLog('TileImage');

/**
 * Compared with the key before it is raised, so after the first request, which has no key, come
 * keys 1 to 11: twelve requests in all.
 */
const imageRefetchLimit = 10;
/** What the phone says when the picture service has answered before the cut was ready. */
const UNDECODABLE = 'unknown image format';

type TileImageProps = Pick<
  ViewProps,
  'accessible' | 'accessibilityLabel' | 'accessibilityHint' | 'importantForAccessibility'
> & {
  /** An address, or a picture of the app. Null leaves the box empty; without one it shows a cross. */
  image?: string | ImageSourcePropType | null;
  /**
   * Each length falls back to postTileImageSize on its own.
   */
  width?: number;
  height?: number;
  /** Asks for a picture this many times as large as the box. */
  multiplier?: number;
  borderRadius?: number;
  maskImage?: boolean;
};

/**
 * A box of 342.5 by 60 is sent as width=343 and height=60. A raised key changes the address, which
 * makes the image load again.
 */
const addressOf = (image: string, width: number, height: number, imageKey: number) =>
  `${getVariantUrl(image, Math.round(width))}&height=${Math.round(height)}&scale=canvas&anchor=topcenter${
    imageKey > 0 ? `&key=${imageKey}` : ''
  }`;

/** A picture that the service cuts to its box. */
export const TileImage = memo(function TileImage({
  image,
  width: ownWidth,
  height: ownHeight,
  multiplier = 1,
  borderRadius = 0,
  accessible = true,
  accessibilityLabel = getMessage('postTile.postedImageAccessibility'),
  accessibilityHint = getMessage('postTile.enterPostHint'),
  importantForAccessibility,
  maskImage = true,
}: TileImageProps) {
  const { postTileImageSize } = useMetrics();
  const width = ownWidth ?? postTileImageSize;
  const height = ownHeight ?? postTileImageSize;
  const { isLoading, fadeIn } = useFadeIn();
  const [attempt, setAttempt] = useState({ image, imageKey: 0, hasFailed: false });
  // Setting state while rendering makes React start over before anything is painted, so the cross
  // of a failed picture is not seen on the next one in a reused row.
  if (attempt.image !== image) setAttempt({ ...attempt, image, hasFailed: false });

  // Works from the last state, so it needs no dependencies and stays the same function.
  const handleImageError = useCallback(({ nativeEvent }: ImageErrorEvent) => {
    log('handleImageError has run', nativeEvent);
    setAttempt((last) =>
      nativeEvent.error === UNDECODABLE && last.imageKey <= imageRefetchLimit
        ? { ...last, imageKey: last.imageKey + 1 }
        : { ...last, hasFailed: true },
    );
  }, []);

  // After a failure this is undefined while image keeps its value, which is how the cross comes to
  // be drawn below.
  const source = attempt.hasFailed ? undefined : image;
  return (
    <View
      accessible={accessible}
      {...(accessible && { accessibilityRole: 'image', accessibilityLabel, accessibilityHint })}
      importantForAccessibility={importantForAccessibility}
      style={[pictureBox, { width, height, borderRadius }]}
    >
      {source ? (
        <>
          {isLoading && <ActivityIndicator aria-hidden size="small" color={colors.primaryLight} />}
          <FadingImage
            ref={maskImage ? maskSensitiveView : undefined}
            source={
              typeof source === 'string'
                ? { uri: addressOf(source, width * multiplier, height * multiplier, attempt.imageKey) }
                : source
            }
            resizeMode="cover"
            {...fadeIn}
            onError={handleImageError}
            style={[styles.picture, { width, height, borderRadius }]}
          />
        </>
      ) : (
        image !== null && <Icon name={iconNames.CROSS} color={colors.darkTone56} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  picture: { position: 'absolute', top: 0, left: 0 },
});

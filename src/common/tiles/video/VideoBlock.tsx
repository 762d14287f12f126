import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { ActivityIndicator } from '@/platform/display/ActivityIndicator';
import { VideoPlayer } from '@/platform/media/VideoPlayer';
import { useAppDispatch } from '@/store/hooks';
import { tellFailure } from '@/ui/banner/bannerActions';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { TileImage } from '@/ui/pictures/TileImage';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { hexWithAlphaComponent } from '@/ui/theme/hexWithAlphaComponent';
import { size } from '@/ui/theme/size';
import { useMetrics } from '@/ui/theme/useMetrics';
import { useVideo } from './useVideo';
import type { VideoId } from './videoPlatform';

const { colors } = appTheme;

type VideoBlockProps = {
  video?: { videoId?: VideoId | null } | null;
  videoThumbnail?: { src?: string | null } | null;
  width?: number;
  thumbnailStyle?: StyleProp<ViewStyle>;
  thumbnailMultiplier?: number;
  playerIconSize?: number;
  playerIconColor?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  /** Lies on the picture, and leaves with it: the player needs the room for its controls. */
  children?: ReactNode;
};

const Video = ({
  videoId,
  videoThumbnail,
  width: ownWidth,
  thumbnailStyle,
  thumbnailMultiplier = 1.7,
  playerIconSize = size(6),
  playerIconColor = colors.brandRed,
  accessibilityLabel = getMessage('videoBlock.videoAccessibility'),
  accessibilityHint = getMessage('videoBlock.hintAccessibility'),
  children,
}: VideoBlockProps & { videoId: VideoId }) => {
  const dispatch = useAppDispatch();
  const { screenWidth } = useMetrics();
  const width = ownWidth ?? screenWidth;
  const { player, hasFailed, retry } = useVideo(videoId);
  const [isWanted, setIsWanted] = useState(false);

  useEffect(() => {
    if (isWanted && hasFailed) dispatch(tellFailure('content.notavailable'));
  }, [isWanted, hasFailed, dispatch]);

  if (!videoThumbnail?.src) return null;
  const box = { width, height: (width * 9) / 16 };
  const isPlayerShown = isWanted && player !== undefined;
  const play = () => {
    if (hasFailed) retry();
    setIsWanted(true);
  };

  return (
    <View style={[styles.box, box, thumbnailStyle]}>
      {isPlayerShown ? (
        <VideoPlayer {...player} style={StyleSheet.absoluteFill} />
      ) : (
        <Button
          accessibilityLabel={accessibilityLabel}
          accessibilityHint={accessibilityHint}
          onPress={play}
          backgroundStyle={styles.box}
        >
          <TileImage
            image={videoThumbnail.src}
            {...box}
            multiplier={thumbnailMultiplier}
            accessible={false}
          />
          <View style={styles.mark}>
            {isWanted && !hasFailed ? (
              <ActivityIndicator aria-hidden color={playerIconColor} />
            ) : (
              <Icon name={iconNames.PLAY} size={playerIconSize} color={playerIconColor} />
            )}
          </View>
        </Button>
      )}
      {!isPlayerShown && children}
    </View>
  );
};

/** A video's picture, which a tap turns into its player. It pauses when the member leaves the screen. */
export const VideoBlock = (props: VideoBlockProps) => {
  const videoId = props.video?.videoId;
  return videoId ? <Video key={videoId} {...props} videoId={videoId} /> : null;
};

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  mark: {
    ...circle(50),
    position: 'absolute',
    backgroundColor: hexWithAlphaComponent(colors.primaryLight, 0.65),
  },
});

import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useVideo } from '@/common/tiles/video/useVideo';
import type { VideoId } from '@/common/tiles/video/videoPlatform';
import { LightStatusBar } from '@/navigation/LightStatusBar';
import { useClose } from '@/navigation/useClose';
import { ActivityIndicator } from '@/platform/display/ActivityIndicator';
import { VideoPlayer } from '@/platform/media/VideoPlayer';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { LoadFailure } from '@/ui/loading/LoadFailure';
import { colors } from '@/ui/theme/colors';
import { size } from '@/ui/theme/size';

type FullScreenVideoProps = {
  video: { videoId: VideoId };
  fullScreen?: boolean;
  isStartScreen?: boolean;
};

/** Plays at once, as a modal or as a page. */
export const FullScreenVideo = ({ video }: FullScreenVideoProps) => {
  const { player, hasFailed, retry } = useVideo(video.videoId);
  const close = useClose();
  const insets = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
      <LightStatusBar />
      <CloseButton onClose={close} closeButtonStyle={styles.close} />
      <View style={styles.stage}>
        {player && <VideoPlayer {...player} style={StyleSheet.absoluteFill} />}
        {!player && !hasFailed && <ActivityIndicator color={colors.primaryLight} />}
        {hasFailed && (
          <View style={styles.failure}>
            <LoadFailure onRetry={retry} />
          </View>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black },
  close: { alignSelf: 'flex-start', margin: size(5) },
  stage: { flex: 1, justifyContent: 'center' },
  failure: { margin: size(4), borderRadius: size(2), backgroundColor: colors.primaryLight },
});

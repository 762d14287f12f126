import { Image, StyleSheet, Text, View } from 'react-native';
import { Button, type ButtonProps } from '@/ui/buttons/Button';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { describeVideo } from '../describeVideo';
import type { MovessaVideo } from '../records';
import { LevelImage } from './LevelImage';
import { type ThumbnailSize, VideoThumbnail } from './VideoThumbnail';

const { baseStyle, colors, images, metrics } = appTheme;

type Props = Pick<ButtonProps, 'onPress' | 'testID' | 'style'> & {
  video: MovessaVideo;
  picture: ThumbnailSize;
  accessibilityLabel: string;
};

/** The body of a video's tile, in a list or a carousel. */
export const VideoCard = ({ video, picture, style, ...button }: Props) => {
  const { category, levels, time } = describeVideo(video);
  return (
    <Button {...button} breadcrumbMessage={video.title} style={[styles.card, style]}>
      <VideoThumbnail image={video.media?.content} {...picture}>
        <Image source={images.gradient} resizeMode="stretch" style={styles.gradient} />
        <View style={styles.facts}>
          <Text style={styles.time}>{time}</Text>
          {levels.map((level) => (
            <LevelImage key={level.name} level={level} />
          ))}
        </View>
      </VideoThumbnail>
      <View style={styles.texts}>
        {category && <Text style={styles.category}>{category}</Text>}
        <Text style={baseStyle.secondaryHeader}>{video.title}</Text>
        <Text numberOfLines={3} style={baseStyle.body}>
          {video.longDescription}
        </Text>
      </View>
    </Button>
  );
};

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: colors.lightTone,
    borderTopLeftRadius: metrics.borderRadius,
    borderTopRightRadius: metrics.borderRadius,
    backgroundColor: colors.primaryLight,
  },
  gradient: { position: 'absolute', bottom: 0, width: '100%', height: 50 },
  facts: {
    position: 'absolute',
    right: size(3),
    bottom: size(1),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(1),
  },
  time: { ...baseStyle.annotation, color: colors.primaryLight, marginRight: size(1) },
  texts: { padding: size(4), gap: size(2) },
  category: { ...baseStyle.primaryFootnote, color: colors.brandRed },
});

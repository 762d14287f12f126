import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { TileImage } from '@/ui/pictures/TileImage';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { dateLineOf, stripHtml } from './cardTexts';

const { baseStyle, colors, metrics } = appTheme;
const PICTURE = size(15);

type PodcastCardProps = {
  title?: string;
  releasedDate?: string;
  /** In minutes. */
  duration?: number;
  description?: string;
  image?: string;
  onPressCard: () => void;
  testID: string;
};

export const PodcastCard = ({
  title,
  releasedDate,
  duration,
  description = '',
  image,
  onPressCard,
  testID,
}: PodcastCardProps) => {
  const dateLine = dateLineOf(releasedDate, duration);
  return (
    <Button onPress={onPressCard} breadcrumbMessage={title} testID={testID} backgroundStyle={styles.card}>
      <View style={styles.row}>
        <TileImage
          image={image}
          width={PICTURE}
          height={PICTURE}
          multiplier={2}
          borderRadius={metrics.borderRadius}
          accessible={false}
          maskImage={false}
        />
        <View style={styles.heading}>
          <Text style={baseStyle.secondaryHeader}>{title}</Text>
          {dateLine !== undefined && <Text style={styles.date}>{dateLine}</Text>}
        </View>
        <Icon name={iconNames.CHEVRON_LARGE_RIGHT} size={metrics.iconSize} color={colors.brandRed} />
      </View>
      <Text numberOfLines={4} style={baseStyle.body}>
        {stripHtml(description)}
      </Text>
    </Button>
  );
};

export const PodcastSkeleton = () => (
  <View aria-hidden style={[styles.card, styles.skeleton]}>
    <View style={styles.row}>
      <View style={styles.square} />
      <View style={styles.wideBar} />
    </View>
    <View style={styles.bar} />
    <View style={styles.bar} />
    <View style={styles.bar} />
  </View>
);

const styles = StyleSheet.create({
  card: { gap: size(3), padding: size(4), borderTopWidth: 1, borderTopColor: colors.lightTone },
  row: { flexDirection: 'row', alignItems: 'center', gap: size(3) },
  heading: { flex: 1, gap: size(1) },
  date: { ...baseStyle.primaryFootnoteLight, color: colors.darkTone56 },
  skeleton: { height: size(45) },
  square: { width: size(14), height: size(14), backgroundColor: colors.lightTone },
  wideBar: { flex: 1, height: size(12), backgroundColor: colors.lightTone },
  bar: { height: size(4), backgroundColor: colors.lightTone },
});

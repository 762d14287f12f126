import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { CoverPhoto } from '@/common/search/records';
import { getMessage } from '@/messages/catalogue';
import { stateProps } from '@/platform/accessibility/spokenProps';
import { LoadMoreButton } from '@/ui/buttons/LoadMoreButton';
import { generateItemKey } from '@/ui/lists/generateItemKey';
import { Loaded, NextPage } from '@/ui/loading/Loaded';
import type { Load } from '@/ui/loading/useLoad';
import { ImageView } from '@/ui/pictures/ImageView';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { colors } = appTheme;

type Props = {
  /** The address of the photo shown large. */
  preview?: string;
  coverPhotos: CoverPhoto[];
  total: number;
  load: Load;
  loadMore: () => void;
  onChoose: (photo: CoverPhoto) => void;
};

export const CoverPhotoPicker = ({ preview, coverPhotos, total, load, loadMore, onChoose }: Props) => (
  <>
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={getMessage('coverPhotoPicker.a11y.coverImage')}
    >
      <ImageView source={{ uri: preview }} style={styles.preview} />
    </View>
    <ScrollView contentContainerStyle={{ paddingBottom: useSafeAreaInsets().bottom }}>
      <View role="radiogroup" style={styles.grid}>
        {coverPhotos.map((photo, index) => {
          const checked = photo.image?.src === preview;
          return (
            <Pressable
              key={generateItemKey(photo, index, 'coverPhotoPicker')}
              accessibilityRole="radio"
              {...stateProps('radio', { checked })}
              accessibilityLabel={getMessage('coverPhotoPicker.a11y.selectCoverImage', { NUMBER: index + 1 })}
              onPress={() => onChoose(photo)}
              style={styles.tile}
            >
              <ImageView source={{ uri: photo.image?.src }} style={styles.thumbnail} />
              {checked && <View style={styles.chosen} />}
            </Pressable>
          );
        })}
      </View>
      <Loaded load={load}>
        <NextPage load={load} />
        {coverPhotos.length < total && (load.nextPage ?? 'loaded') === 'loaded' && (
          <LoadMoreButton loadMore={loadMore} />
        )}
      </Loaded>
    </ScrollView>
  </>
);

const styles = StyleSheet.create({
  preview: { aspectRatio: 2, marginBottom: size(3) },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { width: '25%', aspectRatio: 1, padding: 1 },
  thumbnail: { flex: 1 },
  chosen: { ...StyleSheet.absoluteFill, borderWidth: size(1), borderColor: colors.brandRed },
});

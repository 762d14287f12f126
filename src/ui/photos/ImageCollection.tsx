import { Image, StyleSheet, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { IconButton } from '../icons/IconButton';
import { iconNames } from '../icons/iconNames';
import { appTheme } from '../theme/appTheme';
import { circle } from '../theme/circle';

const { colors } = appTheme;

/** Of the remove button. */
export const IMAGE_SIZE = 20;
const PLACES = ['first', 'second', 'third'];

/** Or its address alone. */
type Photo = { data?: string; base64?: string } | string;

type ImageCollectionProps = {
  postImageValue: readonly Photo[] | Readonly<Record<string, Photo>>;
  removeImageAtIndex: (index: number) => void;
  /** When it isn't empty, photos are drawn from their `base64` instead of their `data`. */
  base64Data?: string;
};

const addressOf = (photo: Photo, field: 'data' | 'base64'): string | undefined => {
  if (typeof photo === 'string') return photo;
  const value = photo[field] ?? photo.data;
  return !value || value.startsWith('http') ? value : `data:image/jpeg;base64,${value}`;
};

/** The photos attached to what is being written, each with a button that takes it off. */
export const ImageCollection = ({ postImageValue, removeImageAtIndex, base64Data }: ImageCollectionProps) => (
  <View ref={maskSensitiveView} style={styles.row}>
    {Object.values(postImageValue).map((photo, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a photo has nothing but its place
      <View key={index}>
        <Image
          ref={maskSensitiveView}
          aria-hidden
          source={{ uri: addressOf(photo, base64Data ? 'base64' : 'data') }}
          style={styles.photo}
        />
        <IconButton
          icon={iconNames.CROSS}
          iconSize={IMAGE_SIZE / 2.5}
          iconColor={colors.white}
          hitSlop={12}
          accessibilityLabel={getMessage('imageCollection.accessibility.iconCloseBtnLabel', {
            INDEX: PLACES[index] ?? index + 1,
          })}
          containerStyle={styles.remove}
          contentContainerStyle={styles.disc}
          onPress={() => removeImageAtIndex(index)}
        />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly' },
  photo: {
    width: 72,
    height: 72,
    marginRight: 15,
    marginVertical: 10,
    backgroundColor: colors.veryLightTone,
  },
  remove: { position: 'absolute', top: 2, right: 5 },
  disc: { ...circle(IMAGE_SIZE), backgroundColor: colors.black },
});

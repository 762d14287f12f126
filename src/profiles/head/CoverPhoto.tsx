import { StyleSheet, View } from 'react-native';
import { ImageView } from '@/ui/pictures/ImageView';
import { colors } from '@/ui/theme/colors';
import { size } from '@/ui/theme/size';
import { BIG_AVATAR_SIZE } from './BigAvatar';

const OVERLAP = BIG_AVATAR_SIZE / 2;

/** The top of a profile, on whose lower edge the avatar sits. Without a photo it is a plain band. */
export const CoverPhoto = ({ uri }: { uri?: string }) =>
  uri ? <ImageView source={{ uri }} style={styles.photo} /> : <View style={styles.band} />;

const styles = StyleSheet.create({
  photo: { aspectRatio: 2, marginBottom: -OVERLAP },
  band: { height: OVERLAP + size(6), marginBottom: -OVERLAP, backgroundColor: colors.blush },
});

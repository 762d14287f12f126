import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

// On a low screen a card's buttons matter more than its picture.
const SIDE = size(appTheme.metrics.screenHeight < appTheme.metrics.iPhoneSEHeight ? 18 : 30);

/** The text beside it names the award. */
export const AwardPicture = ({ source }: { source: ImageSourcePropType | undefined }) => (
  <Image aria-hidden source={source} resizeMode="contain" style={styles.picture} />
);

const styles = StyleSheet.create({ picture: { width: SIDE, height: SIDE, alignSelf: 'center' } });

import { Image, StyleSheet } from 'react-native';
import { appTheme } from '@/ui/theme/appTheme';
import type { Level } from '../videoFlags';

/** Without a label it is left to the text beside it. */
export const LevelImage = ({ level, label }: { level: Level; label?: string }) => (
  <Image
    source={appTheme.images[level.imageName]}
    resizeMode="contain"
    {...(label ? { accessible: true, accessibilityLabel: label } : { 'aria-hidden': true })}
    style={styles.image}
  />
);

const styles = StyleSheet.create({ image: { width: 18, height: 24 } });

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { TileImage } from '@/ui/pictures/TileImage';
import { circle } from '@/ui/theme/circle';
import { colors } from '@/ui/theme/colors';
import { hexWithAlphaComponent } from '@/ui/theme/hexWithAlphaComponent';
import { size } from '@/ui/theme/size';

export type ThumbnailSize = { width: number; height: number; multiplier?: number };

/** A video's picture with the play mark; the button around it speaks for both. */
export const VideoThumbnail = ({
  image,
  children,
  ...box
}: ThumbnailSize & { image?: string; children?: ReactNode }) => (
  <View aria-hidden style={styles.box}>
    <TileImage image={image ?? null} {...box} accessible={false} />
    <View style={styles.mark}>
      <Icon name={iconNames.PLAY} size={size(6)} color={colors.brandRed} />
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  mark: {
    ...circle(50),
    position: 'absolute',
    backgroundColor: hexWithAlphaComponent(colors.primaryLight, 0.65),
  },
});

import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { columnStyle } from '@/ui/lists/columnStyle';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors, metrics } = appTheme;

export const TILE_WIDTH = metrics.recipeTileImageSize;

/** What every tile of half a screen's width takes. */
export type TileProps<Data> = {
  data: Data;
  /** Its place in the list, which gives its column. */
  index?: number;
  /** In the home screen's block, which places its tiles itself. */
  trending?: boolean;
  goToPage: () => void;
  testID?: string;
};

type TileFrameProps = Pick<TileProps<unknown>, 'index' | 'trending'> & {
  bookmark: ReactNode;
  children: ReactNode;
};

/** A card in one of two columns, with the bookmark at its foot. */
export const TileFrame = ({ index = 0, trending, bookmark, children }: TileFrameProps) => (
  <View style={[styles.frame, trending ? styles.trending : columnStyle(index)]}>
    {children}
    <View style={styles.divider} />
    <View style={styles.bar}>{bookmark}</View>
  </View>
);

export const TileTitle = ({ title, lines = 3 }: { title?: string; lines?: number }) => (
  <Text numberOfLines={lines} style={styles.title}>
    {title}
  </Text>
);

export const tileStyles = StyleSheet.create({
  /** Fills the tile, so that the bars of neighbours are level. */
  body: { flexGrow: 1 },
  /** A line at the foot of the body. */
  facts: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    flexWrap: 'wrap',
    marginTop: 'auto',
    marginHorizontal: size(3),
    marginBottom: size(3),
  },
  fact: { ...baseStyle.formalLight, color: colors.darkTone56 },
});

const styles = StyleSheet.create({
  frame: {
    width: TILE_WIDTH,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.lightTone,
    borderRadius: metrics.borderRadius,
    backgroundColor: colors.primaryLight,
  },
  trending: { borderWidth: 2, marginBottom: size(2) },
  title: { ...(metrics.largerDevice ? baseStyle.primaryOriginal : baseStyle.formalLight), margin: size(3) },
  divider: { height: 1, marginHorizontal: size(3), backgroundColor: colors.lightTone },
  bar: { alignItems: 'flex-start', padding: size(3) },
});

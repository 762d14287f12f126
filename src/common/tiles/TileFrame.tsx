import type { ReactNode } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { columnStyle } from '@/ui/lists/columnStyle';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { useMetrics } from '@/ui/theme/useMetrics';

const { baseStyle, colors, metrics } = appTheme;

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
export const TileFrame = ({ index = 0, trending, bookmark, children }: TileFrameProps) => {
  const { recipeTileImageSize: width } = useMetrics();
  return (
    <View style={[styles.frame, { width }, trending ? styles.trending : columnStyle(index)]}>
      {children}
      <View style={styles.divider} />
      <View style={styles.bar}>{bookmark}</View>
    </View>
  );
};

const titleStyle = metrics.largerDevice ? baseStyle.primaryOriginal : baseStyle.formalLight;
const TITLE_LINES = 3;
const LARGEST_TEXT_SCALE = 1.5;

/** Always as high as three lines: the list can lay one row over the next when their heights differ. */
export const TileTitle = ({ title, lines = TITLE_LINES }: { title?: string; lines?: number }) => {
  const { fontScale } = useWindowDimensions();
  const minHeight = TITLE_LINES * (titleStyle.lineHeight ?? 0) * Math.min(fontScale, LARGEST_TEXT_SCALE);
  return (
    <Text numberOfLines={lines} style={[styles.title, { minHeight }]}>
      {title}
    </Text>
  );
};

export const tileStyles = StyleSheet.create({
  /** Fills the tile, so that the bars of neighbours are level. */
  body: { flexGrow: 1 },
  /** A line at the foot of the body. */
  facts: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    flexWrap: 'wrap',
    columnGap: size(2),
    minHeight: metrics.iconSize,
    marginTop: 'auto',
    marginHorizontal: size(3),
    marginBottom: size(2),
  },
  fact: { ...baseStyle.formalLight, color: colors.darkTone56 },
});

const styles = StyleSheet.create({
  frame: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.lightTone,
    borderRadius: metrics.borderRadius,
    backgroundColor: colors.primaryLight,
  },
  trending: { borderWidth: 2, marginBottom: size(2) },
  title: { ...titleStyle, marginTop: size(3), marginHorizontal: size(3), marginBottom: size(1) },
  divider: { height: 1, marginHorizontal: size(3), backgroundColor: colors.lightTone },
  bar: { alignItems: 'flex-start', padding: size(3) },
});

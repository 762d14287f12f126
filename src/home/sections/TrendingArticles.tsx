import { StyleSheet, View } from 'react-native';
import { type Article, ArticleItem } from '@/common/tiles/ArticleItem';
import { LocaleText } from '@/ui/controls/LocaleText';
import { LoadFailure } from '@/ui/loading/LoadFailure';
import type { Load } from '@/ui/loading/useLoad';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { generateTrendingArticles, type TrendingTile } from './trendingTiles';

const { baseStyle, colors } = appTheme;

export type TrendingArticlesProps = {
  items: Article[];
  isOnlineMember: boolean;
  /** Of all that fills the section; what has come is shown whatever becomes of the rest. */
  load: Pick<Load, 'status' | 'retry'>;
  testID?: string;
};

const Column = ({ tiles }: { tiles: TrendingTile[] }) => (
  <View>
    {tiles.map((tile) => (
      <ArticleItem key={tile.testID} {...tile} trending />
    ))}
  </View>
);

export const TrendingArticles = ({ items, isOnlineMember, load, testID }: TrendingArticlesProps) => {
  const hasTiles = items.length > 0 || load.status === 'loading';
  // That the phone is offline, the app's own banner says.
  if (!hasTiles && load.status !== 'failed') return null;
  const { left, right } = generateTrendingArticles(items, isOnlineMember);
  return (
    <View testID={testID} style={styles.section}>
      <LocaleText id="memberHome.trendingNow.overviewTitle" accessibilityRole="header" style={styles.title} />
      {hasTiles && (
        <View style={styles.columns}>
          <Column tiles={left} />
          <Column tiles={right} />
        </View>
      )}
      {load.status === 'failed' && <LoadFailure onRetry={load.retry} />}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { paddingBottom: size(4) },
  title: {
    ...baseStyle.strong,
    marginBottom: size(5),
    padding: size(4),
    borderBottomWidth: 1,
    borderBottomColor: colors.lightTone,
    backgroundColor: colors.warmTone,
    color: colors.brandRed,
  },
  columns: { flexDirection: 'row', justifyContent: 'center', gap: size(2) },
});

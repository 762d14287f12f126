import { StyleSheet, Text, View } from 'react-native';
import { BonavitCircle, BonavitType } from '@/common/diary/indicators/BonavitCircle';
import { VittaraCategory } from '@/common/diary/records';
import { getMessage } from '@/messages/catalogue';
import { Button } from '@/ui/buttons/Button';
import { TileImage } from '@/ui/pictures/TileImage';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { useMetrics } from '@/ui/theme/useMetrics';
import type { FoodGroup } from '../foodGroups';
import type { OverviewCategory } from './categoryList';

const { baseStyle, colors, metrics } = appTheme;

const badges: Partial<Record<FoodGroup, BonavitType>> = {
  [VittaraCategory.BONAVIT_A]: BonavitType.CALCIUM,
  [VittaraCategory.BONAVIT_B]: BonavitType.FIBRE,
  [VittaraCategory.BONAVIT_C]: BonavitType.HEALTHY_FATS,
};

type TileProps = { data: OverviewCategory; index: number; showPage: () => void };

/** Keeps its place while there is nothing to mark. */
const Marker = ({ data: { isHighlighted }, index }: Omit<TileProps, 'showPage'>) =>
  isHighlighted ? (
    <View
      testID={`${testIds.FOOD_GUIDES_SUB_CATEGORY_BUTTON_HIGHLIGHTER}${index + 1}`}
      style={[styles.marker, styles.marked]}
    />
  ) : (
    <View style={styles.marker} />
  );

const tileButton = ({ data, index, showPage }: TileProps) => ({
  onPress: showPage,
  breadcrumbMessage: data.name,
  accessibilityHint: data.isHighlighted ? getMessage('foodGuides.accessibility.hasHighlights') : undefined,
  testID: `${testIds.FOOD_GUIDES_SUB_CATEGORY_BUTTON}${index + 1}`,
});

const CategoryTile = (tile: TileProps) => {
  const { recipeTileImageSize: width } = useMetrics();
  const { name, categoryImage, parentSlug, foodGroup } = tile.data;
  const badge = parentSlug && badges[foodGroup];
  return (
    <Button {...tileButton(tile)} style={[styles.tile, { width }]} backgroundStyle={styles.inside}>
      <TileImage
        image={categoryImage?.src}
        width={width}
        height={width}
        accessible={false}
        maskImage={false}
      />
      <View style={styles.caption}>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
      </View>
      {!!badge && (
        <View style={styles.badge}>
          <BonavitCircle type={badge} iconSize={size(6)} circleSize={size(8)} />
        </View>
      )}
      <Marker {...tile} />
    </Button>
  );
};

const ZetsCategoryTile = (tile: TileProps) => (
  <Button {...tileButton(tile)} style={[styles.tile, styles.wideTile]} backgroundStyle={styles.inside}>
    <Text numberOfLines={3} style={[styles.name, styles.wideName]}>
      {tile.data.name}
    </Text>
    <Marker {...tile} />
  </Button>
);

type CategoryItemProps = {
  data: OverviewCategory[];
  isZets: boolean;
  onOpen: (category: OverviewCategory) => void;
};

/** Rows rather than columns, so that screen readers and keyboards go through the tiles in the order seen. */
export const CategoryItem = ({ data, isZets, onOpen }: CategoryItemProps) => {
  const Tile = isZets ? ZetsCategoryTile : CategoryTile;
  return (
    <View style={styles.grid}>
      {data.map((category, index) => (
        <Tile
          key={`${category.foodGroup}-${category.id}`}
          data={category}
          index={index}
          showPage={() => onOpen(category)}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: size(2),
    marginHorizontal: size(4),
  },
  tile: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: metrics.borderRadius,
    borderColor: colors.lightTone,
    backgroundColor: colors.primaryLight,
  },
  wideTile: { width: '100%' },
  inside: { flexGrow: 1, alignItems: 'center' },
  caption: { flexGrow: 1, minHeight: size(10), justifyContent: 'center', padding: size(1) },
  name: { ...baseStyle.formal, textAlign: 'center' },
  wideName: { margin: size(3), marginBottom: size(1) },
  badge: { position: 'absolute', top: size(1), left: size(1) },
  marker: { width: size(14), height: size(1), marginBottom: size(1), transform: [{ skewX: '-25deg' }] },
  marked: { backgroundColor: colors.yellow300 },
});

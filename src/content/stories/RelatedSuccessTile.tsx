import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { SuccessStory } from '@/common/search/records';
import { CardFlipper } from '@/common/tiles/content/CardFlipper';
import { storyWeight } from '@/common/tiles/content/storyWeight';
import { getMessage } from '@/messages/catalogue';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { useMetrics } from '@/ui/theme/useMetrics';

const { baseStyle, colors, metrics } = appTheme;

const SCALE = 1.9;
const facts = [
  ['age', String],
  ['lostWeight', storyWeight],
  ['startWeight', storyWeight],
] as const;

type RelatedSuccessTileProps = {
  data: SuccessStory;
  goToPage: (story: SuccessStory) => void;
  testID?: string;
};

export const RelatedSuccessTile = ({ data, goToPage, testID }: RelatedSuccessTileProps) => {
  const { successTileImageWidth, successTileImageHeight } = useMetrics();
  const width = successTileImageWidth * SCALE;
  const { person = '', title = '', image, oldImage } = data;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={getMessage('successTile.tileAccessibility', { PERSON: person, TITLE: title })}
      testID={testID}
      onPress={() => goToPage(data)}
      style={({ pressed }) => [styles.card, { width }, pressed && styles.pressed]}
    >
      <CardFlipper
        isNested
        frontImage={image}
        backImage={oldImage}
        width={width}
        height={successTileImageHeight * SCALE}
        icon={iconNames.BEFORE}
        iconSize={size(4)}
      />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.person}>
          {person}
        </Text>
        <Text numberOfLines={3} style={styles.title}>
          {title}
        </Text>
        {facts.map(([name, write]) => {
          const value = data[name];
          return value ? (
            <View key={name} style={styles.fact}>
              <Text style={styles.label}>{getMessage(`relatedSuccessTile.${name}`)}</Text>
              <Text style={baseStyle.formalOriginalSmall}>{write(value)}</Text>
            </View>
          ) : null;
        })}
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  card: {
    marginBottom: size(8),
    overflow: 'hidden',
    borderRadius: metrics.borderRadius,
    backgroundColor: colors.primaryLight,
  },
  pressed: { opacity: 0.6 },
  texts: { padding: size(4), gap: size(2) },
  person: { ...baseStyle.normal, fontSize: size(8), lineHeight: size(12), color: colors.primaryDark },
  title: { ...baseStyle.smallPrimaryTiemposTextRegular, fontSize: size(4), color: colors.primaryDark },
  fact: { flexDirection: 'row', justifyContent: 'space-between' },
  label: { ...baseStyle.formalOriginalSmall, color: colors.darkTone },
});

import { useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { SidewaysScroll } from '@/platform/controls/SidewaysScroll';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { CharacteristicTag } from './characteristicTags';
import { FoodCharacteristic } from './FoodCharacteristic';

type CharacteristicTabsProps<Locale extends string = CharacteristicTag['locale']> = {
  tags: readonly (Omit<CharacteristicTag, 'locale'> & { locale: Locale })[];
  onChange: (id: number, locale: Locale) => void;
  /** A place among the tags. */
  selectedId?: number;
};

/** A row of small tabs; the description of the selected one stands under it. */
export const CharacteristicTabs = <Locale extends string>({
  tags,
  onChange,
  selectedId = 0,
}: CharacteristicTabsProps<Locale>) => {
  const row = useRef<ScrollView>(null);
  const starts = useRef<number[]>([]);

  const handlePressCharacteristic = (id: number, locale: Locale) => {
    onChange(id, locale);
    // The tab before it stays in view, as a sign that there is more on that side.
    const start = starts.current[Math.max(0, id - 1)] ?? 0;
    row.current?.scrollTo({ x: Math.max(0, start - SIDE), animated: true });
  };

  return (
    <View>
      <View style={styles.rule} />
      <SidewaysScroll ref={row} accessibilityRole="tablist" contentContainerStyle={styles.row}>
        {tags.map(({ id, color, child, locale }, index) => (
          <FoodCharacteristic
            key={`filter${id}`}
            id={id}
            color={color}
            isSelected={index === selectedId}
            onPress={() => handlePressCharacteristic(id, locale)}
            onLayout={({ nativeEvent }) => {
              starts.current[id] = nativeEvent.layout.x;
            }}
          >
            {child}
          </FoodCharacteristic>
        ))}
      </SidewaysScroll>
    </View>
  );
};

const BELOW_TABS = size(4);
/** The tabs scroll to the edges of the screen. */
const SIDE = size(3);

const styles = StyleSheet.create({
  row: { minHeight: size(18), paddingBottom: size(2), paddingHorizontal: SIDE },
  rule: {
    position: 'absolute',
    bottom: BELOW_TABS,
    left: SIDE,
    right: SIDE,
    height: 1,
    backgroundColor: appTheme.colors.lightTone,
  },
});

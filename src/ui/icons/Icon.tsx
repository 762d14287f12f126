import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { colors } from '../theme/colors';
import { size as gridSize } from '../theme/size';
import { glyphCodes, glyphColors, ICON_FONT } from './glyphs';
import type { IconName } from './iconNames';

export type IconProps = {
  name: IconName;
  color?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
  accessibilityElementsHidden?: boolean;
  importantForAccessibility?: 'auto' | 'yes' | 'no' | 'no-hide-descendants';
};

/** Decoration: whatever holds the icon says in words what it means. */
export const Icon = ({
  name,
  color = colors.black,
  size = gridSize(5),
  style,
  ...accessibility
}: IconProps) => {
  const glyph = { fontFamily: ICON_FONT, fontSize: size, lineHeight: size, color };
  return (
    <View style={style} {...accessibility}>
      <Text style={[styles.glyph, glyph]} allowFontScaling={false} selectable={false} aria-hidden>
        {String.fromCharCode(glyphCodes[name])}
      </Text>
      {glyphColors[name]?.map((part) => (
        <Text
          key={part.code}
          style={[styles.glyph, glyph, styles.part, { color: part.color }]}
          allowFontScaling={false}
          selectable={false}
          aria-hidden
        >
          {String.fromCharCode(part.code)}
        </Text>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  glyph: { fontWeight: 'normal', fontStyle: 'normal', textAlign: 'center', includeFontPadding: false },
  part: { position: 'absolute', top: 0, left: 0, right: 0 },
});

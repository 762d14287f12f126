/*
 * Shows a hint about highlighting in a tinted box, with a small drawn pen beside a localized line
 * of text.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { G, Path } from 'react-native-svg';
import type { PlainMessageKey } from '@/messages/catalogue';
import { LocaleText } from '@/ui/controls/LocaleText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors, metrics } = appTheme;

/**
 * The view box matches the width and height, so one path unit is one point. Later paths are
 * painted over earlier ones, so their order matters.
 */
const Highlighter = () => (
  <Svg width={32} height={30} viewBox="0 0 32 30">
    <Path d="M2 25h24l-2 5H0z" fill={colors.yellow300} />
    <G stroke={colors.primaryDark} strokeLinejoin="round">
      <Path d="M23 1l8 8-12 12-8-8z" fill={colors.yellow400} />
      <Path d="M11 13l8 8-7 3-4-4z" fill={colors.primaryLight} />
      <Path d="M8 20l4 4-2 2H3z" fill={colors.yellow300} />
    </G>
  </Svg>
);

/**
 * Without a `textId` the box and the pen stay and just the text is left out.
 */
export const HighlighterHelperText = ({ textId }: { textId?: PlainMessageKey }) => (
  <View style={styles.box}>
    <Highlighter />
    {textId && <LocaleText id={textId} style={styles.text} />}
  </View>
);

/**
 * `flex: 1` on the text gives it the width left beside the pen, so long translations wrap inside
 * the box.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(4),
    marginHorizontal: size(4),
    marginBottom: size(6),
    padding: size(4),
    borderRadius: metrics.borderRadius,
    backgroundColor: colors.warmTone,
  },
  text: { ...baseStyle.body, flex: 1, lineHeight: size(5), color: colors.primaryDark80 },
});

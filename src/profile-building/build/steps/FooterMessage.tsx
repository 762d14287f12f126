import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import type { PlainMessageKey } from '@/messages/catalogue';
import { LocaleText } from '@/ui/controls/LocaleText';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

export const FooterMessage = ({ id }: { id: PlainMessageKey }) => {
  const { fontScale } = useWindowDimensions();
  return (
    <View style={styles.row}>
      <View aria-hidden style={[styles.badge, circle(size(fontScale > 1 ? 8 : 6))]}>
        <Text maxFontSizeMultiplier={1.3} style={styles.letter}>
          i
        </Text>
      </View>
      <LocaleText id={id} style={styles.text} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: size(3), marginHorizontal: size(2) },
  badge: { backgroundColor: colors.darkTone56 },
  letter: { ...baseStyle.primaryOriginalBold, color: colors.primaryLight },
  text: { ...baseStyle.primaryFootnoteLight, flex: 1 },
});

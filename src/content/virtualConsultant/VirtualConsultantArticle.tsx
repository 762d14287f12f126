import { StyleSheet } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { openURL } from '@/navigation/links/openURL';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { Button } from '@/ui/buttons/Button';
import { TileImage } from '@/ui/pictures/TileImage';
import { RichText } from '@/ui/richText/RichText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { SupportArticle } from '@/weighin/records';

const { colors, htmlStyle, metrics } = appTheme;
const SIDE = Math.round(metrics.screenHeight / 10);
const titleSheet = { ...htmlStyle.mediumBold, p: { ...htmlStyle.mediumBold.p, paddingBottom: 0 } };

export const VirtualConsultantArticle = ({ title = '', link, image }: SupportArticle) => {
  const { goToPage, switchToTab } = useLocaleAndNavigation();
  return (
    <Button
      onPress={() => openURL(link, goToPage, switchToTab)}
      accessibilityLabel={getMessage('virtualConsultant.articleLink', {
        NAME: title.replace(/<[^>]*>/g, ''),
      })}
      backgroundStyle={styles.row}
    >
      <TileImage image={image?.src ?? null} width={SIDE} height={SIDE} accessible={false} />
      <RichText text={title} customHtmlStyle={titleSheet} containerStyle={styles.title} />
    </Button>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    borderRadius: metrics.borderRadius,
    backgroundColor: colors.warmTone,
  },
  title: { flex: 1, paddingHorizontal: size(3), paddingVertical: size(2) },
});

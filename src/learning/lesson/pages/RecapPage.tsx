/*
 * Renders a summary page whose cards fade in one after another. The page turns each card's
 * position into a delay, the item component picks a layout from the card's _type, and the two card
 * bodies draw either a bulleted list or a text. Cards of other types draw nothing. The button
 * calls next and doesn't wait for the fades.
 */
import { StyleSheet, View } from 'react-native';
import { DisplayText } from '@/ui/controls/DisplayText';
import { LocaleText } from '@/ui/controls/LocaleText';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';
import { CurvedContainer } from '../parts/CurvedContainer';
import { FadeIn } from '../parts/FadeIn';
import { getColor } from '../parts/getColor';
import { IconText } from '../parts/IconText';
import { NavigationButton } from '../parts/NavigationButton';
import { PageText } from '../parts/PageText';
import type { RecapCard, SimplePageProps } from '../records';

const { baseStyle, colors, htmlStyle } = appTheme;

const FADE = 800;
/**
 * LIST and TEXT are compared with _type by strict equality, so they must match the content's type
 * names exactly.
 */
const LIST = 'ListBlock';
const TEXT = 'LearningContentCardListItem';

/**
 * The text of an entry is also its React key, so entries within a card must differ. A missing
 * listItems leaves just the introductory line.
 */
const CardList = ({ listItems = [] }: RecapCard) => (
  <View style={styles.inset}>
    <LocaleText id="stepsToSuccess.recapPage.chooseFrom" style={baseStyle.formalOriginal} />
    {listItems.map(({ listItem }) => (
      <View key={listItem} style={styles.row}>
        <View style={styles.bullet} />
        <PageText text={listItem} customHtmlStyle={listSheet} containerStyle={styles.entry} />
      </View>
    ))}
  </View>
);

/**
 * Text containing '::' goes to IconText, which takes a plain style and so gets the paragraph style
 * out of the sheet. A missing text falls through to PageText.
 */
const CardText = ({ text }: RecapCard) =>
  text?.includes('::') ? (
    <IconText text={text} style={[sheet.p, styles.inset]} />
  ) : (
    <PageText text={text} customHtmlStyle={sheet} />
  );

type ItemProps = { item: RecapCard; themeColor: string | undefined; delayValue: number };

const RecapItem = ({ item, themeColor, delayValue }: ItemProps) =>
  item._type === LIST || item._type === TEXT ? (
    <FadeIn
      delay={delayValue}
      duration={FADE}
      style={[styles.card, { borderColor: getColor(themeColor).color400 }]}
    >
      <PageText text={item.title} customHtmlStyle={sheet} />
      {item._type === LIST ? <CardList {...item} /> : <CardText {...item} />}
    </FadeIn>
  ) : null;

/**
 * Delays follow the index in cards: 0, 800 and 1600 for the first three. A card of an unknown type
 * still uses up its place, so if the second one draws nothing, the third still waits 1600.
 */
export const RecapPage = ({
  pageData: { title, cards = [], themeColor, buttonText },
  next,
}: SimplePageProps) => (
  <>
    <DisplayText style={styles.title}>{title}</DisplayText>
    <CurvedContainer color={getColor(themeColor).color100} isFilling>
      {cards.map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: cards have no ids, and keep their places
        <RecapItem key={index} item={item} themeColor={themeColor} delayValue={index * FADE} />
      ))}
      <NavigationButton text={buttonText} onPress={next} />
    </CurvedContainer>
  </>
);

const sheet = {
  p: { ...baseStyle.primaryTiemposTextRegular, fontSize: size(5) },
  strong: { ...baseStyle.primaryHeaderTiemposSemiBold, fontSize: size(5) },
};
/**
 * Dropping the paragraph's bottom padding keeps the list entries close together.
 */
const listSheet = { ...htmlStyle.medium, p: { ...htmlStyle.medium.p, paddingBottom: 0 } };

const styles = StyleSheet.create({
  title: { ...baseStyle.loud, color: colors.brandRed, textAlign: 'center', marginVertical: size(6) },
  card: {
    marginVertical: size(2),
    marginHorizontal: size(4),
    paddingVertical: size(4),
    borderWidth: 1,
    borderRadius: size(1),
    backgroundColor: colors.white,
  },
  inset: { marginHorizontal: size(4) },
  row: { flexDirection: 'row' },
  bullet: { ...circle(size(1)), marginTop: 10, backgroundColor: colors.primaryDark },
  entry: { flex: 1, paddingHorizontal: size(2) },
});

/*
 * Renders a lesson page that explains a topic through a list of small cards, each with an icon
 * column beside a title and a description. All content comes from pageData and the page holds no
 * state of its own. The button passes next straight through, and isCompleting decides whether a
 * spinner is added after the content, which stays mounted meanwhile.
 */
import { StyleSheet, Text, View } from 'react-native';
import { DisplayText } from '@/ui/controls/DisplayText';
import { Spinner } from '@/ui/loading/Spinner';
import { ScalableImage } from '@/ui/pictures/ScalableImage';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { CurvedContainer } from '../parts/CurvedContainer';
import { getColor } from '../parts/getColor';
import { NavigationButton } from '../parts/NavigationButton';
import { PageText } from '../parts/PageText';
import type { LearningPageProps } from '../records';

const { baseStyle, colors } = appTheme;

const ICON = 28;

/**
 * The title is each card's React key, so titles within items must differ. When items is missing,
 * no cards are drawn but the text and button remain. The icon column has its own fixed width, so a
 * card without icon.src still keeps its words in line with the others.
 */
export const FurtherInformation = ({ pageData, next, isCompleting }: LearningPageProps) => (
  <>
    <DisplayText style={styles.title}>{pageData.title}</DisplayText>
    <CurvedContainer color={colors.warmTone} isFilling>
      <PageText text={pageData.text} containerStyle={styles.text} />
      {pageData.items?.map(({ icon, title, description }) => (
        <View key={title} style={styles.card}>
          <View aria-hidden style={styles.icon}>
            {!!icon?.src && <ScalableImage source={{ uri: icon.src }} width={ICON} height={ICON} />}
          </View>
          <View accessible style={styles.words}>
            <Text style={styles.cardTitle}>{title}</Text>
            <Text style={baseStyle.formalOriginalSmall}>{description}</Text>
          </View>
        </View>
      ))}
      <NavigationButton
        text={pageData.buttonText}
        color={getColor(pageData.themeColor).color500}
        useReachable
        onPress={next}
      />
    </CurvedContainer>
    {isCompleting && <Spinner />}
  </>
);

const styles = StyleSheet.create({
  title: { ...baseStyle.loud, textAlign: 'center', marginVertical: size(6) },
  text: { marginBottom: size(2) },
  card: {
    flexDirection: 'row',
    marginHorizontal: size(4),
    marginBottom: size(3),
    padding: size(3),
    borderRadius: size(3),
    backgroundColor: colors.white,
  },
  icon: { width: size(10), paddingTop: size(1) },
  words: { flex: 1 },
  cardTitle: { ...baseStyle.primaryTiemposTextRegular, color: colors.brandRed },
});

/*
 * Renders the page that closes a module: a coloured band with the title, the award drawing with
 * its text, and a button that calls next. One lookup of the page's theme colour feeds both the
 * band and the button, so the two match. The page keeps no state, and everything it shows comes
 * from pageData.
 */
import { StyleSheet, View } from 'react-native';
import { DisplayText } from '@/ui/controls/DisplayText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { CurvedContainer } from '../parts/CurvedContainer';
import { RemoteDrawing } from '../parts/Drawing';
import { getColor } from '../parts/getColor';
import { NavigationButton } from '../parts/NavigationButton';
import { PageText } from '../parts/PageText';
import type { SimplePageProps } from '../records';

const { baseStyle, colors } = appTheme;

export const ModuleEndPage = ({ pageData, next }: SimplePageProps) => {
  const { color500 } = getColor(pageData.themeColor);
  return (
    <>
      <CurvedContainer
        curvePositionBottom
        childrenContainerStyle={[styles.band, { backgroundColor: color500 }]}
      >
        <DisplayText style={styles.title}>{pageData.title}</DisplayText>
      </CurvedContainer>
      <View style={styles.body}>
        <RemoteDrawing
          image={pageData.award?.svg}
          label="stepsToSuccess.a11y.moduleEndPage.award"
          style={styles.award}
        />
        <PageText text={pageData.text} />
      </View>
      <NavigationButton text={pageData.buttonText} color={color500} onPress={next} />
    </>
  );
};

/**
 * The body grows to fill the height left over and spreads the award and text evenly in it, which
 * keeps the button low on a tall screen.
 */
const styles = StyleSheet.create({
  band: { paddingTop: size(8), paddingBottom: size(16) },
  title: { ...baseStyle.loud, color: colors.white, textAlign: 'center' },
  body: { flexGrow: 1, justifyContent: 'space-evenly', gap: size(6) },
  award: { height: size(46) },
});

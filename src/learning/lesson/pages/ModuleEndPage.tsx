import { StyleSheet, Text, View } from 'react-native';
import { size } from '@/ui/theme/size';
import { RemoteDrawing } from '../parts/Drawing';
import { type SimplePageProps } from '../records';
import { NavigationButton } from '../parts/NavigationButton';
import { CurvedContainer } from '../parts/CurvedContainer';
import { PageText } from '../parts/PageText';
import { getColor } from '../parts/getColor';
import { appTheme } from '@/ui/theme/appTheme';

const { colors } = appTheme;

export const ModuleEndPage = ({ pageData, next }: SimplePageProps) => {
  const { color500 } = getColor(pageData.themeColor);
  return (
    <>
      <CurvedContainer curvePositionBottom childrenContainerStyle={[styles.band, { backgroundColor: color500 }]}>
        <Text style={styles.title}>{pageData.title}</Text>
      </CurvedContainer>
      <View style={styles.body}>
        <RemoteDrawing image={pageData.award?.svg} label="stepsToSuccess.a11y.moduleEndPage.award" style={styles.award} />
        <PageText text={pageData.text} />
      </View>
      <NavigationButton text={pageData.buttonText} color={color500} onPress={next} />
    </>
  );
};

const styles = StyleSheet.create({
  band: { paddingTop: size(8), paddingBottom: size(16) },
  title: { ...baseStyle.loud, color: colors.white, textAlign: 'center' },
  body: { flexGrow: 1, justifyContent: 'space-evenly', gap: size(6) },
  award: { height: size(46) },
});

import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { isAndroid } from '@/platform/system/platformFlags';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { appTheme } from '@/ui/theme/appTheme';
import { column } from '@/ui/theme/column';
import { size } from '@/ui/theme/size';
import { useMetrics } from '@/ui/theme/useMetrics';
import { BmiChart } from './BmiChart';

const { baseStyle, colors } = appTheme;

const legend = [
  ['buildProfile.bmiHelper.underweight', colors.background],
  ['buildProfile.bmiHelper.healthy', colors.normalWeight],
  ['buildProfile.bmiHelper.risk', colors.riskWeight],
  ['buildProfile.bmiHelper.greaterRisk', colors.greatRiskWeight],
] as const;

/** Help with choosing a target weight. */
export const BmiScreen = () => {
  const { getMessage, goToPage, showModal } = useLocaleAndNavigation();
  const { screenWidth } = useMetrics();
  const { top, bottom } = useSafeAreaInsets();
  const expand = () => {
    const id = screenIds.BUILD_PROFILE_BMI_HELPER_EXPANDED;
    if (isAndroid) showModal(id, {}, { layout: { orientation: 'landscape' } });
    else goToPage(id);
  };

  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + size(5) }]}>
        <View style={styles.head}>
          <LocaleText id="buildProfile.bmiHelper.title" accessibilityRole="header" style={styles.title} />
          <CloseButton iconSize={size(4)} iconColor={colors.darkTone} closeButtonStyle={styles.close} />
        </View>
        <Text style={baseStyle.primaryOriginal}>
          {getMessage('buildProfile.bmiHelper.desc')}
          <Text style={styles.stressed}>
            {getMessage('buildProfile.bmiHelper.whenReady')}
            <Text style={[baseStyle.primaryOriginalBold, styles.stressed]}>
              {getMessage('buildProfile.bmiHelper.dream')}
            </Text>
            {getMessage('buildProfile.bmiHelper.weight')}
          </Text>
        </Text>
        <View style={styles.legend}>
          {legend.map(([id, backgroundColor]) => (
            <View key={id} style={styles.entry}>
              <View style={[styles.square, { backgroundColor }]} />
              <LocaleText id={id} style={baseStyle.primaryFootnoteLight} />
            </View>
          ))}
        </View>
        <BmiChart width={Math.min(screenWidth, column.maxWidth) - size(10)} onResize={expand} />
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.primaryLight },
  content: { ...column, padding: size(5), gap: size(4) },
  head: { flexDirection: 'row', alignItems: 'center' },
  title: { ...baseStyle.strong, flex: 1, color: colors.brandRed },
  close: { padding: size(1) },
  stressed: { color: colors.brandRed },
  legend: { flexDirection: 'row', flexWrap: 'wrap', columnGap: size(4), rowGap: size(2) },
  entry: { flexDirection: 'row', alignItems: 'center', gap: size(2) },
  square: { width: size(4), height: size(4), borderWidth: 1, borderColor: colors.border },
});

import { Image, StyleSheet, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';

const { colors, images } = appTheme;

export const CHART_RATIO = 5 / 4;

type Props = { width: number; isExpanded?: boolean; isButtonBeside?: boolean; onResize: () => void };

export const BmiChart = ({ width, isExpanded, isButtonBeside, onResize }: Props) => (
  <View style={isButtonBeside ? styles.beside : styles.below}>
    <Image
      accessible
      source={images.bmiChart}
      accessibilityLabel={getMessage('buildProfile.bmiHelper.chart')}
      style={{ width, height: width / CHART_RATIO }}
    />
    <IconButton
      icon={isExpanded ? iconNames.SHRINK : iconNames.ENLARGE2}
      iconSize={size(6)}
      iconColor={colors.primaryLight}
      accessibilityLabel={getMessage(
        isExpanded ? 'buildProfile.bmiHelper.shrink' : 'buildProfile.bmiHelper.expand',
      )}
      onPress={onResize}
      containerStyle={[styles.corner, isExpanded && !isButtonBeside && styles.offEdge]}
      contentContainerStyle={styles.disc}
    />
  </View>
);

const styles = StyleSheet.create({
  // The button overlaps only the chart's edge, so that it hides no figure.
  below: { alignSelf: 'center', paddingBottom: size(11) },
  beside: { alignSelf: 'center', paddingHorizontal: size(11) },
  corner: { position: 'absolute', right: 0, bottom: 0 },
  // Upright, the enlarged chart is as wide as the screen.
  offEdge: { right: size(2) },
  disc: { ...circle(size(14)), backgroundColor: colors.brandRed },
});

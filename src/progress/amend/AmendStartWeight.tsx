import { StyleSheet, View } from 'react-native';
import { LocaleText } from '@/ui/controls/LocaleText';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { AmendPage } from './AmendPage';
import { JourneyWeightField } from './JourneyWeightField';
import type { JourneyWeight } from './useJourneyWeight';

const { baseStyle, colors } = appTheme;

export const AmendStartWeight = ({ editable, ...weight }: JourneyWeight & { editable?: boolean }) => (
  <AmendPage onSave={editable ? weight.onSave : undefined} isDisabled={weight.isDisabled} useNetworkHandling>
    {editable && <JourneyWeightField texts="amendStartWeight" weight={weight} />}
    <View style={styles.info}>
      <View style={styles.infoTitle}>
        <Icon name={iconNames.INFORMATION} color={colors.brandRed} />
        <LocaleText id="amendStartWeight.infoTitle" accessibilityRole="header" style={baseStyle.details} />
      </View>
      <LocaleText id="amendStartWeight.infoDescription" style={styles.infoText} />
    </View>
  </AmendPage>
);

const styles = StyleSheet.create({
  info: {
    marginTop: size(8),
    marginHorizontal: size(4),
    padding: size(4),
    gap: size(2),
    borderRadius: size(2),
    backgroundColor: colors.warmTone,
  },
  infoTitle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: size(2) },
  infoText: { ...baseStyle.primaryOriginal, textAlign: 'center' },
});

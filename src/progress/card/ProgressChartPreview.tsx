import { StyleSheet, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { isAndroid } from '@/platform/system/platformFlags';
import { TextButton } from '@/ui/buttons/TextButton';
import { testIds } from '@/ui/testIds';
import { colors } from '@/ui/theme/colors';
import { size } from '@/ui/theme/size';

type Props = { hasWeighIns?: boolean; isPregnant?: boolean };

export const ProgressChartPreview = ({ hasWeighIns, isPregnant }: Props) => {
  const { getMessage, goToPage, showModal } = useLocaleAndNavigation();
  const page = { passProps: { isPregnant } };
  // Android turns for a modal that asks for it; elsewhere the chart turns the screen itself.
  const open = () =>
    isAndroid
      ? showModal('hv.progress_chart', page, { layout: { orientation: 'landscape' } })
      : goToPage('hv.progress_chart', page, true);

  return (
    <View style={styles.band}>
      <TextButton
        type="primary"
        text={getMessage('userProfile.progressChartPreview.button')}
        testID={testIds.PROGRESS_CHART_PREVIEW_BUTTON}
        disabled={!hasWeighIns}
        onPress={open}
        style={styles.button}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  band: { paddingVertical: size(8), alignItems: 'center', backgroundColor: colors.primaryLight },
  button: { width: '85%' },
});

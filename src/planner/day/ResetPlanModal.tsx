import { StyleSheet, Text, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { modalDimensions } from '@/ui/dialogs/modalDimensions';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { ModalButtons } from './ModalButtons';

const { baseStyle } = appTheme;

type ResetPlanModalProps = { longDate: string; onCancel: () => void; onReset: () => void };

export const ResetPlanModal = ({ longDate, onCancel, onReset }: ResetPlanModalProps) => {
  const { getMessage } = useLocaleAndNavigation();
  return (
    <View>
      <View style={styles.body}>
        <Text accessibilityRole="header" style={styles.title}>
          {getMessage('dailyOverview.resetPlan.title')}
        </Text>
        <Text style={styles.description}>
          {getMessage('dailyOverview.resetPlan.description', { DATE: longDate })}
        </Text>
      </View>
      <ModalButtons
        cancelText={getMessage('dailyOverview.resetPlan.cancel')}
        onCancel={onCancel}
        actionText={getMessage('dailyOverview.resetPlan.ok')}
        onAction={onReset}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  body: { padding: modalDimensions.MODAL_GUTTER, gap: size(4) },
  title: { ...baseStyle.strong, textAlign: 'center' },
  description: { ...baseStyle.body, textAlign: 'center' },
});

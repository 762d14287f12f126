import { StyleSheet, Text, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { FittedText } from '@/ui/controls/FittedText';
import { modalDimensions } from '@/ui/dialogs/modalDimensions';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { ModalButtons } from './ModalButtons';

const { baseStyle, colors } = appTheme;

type PlanSelectionModalProps = {
  /** The day's present type; the modal offers the other one. */
  isPX: boolean;
  isBreastfeeding: boolean;
  closePXModal: () => void;
  onSwitch: () => void;
};

/** Switches a day between the plan's two kinds of day. */
export const PlanSelectionModal = ({
  isPX,
  isBreastfeeding,
  closePXModal,
  onSwitch,
}: PlanSelectionModalProps) => {
  const { getMessage } = useLocaleAndNavigation();
  return (
    <View>
      <View style={styles.body}>
        <View
          accessible
          accessibilityRole="header"
          aria-label={getMessage(
            isPX
              ? 'planSelectionModal.accessibilityLabelVittara'
              : 'planSelectionModal.accessibilityLabelVittaraPX',
          )}
          style={styles.heading}
        >
          <FittedText numberOfLines={1} style={styles.title}>
            &nbsp;{getMessage('dailyOverview.modalContent.elantoTitle')}&nbsp;
          </FittedText>
          {!isPX && <Icon name={iconNames.PX} size={size(12)} color={colors.brandRed} />}
        </View>
        <Text style={baseStyle.body}>
          {getMessage(
            isPX
              ? 'dailyOverview.modalContent.elantoExplanation'
              : 'dailyOverview.modalContent.pxDayExplanation',
          )}
        </Text>
        {isBreastfeeding && (
          <View style={styles.warning}>
            <Icon name={iconNames.IDEA} size={size(6)} color={colors.darkTone} />
            <Text style={styles.warningText}>{getMessage('planSelectionModal.breastfeedingWarning')}</Text>
          </View>
        )}
      </View>
      <ModalButtons
        cancelText={getMessage('dailyOverview.modalContent.switchPlanCancelButtonTitle')}
        onCancel={closePXModal}
        actionText={getMessage('dailyOverview.modalContent.switchPlanButtonTitle')}
        onAction={onSwitch}
        isActionDisabled={isBreastfeeding}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  body: { padding: modalDimensions.MODAL_GUTTER, gap: size(5) },
  heading: { alignItems: 'center', gap: size(2) },
  title: { ...baseStyle.veryLoud, alignSelf: 'stretch', color: colors.brandRed, textAlign: 'center' },
  warning: { flexDirection: 'row', gap: size(3) },
  warningText: { ...baseStyle.primaryFootnote, flex: 1, color: colors.darkTone56 },
});

import { StyleSheet, Text } from 'react-native';
import { weighInFields } from '@/auth/profile/weighInFields';
import { dateFormats } from '@/config/dateFormats';
import type { UnitSystem } from '@/config/unitSystem';
import { EnhancedField } from '@/forms/fields/EnhancedField';
import { WeighInInput } from '@/forms/measures/WeighInInput';
import { getMessage } from '@/messages/catalogue';
import { dayjs, instantOf } from '@/platform/dates';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { AlertText } from '@/ui/controls/AlertText';
import { AlertDialog } from '@/ui/dialogs/AlertDialog';
import { getWeightValue } from '@/ui/numbers/getWeightValue';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { OverdueCheck } from '@/weighin/OverdueCheck';
import { WeightLossMessage } from '@/weighin/WeightLossMessage';
import { AmendPage, Question } from './AmendPage';

const { baseStyle, colors } = appTheme;

type Props = {
  startOfUserWeekUtc?: string;
  storedWeight: number;
  selectedWeight: number;
  weightUnit: UnitSystem;
  errorText?: string;
  isDisabled: boolean;
  /** Once saved, and until the member has gone on. */
  savedWeight?: number;
  /** Absent while the weight is being saved. */
  onCheckAgain?: () => void;
  onSave: () => void;
  onContinue: () => void;
};

export const AmendWeighIn = ({
  startOfUserWeekUtc,
  storedWeight,
  selectedWeight,
  weightUnit,
  errorText,
  savedWeight,
  onCheckAgain,
  onContinue,
  ...page
}: Props) => (
  <AmendPage {...page} title={getMessage('editWeighIn.amendTitle')}>
    <Question>
      {getMessage('editWeight.title', {
        DATE: dayjs(startOfUserWeekUtc && instantOf(startOfUserWeekUtc)).format(dateFormats.DMMMM),
      })}
    </Question>
    <EnhancedField
      name={weighInFields.CURRENT_WEIGHT}
      component={WeighInInput}
      weightUnit={weightUnit}
      previousWeight={storedWeight}
    />
    {selectedWeight > 0 && (
      <WeightLossMessage
        currentWeight={selectedWeight}
        previousWeight={storedWeight}
        weightUnit={weightUnit}
        maintainedMessage={getMessage('editWeight.editWeightWarning')}
      />
    )}
    {errorText ? <AlertText style={styles.error}>{errorText}</AlertText> : null}
    {onCheckAgain && <OverdueCheck onRetry={onCheckAgain} />}
    {savedWeight !== undefined && (
      <AlertDialog
        visible
        title={getMessage('editWeighIn.alertView.title')}
        description={
          <Text ref={maskSensitiveView}>
            {getMessage('editWeighIn.alertView.description', {
              WEIGHT: getWeightValue({ weight: savedWeight, weightUnit }),
            })}
          </Text>
        }
        okButtonText={getMessage('editWeighIn.alertView.continue')}
        onOkPress={onContinue}
      />
    )}
  </AmendPage>
);

const styles = StyleSheet.create({
  error: {
    ...baseStyle.formal,
    color: colors.brandRed,
    textAlign: 'center',
    marginTop: size(5),
    marginHorizontal: size(6),
    padding: size(4),
    borderRadius: size(1),
    backgroundColor: colors.red200,
  },
});

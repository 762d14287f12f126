import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { dateFormats } from '@/config/dateFormats';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import type { DateLimits } from '@/platform/controls/DateControl';
import { dayjs } from '@/platform/dates';
import { Button } from '@/ui/buttons/Button';
import { ModalDatePicker } from '@/ui/inputs/ModalDatePicker';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors, metrics } = appTheme;

type StartDateFieldProps = DateLimits & {
  /** Without one the award starts today. */
  awardStartDate: Date | undefined;
  handleDatePicked: (date: Date) => void;
  disabled: boolean;
};

export const StartDateField = ({
  awardStartDate,
  handleDatePicked,
  disabled,
  ...limits
}: StartDateFieldProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const [isDatePickerVisible, setIsDatePickerVisible] = useState(false);
  const showDateTimePicker = () => setIsDatePickerVisible(true);
  const hideDateTimePicker = () => setIsDatePickerVisible(false);
  const label = getMessage('MovessaCards.startDate');
  const selectedDate = awardStartDate
    ? dayjs(awardStartDate).format(dateFormats.DDMMYYYY)
    : getMessage('MovessaCards.startToday');

  return (
    <>
      <Button
        isRepeatable
        accessibilityLabel={`${label}, ${selectedDate}`}
        disabled={disabled}
        onPress={showDateTimePicker}
        backgroundStyle={styles.field}
      >
        <Text style={baseStyle.formalLight}>{label}</Text>
        <Text style={baseStyle.formalOriginal}>{selectedDate}</Text>
      </Button>
      <ModalDatePicker
        {...limits}
        isVisible={isDatePickerVisible}
        date={awardStartDate}
        onConfirm={(date) => {
          handleDatePicked(date);
          hideDateTimePicker();
        }}
        onCancel={hideDateTimePicker}
      />
    </>
  );
};

const styles = StyleSheet.create({
  field: {
    minHeight: size(12),
    justifyContent: 'center',
    paddingHorizontal: size(3),
    borderWidth: 1,
    borderColor: colors.midTone,
    borderRadius: metrics.borderRadius,
  },
});

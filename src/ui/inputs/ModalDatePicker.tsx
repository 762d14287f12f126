import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { DateControl, type DateLimits } from '@/platform/controls/DateControl';
import { dayjs } from '@/platform/dates';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import { type ModalDatePickerProps, withinLimits } from './datePicker';
import { PickerSheet } from './PickerSheet';

const { baseStyle, colors } = appTheme;

const dayText = (date: Date) => ({ DATE: dayjs(date).format('D MMM YYYY') });

const limitsText = ({ minimumDate, maximumDate }: DateLimits) =>
  [
    minimumDate && getMessage('modalDatePicker.earliest', dayText(minimumDate)),
    maximumDate && getMessage('modalDatePicker.latest', dayText(maximumDate)),
  ]
    .filter(Boolean)
    .join('\n');

const DateSheet = ({ date, minimumDate, maximumDate, onConfirm, onCancel }: ModalDatePickerProps) => {
  const limits = { minimumDate, maximumDate };
  const [chosen, setChosen] = useState(() => withinLimits(date ?? new Date(), limits));
  const [isValid, setIsValid] = useState(true);

  return (
    <PickerSheet
      confirmButtonTitle={getMessage('modalDatePicker.confirm')}
      cancelButtonTitle={getMessage('modalDatePicker.cancel')}
      canConfirm={isValid}
      onConfirm={() => onConfirm(withinLimits(chosen, limits))}
      onCancel={onCancel}
    >
      <View style={styles.control}>
        <DateControl
          {...limits}
          date={chosen}
          accessibilityLabel={getMessage('modalDatePicker.label')}
          onChange={(next) => {
            setIsValid(next !== undefined);
            if (next) setChosen(next);
          }}
        />
        {!isValid && <Text style={styles.limits}>{limitsText(limits)}</Text>}
      </View>
    </PickerSheet>
  );
};

/** Asks for a day. The caller hides it again after either answer. */
export const ModalDatePicker = (props: ModalDatePickerProps) =>
  props.isVisible ? <DateSheet {...props} /> : null;

const styles = StyleSheet.create({
  control: { minHeight: size(44), alignItems: 'center', justifyContent: 'center', gap: size(2) },
  limits: { ...baseStyle.formal, color: colors.brandRed, textAlign: 'center' },
});

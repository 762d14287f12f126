import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { dateFormats } from '@/config/dateFormats';
import { EnhancedField } from '@/forms/fields/EnhancedField';
import { FormDatePicker } from '@/forms/fields/FormDatePicker';
import { fieldBox } from '@/forms/fields/fieldBox';
import { MeasureBox } from '@/forms/measures/MeasureBox';
import { localDay } from '@/forms/rules/dates';
import { useMending } from '@/forms/state/useMending';
import { useMinute } from '@/platform/clock';
import { pauseSession, resumeSession } from '@/platform/sessionRecording';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { FieldError } from './EntryField';
import { QuestionGroup } from './QuestionGroup';

type DateFieldGroupProps = { name: string; label: string; date?: Date };

/** A day up to today, stored as its midnight in UTC. */
export const DateFieldGroup = ({ name, label, date }: DateFieldGroupProps) => {
  const now = useMinute();
  const mend = useMending();
  const [isDatePickerVisible, setIsDatePickerVisible] = useState(false);
  const [selectedDate, setSelectedDate] = useState<Date>();
  useEffect(() => {
    if (!isDatePickerVisible) return;
    pauseSession();
    return resumeSession;
  }, [isDatePickerVisible]);

  const day = selectedDate && localDay(selectedDate);
  const shown = day?.format(dateFormats.DDMMYYYY);
  return (
    <QuestionGroup validationFields={[name]}>
      <MeasureBox
        testID={testIds.DATE_PICKER}
        accessibilityLabel={shown ? `${label}, ${shown}` : label}
        onPress={() => setIsDatePickerVisible(true)}
        style={{ width: '100%' }}
      >
        <Text style={shown ? fieldBox.value : appTheme.baseStyle.formalOriginalMidTone}>
          {shown ?? label}
        </Text>
      </MeasureBox>
      <EnhancedField
        name={name}
        component={FormDatePicker}
        isDateOnly
        isVisible={isDatePickerVisible}
        date={date}
        opensOn={day?.toDate()}
        maximumDate={new Date(now)}
        onChange={(chosen) => {
          mend(name);
          setSelectedDate(chosen);
          setIsDatePickerVisible(false);
        }}
        onCancel={() => setIsDatePickerVisible(false)}
      />
      <FieldError field={name} />
    </QuestionGroup>
  );
};

import DateTimePicker from '@react-native-community/datetimepicker';

export type DateLimits = { minimumDate?: Date; maximumDate?: Date };

export type DateControlProps = DateLimits & {
  date: Date;
  /** Undefined while what has been typed is no day within the limits. */
  onChange: (date: Date | undefined) => void;
  accessibilityLabel: string;
};

/** The iPhone's wheels for day, month and year. Android has a dialog instead: `openDateDialog`. */
export const DateControl = ({ date, onChange, ...rest }: DateControlProps) => (
  <DateTimePicker
    {...rest}
    value={date}
    mode="date"
    display="spinner"
    themeVariant="light"
    onValueChange={(_event, chosen) => onChange(chosen)}
  />
);

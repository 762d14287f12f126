import { dayjs } from '../dates';
import type { DateControlProps } from './DateControl';

const dayOf = (date: Date | undefined) => date && dayjs(date).format('YYYY-MM-DD');

/** Like the phones' controls it keeps the time of day of the date that it starts with. */
export const DateControl = ({
  date,
  minimumDate,
  maximumDate,
  onChange,
  accessibilityLabel,
}: DateControlProps) => (
  <input
    type="date"
    required
    defaultValue={dayOf(date)}
    min={dayOf(minimumDate) ?? '1900-01-01'}
    max={dayOf(maximumDate) ?? '9999-12-31'}
    aria-label={accessibilityLabel}
    onChange={({ currentTarget: { validity, value } }) =>
      onChange(validity.valid ? new Date(`${value}T${dayjs(date).format('HH:mm:ss.SSS')}`) : undefined)
    }
    style={{
      padding: '12px 16px',
      border: '1px solid #bdbdbd',
      borderRadius: 8,
      font: '22px Roboto-Regular, system-ui, sans-serif',
      color: '#333',
    }}
  />
);

import { type StyleProp, Text, type TextStyle } from 'react-native';
import { getMessage, type MessageKey } from '@/messages/catalogue';
import { useMinute } from '@/platform/clock';
import { dayjs, instantOf } from '@/platform/dates';

type DateTimeProps = {
  value: string | Date;
  /** "3 days ago", in place of the format. */
  fromNow?: boolean;
  format?: string;
  /** A message that takes the date as its parameter `messageVar`. */
  messageId?: MessageKey;
  messageVar?: string;
  style?: StyleProp<TextStyle>;
};

/** A phone's clock that is a little slow must not put what was just written into the future. */
const CLOCK_TOLERANCE_MINUTES = 5;

export const DateTime = ({
  value,
  fromNow,
  format = 'LLLL',
  messageId,
  messageVar = 'DATE',
  style,
}: DateTimeProps) => {
  const date = dayjs(typeof value === 'string' ? instantOf(value) : value);
  const now = dayjs(useMinute());
  const isJustAhead = date.isAfter(now) && date.diff(now, 'minute') < CLOCK_TOLERANCE_MINUTES;
  const text = fromNow ? (isJustAhead ? now : date).from(now) : date.format(format);
  return <Text style={style}>{messageId ? getMessage(messageId, { [messageVar]: text }) : text}</Text>;
};

import { StyleSheet, Text, View } from 'react-native';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

type Option = Record<'day' | 'hours' | 'accessibilityLabel', PlainMessageKey>;

const open = (
  day: 'monToFriday' | 'monToThurs' | 'friday' | 'saturday' | 'saturdayAndSunday' | 'bankHolidays',
  until: 'One' | 'Two' | 'Five' | 'Six' | 'Nine',
): Option => ({
  day: `contactUsForm.${day}`,
  hours: `contactUsForm.nineTo${until}`,
  accessibilityLabel: `contactUsForm.a11y.nineTo${until}`,
});

const bankHolidays = open('bankHolidays', 'Five');
const restOfWeek = [open('friday', 'Five'), open('saturday', 'One'), bankHolidays];

export const officeHours = [open('monToFriday', 'Six'), open('saturdayAndSunday', 'Two'), bankHolidays];
export const supportLineHours = [open('monToThurs', 'Six'), ...restOfWeek];
export const chatHours = [open('monToThurs', 'Nine'), ...restOfWeek];

export const OpeningHours = ({ options }: { options: Option[] }) => (
  <View>
    {options.map(({ day, hours, accessibilityLabel }) => (
      <View key={day} style={styles.row}>
        <Text style={[styles.text, styles.day]}>{getMessage(day)}</Text>
        <Text accessibilityLabel={getMessage(accessibilityLabel)} style={styles.text}>
          {getMessage(hours)}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: size(4) },
  day: { flex: 1 },
  text: appTheme.baseStyle.formalOriginal,
});

import { StyleSheet, Text } from 'react-native';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { debugLog } from '@/platform/reporting/debugLog';
import { messageOf } from '@/platform/reporting/messageOf';
import { canOpenLink, openWithPhone } from '@/platform/system/externalLinks';
import { usePressLimit } from '@/ui/buttons/usePressLimit';
import { appTheme } from '@/ui/theme/appTheme';

const log = debugLog('ContactInfo');

export const callNumber = (number: string): void => {
  const address = `tel:${number.replace(/\s/g, '')}`;
  canOpenLink(address)
    .then((canDial) => (canDial ? openWithPhone(address) : log(`Can't handle url ${address}`)))
    .catch((error) => console.error(messageOf(error)));
};

/** Within a paragraph; a tap dials it. */
export const PhoneNumber = ({ id }: { id: PlainMessageKey }) => {
  const number = getMessage(id);
  const dial = usePressLimit(() => callNumber(number));
  return (
    <Text accessibilityRole="button" onPress={dial} style={styles.number}>
      {number}
    </Text>
  );
};

const styles = StyleSheet.create({
  number: { ...appTheme.baseStyle.formal, color: appTheme.colors.brandRed },
});

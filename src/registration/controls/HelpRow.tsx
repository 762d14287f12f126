import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { Button } from '@/ui/buttons/Button';
import { LocaleText } from '@/ui/controls/LocaleText';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';
import { registrationStyles } from './registrationStyles';

const { baseStyle, colors } = appTheme;

type HelpRowProps = { title?: PlainMessageKey; text: PlainMessageKey };

/** A question about a question; a tap opens and closes its answer. */
export const HelpRow = ({ title = 'onlineRegistrationMedicalCheck.whyDoWeAsk', text }: HelpRowProps) => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Button
        isRepeatable
        accessibilityLabel={getMessage(title)}
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setIsOpen(!isOpen)}
        backgroundStyle={styles.row}
      >
        <Text style={styles.title}>{getMessage(title)}</Text>
        <Icon name={iconNames.INFORMATION} size={size(5)} color={colors.primaryLight} style={styles.badge} />
      </Button>
      {isOpen && <LocaleText id={text} style={registrationStyles.text} />}
    </>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size(2), minHeight: size(11) },
  title: { ...baseStyle.primaryOriginal, flexShrink: 1, marginVertical: size(2) },
  badge: { ...circle(size(5)), backgroundColor: colors.darkTone56 },
});

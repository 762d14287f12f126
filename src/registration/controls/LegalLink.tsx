import { Text } from 'react-native';
import { screenIds } from '@/config/screenIds';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { TextLink } from '@/ui/richText/TextLink';
import { registrationStyles as styles } from './registrationStyles';

const pages = { privacy: screenIds.PRIVACY_POLICY, terms: screenIds.TERMS_OF_USE };

type LegalLinkProps = {
  page: keyof typeof pages;
  text: PlainMessageKey;
  /** A button of its own, for screen readers that can't reach a link within a sentence. */
  standsAlone?: boolean;
};

export const LegalLink = ({ page, text, standsAlone }: LegalLinkProps) => {
  const { goToPage } = useLocaleAndNavigation();
  const open = () => goToPage(pages[page], { passProps: { reloadHomeContent: false } });
  return standsAlone ? (
    <TextButton
      accessibilityRole="link"
      text={getMessage(text)}
      textStyle={[styles.smallPrint, styles.link]}
      style={styles.button}
      onPress={open}
    />
  ) : (
    <TextLink onPress={open}>
      <Text style={styles.link}>{getMessage(text)}</Text>
    </TextLink>
  );
};

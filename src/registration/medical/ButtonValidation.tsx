import { StyleSheet, Text, View } from 'react-native';
import { CONFIG } from '@/config/buildConfig';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { openURL } from '@/navigation/links/openURL';
import { useAnnouncement } from '@/platform/accessibility/useAnnouncement';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { TextButton } from '@/ui/buttons/TextButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

type Advice = {
  heading?: PlainMessageKey;
  texts: PlainMessageKey[];
  button: PlainMessageKey;
  isSecondary?: boolean;
  address?: string;
};

const pregnancy = (who: 'isPregnant' | 'isGroupPregnant', ...more: PlainMessageKey[]): Advice => ({
  heading: `buttonValidation.${who}.congratulations`,
  texts: [`buttonValidation.${who}.textBlock1`, `buttonValidation.${who}.textBlock2`, ...more],
  button: `buttonValidation.${who}.mumsToBe`,
  address: CONFIG.mumsToBeUrl,
});

const breastfeeding = (who: 'isBreastfeeding' | 'isGroupBreastfeeding'): Advice => ({
  texts: ([1, 2, 3] as const).map((block) => `buttonValidation.${who}.textBlock${block}` as const),
  button: `buttonValidation.${who}.mums`,
  isSecondary: true,
  address: CONFIG.mumsToBeUrl,
});

const refusal = (why: 'hasLowBMI' | 'hasHealthyBMI' | 'hasEatingDisorder'): Advice => ({
  texts: [`buttonValidation.${why}.textBlock1`],
  button: 'buttonValidation.common.publicWebsiteButton',
  address: CONFIG.web?.public?.host,
});

const advice = {
  isPregnant: pregnancy('isPregnant', 'buttonValidation.isPregnant.textBlock3'),
  isBreastfeeding: breastfeeding('isBreastfeeding'),
  isGroupPregnant: pregnancy('isGroupPregnant'),
  isGroupBreastfeeding: breastfeeding('isGroupBreastfeeding'),
  hasLowBMI: refusal('hasLowBMI'),
  hasHealthyBMI: refusal('hasHealthyBMI'),
  hasEatingDisorder: refusal('hasEatingDisorder'),
};

type Reason = keyof typeof advice;

const AdviceBlock = ({ heading, texts, button, isSecondary, address }: Advice) => {
  useAnnouncement([...(heading ? [heading] : []), ...texts].map((id) => getMessage(id)).join(' '));
  return (
    <View ref={maskSensitiveView} collapsable={false} accessibilityLiveRegion="polite" style={styles.block}>
      {heading && <LocaleText id={heading} accessibilityRole="header" style={styles.heading} />}
      {texts.map((id) => (
        <LocaleText key={id} id={id} style={baseStyle.body} />
      ))}
      <TextButton
        type={isSecondary ? 'secondary' : 'primary'}
        accessibilityRole="link"
        // An element leaves no breadcrumb; these words would tell a crash report what was answered.
        text={<Text>{getMessage(button)}</Text>}
        onPress={() => openURL(address)}
        style={styles.button}
      />
    </View>
  );
};

/** Why an answer stops or qualifies the registration, with where to read more. */
export const ButtonValidation = (reasons: Partial<Record<Reason, boolean>>) =>
  (Object.keys(advice) as Reason[])
    .filter((reason) => reasons[reason])
    .map((reason) => <AdviceBlock key={reason} {...advice[reason]} />);

const styles = StyleSheet.create({
  block: { gap: size(2), marginTop: size(6) },
  heading: { ...baseStyle.smallTitles, color: colors.brandRed },
  button: { marginVertical: size(2) },
});

/*
 * Renders the video page with an added panel that tells the user their allowance of Zets. The
 * container reads the first name and the allowance from the store, the page passes them on, and
 * the panel goes into the video page as its child.
 */
import { StyleSheet, Text, View } from 'react-native';
import { userAccountSelector } from '@/auth/account/accountSelectors';
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import { getMessage } from '@/messages/catalogue';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { useAppSelector } from '@/store/hooks';
import { LocaleText } from '@/ui/controls/LocaleText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { SimplePageProps } from '../records';
import { VideoPage } from './VideoPage';

const { baseStyle, colors, metrics } = appTheme;

type Allowance = { firstName?: string; allowedZets?: number };

/**
 * Draws nothing unless both values are there; an allowance of 0 counts as absent. The ternary
 * matters, since && would hand a 0 or an empty string on as the result. The ref gives the text
 * with the name to maskSensitiveView.
 */
const VittaraZets = ({ firstName, allowedZets }: Allowance) =>
  firstName && allowedZets ? (
    <View style={styles.panel}>
      <Text ref={maskSensitiveView} style={styles.line}>
        <Text style={styles.name}>
          {getMessage('stepsToSuccess.vittaraKivos.name', { FIRSTNAME: firstName })}
        </Text>
        {getMessage('stepsToSuccess.vittaraKivos.title')}
      </Text>
      <LocaleText
        id="stepsToSuccess.vittaraKivos.kivosCount"
        params={{ COUNT: allowedZets }}
        maxFontSizeMultiplier={1.2}
        style={styles.count}
      />
    </View>
  ) : null;

/**
 * The rest props gather the name and allowance, so the video page gets just the two props it's
 * given here.
 */
export const ZetsPage = ({ pageData, next, ...allowance }: SimplePageProps & Allowance) => (
  <VideoPage pageData={pageData} next={next}>
    <VittaraZets {...allowance} />
  </VideoPage>
);

/**
 * Two separate selectors returning single values re-render the page when one of those values
 * changes, not on other changes to the account or profile.
 */
export const ZetsPageContainer = ({ pageData, next }: SimplePageProps) => {
  const firstName = useAppSelector((state) => userAccountSelector(state)?.firstName);
  const allowedZets = useAppSelector((state) => userProfileSelector(state)?.featureAccess?.zetsAllowance);
  return <ZetsPage pageData={pageData} next={next} firstName={firstName} allowedZets={allowedZets} />;
};

const emphasis = { ...baseStyle.primaryHeaderTiemposSemiBold, color: colors.brandRed };

const styles = StyleSheet.create({
  panel: { paddingHorizontal: size(8), paddingTop: size(2) },
  line: { ...baseStyle.primaryHeaderTiempos, fontSize: size(4), textAlign: 'center' },
  name: { ...emphasis, fontSize: size(5) },
  count: {
    ...emphasis,
    fontSize: size(metrics.isCompactDevice ? 10 : 12),
    lineHeight: size(15),
    textAlign: 'center',
  },
});

import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { BUILD_VERSION } from '@/config/buildConfig';
import { screenIds } from '@/config/screenIds';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { navigateToWebPage } from '@/navigation/links/navigateToWebPage';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { AccountPage } from '../AccountPage';
import { askPasswordFirst } from '../askPasswordFirst';
import { Heading, Paragraph, SubHeading } from '../pageTexts';
import { Separator } from '../Separator';
import { PrivacySection } from './PrivacySection';
import { PushSwitches } from './PushSwitches';

const { baseStyle, colors } = appTheme;

const Section = ({ title, children }: { title: PlainMessageKey; children: ReactNode }) => (
  <>
    <Heading id={title} />
    {children}
    <Separator />
  </>
);

const RestartJourney = ({ onRestart }: { onRestart: () => void }) => {
  const restart = getMessage('settings.restartJourney.restart');
  return (
    <Section title="settings.restartJourney.title">
      <Paragraph id="settings.restartJourney.description" />
      <TextButton
        text={restart}
        testID={testIds.RESTART_JOURNEY_BUTTON}
        onPress={() => askPasswordFirst(restart, onRestart)}
      />
    </Section>
  );
};

const TransferMembership = ({ isOnlineMember }: { isOnlineMember: boolean }) => {
  const to = isOnlineMember ? 'group' : 'online';
  return (
    <Section title={`settings.${to}Transfer.title`}>
      <Paragraph id={`settings.${to}Transfer.descGroup1`} />
      {isOnlineMember && (
        <>
          <SubHeading id="settings.groupTransfer.transferGroupTitle2" />
          <Paragraph id="settings.groupTransfer.note" />
        </>
      )}
      <TextButton
        text={getMessage('settings.groupTransfer.startMyTransfer')}
        onPress={() => navigateToWebPage(`/transfer-to-${to}`, 'account')}
      />
    </Section>
  );
};

const InitiateDelete = () => {
  const { goToPage } = useLocaleAndNavigation();
  return (
    <TextButton
      type="ghost"
      text={getMessage('deleteAccount.pleaseDelete.buttonText')}
      textStyle={baseStyle.errorLabel}
      testID={testIds.START_DELETE_ACCOUNT}
      onPress={() => goToPage(screenIds.DELETE_ACCOUNT_REASON)}
    />
  );
};

type SettingsProps = {
  userId: string;
  isOnlineMember: boolean;
  hasStartWeight: boolean;
  /** Came through an outside scheme, whose journey can't be restarted. */
  referredMember: boolean;
  transferEnabled: boolean;
  onRestart: () => void;
};

export const Settings = ({
  userId,
  isOnlineMember,
  hasStartWeight,
  referredMember,
  transferEnabled,
  onRestart,
}: SettingsProps) => {
  return (
    <AccountPage title={getMessage('appNavigationLinks.settings')} testID={testIds.SETTINGS_SCROLL_VIEW}>
      <Section title="settings.push.title">
        <PushSwitches isOnlineMember={isOnlineMember} />
      </Section>
      {hasStartWeight && (
        <Section title="settings.myProfile.title">
          <PrivacySection userId={userId} isOnlineMember={isOnlineMember} />
        </Section>
      )}
      {!referredMember && <RestartJourney onRestart={onRestart} />}
      {transferEnabled && <TransferMembership isOnlineMember={isOnlineMember} />}
      <InitiateDelete />
      <Text style={styles.version}>{getMessage('settings.version', { version: BUILD_VERSION })}</Text>
    </AccountPage>
  );
};

const styles = StyleSheet.create({
  version: { ...baseStyle.formalLight, color: colors.darkTone56, textAlign: 'center' },
});

import type { ReactNode } from 'react';
import { webRoutes } from '@/config/webRoutes';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { navigateToWebPage } from '@/navigation/links/navigateToWebPage';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { testIds } from '@/ui/testIds';
import { AccountPage } from '../AccountPage';
import { Emphasis, Heading, Paragraph, SubHeading } from '../pageTexts';
import { Consequences } from './Consequences';
import { type DeleteAccountRouteId, deleteAccountRoutes, DeleteAccountRouteIds as ids } from './reasons';

const WayOn = ({ text, onPress }: { text: PlainMessageKey; onPress: () => void }) => (
  <TextButton type="primary" text={getMessage(text)} testID={testIds.DELETE_ACCOUNT} onPress={onPress} />
);

type DeleteAccountRoutesProps = {
  routeId: DeleteAccountRouteId;
  onRestart: () => void;
  onDelete: () => void;
  /** The last question. */
  children: ReactNode;
};

/** The advice for one reason. */
export const DeleteAccountRoutes = ({ routeId, onRestart, onDelete, children }: DeleteAccountRoutesProps) => {
  const { goBack } = useLocaleAndNavigation();
  const { advice, getInTouch } = deleteAccountRoutes[routeId];
  return (
    <>
      <AccountPage
        type="tabPage"
        title={getMessage('deleteAccount.title')}
        testID={testIds.DELETE_ACCOUNT_SCROLL_VIEW}
      >
        <Heading id="deleteAccount.routes.header" />
        <Paragraph id={advice} />
        {routeId === ids.DELETE_ACCOUNT && (
          <>
            <SubHeading id="deleteAccount.subTitle" />
            <Consequences />
            <Paragraph>
              <Emphasis id="deleteAccount.routes.continue" />
            </Paragraph>
            <TextButton
              type="secondary"
              text={getMessage('deleteAccount.routes.changedMind')}
              onPress={() => goBack()}
            />
            <WayOn text="deleteAccount.confirmDeleteModal.button1Text" onPress={onDelete} />
          </>
        )}
        {routeId === ids.FORGOT_PASSWORD && (
          <WayOn
            text="deleteAccount.routes.logInCTA"
            onPress={() => navigateToWebPage(webRoutes.FORGOT_PASSWORD, 'account')}
          />
        )}
        {routeId === ids.RESTART_JOURNEY && (
          <WayOn text="deleteAccount.routes.RestartCTA" onPress={onRestart} />
        )}
        {getInTouch && (
          <Paragraph id={getInTouch}>
            <Emphasis id="contactUsForm.onlineSupportNumber" />.
          </Paragraph>
        )}
      </AccountPage>
      {children}
    </>
  );
};

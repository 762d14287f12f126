import { useLogOut } from '@/auth/session/useLogOut';
import { getMessage } from '@/messages/catalogue';
import { useOnLeave } from '@/navigation/leaving';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { testIds } from '@/ui/testIds';
import { AccountPage } from '../AccountPage';
import { Emphasis, Heading, Paragraph } from '../pageTexts';

const stay = () => {};

/** The member is still signed in here. */
export const ConfirmDeleteAccount = () => {
  const logOut = useLogOut();
  // The page behind offers a change of mind, for which it is too late.
  useOnLeave(stay);
  return (
    <AccountPage type="tabPage" leftButtonType="none" title={getMessage('deleteAccount.title')}>
      <Heading id="deleteAccount.routes.header" />
      <Paragraph>
        <Emphasis id="deleteAccount.confirmTitle" />
      </Paragraph>
      <Paragraph id="deleteAccount.confirmDescription1" />
      <Paragraph id="deleteAccount.confirmDescription2" />
      <ActionButton
        type="primary"
        text={getMessage('more.logout')}
        testID={testIds.LOGOUT_BUTTON}
        isRunning={logOut.isPending}
        onPress={logOut.run}
      />
    </AccountPage>
  );
};

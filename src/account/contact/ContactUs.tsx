import type { AccountType } from '@/auth/account/accountState';
import { getMessage } from '@/messages/catalogue';
import type { Prechat } from '@/platform/liveChat';
import { testIds } from '@/ui/testIds';
import { AccountPage } from '../AccountPage';
import type { EmailUsPanelProps } from './EmailUsPanel';
import { LoggedGroup, LoggedOnline, LoggedOut } from './panels';

export type ContactUsProps = EmailUsPanelProps & {
  isModal: boolean;
  memberKind: AccountType;
  liveChatContactInfo: Prechat;
};

export const ContactUs = ({ isModal, memberKind, ...body }: ContactUsProps) => {
  const Member = memberKind === 'online' ? LoggedOnline : LoggedGroup;
  return (
    <AccountPage
      title={getMessage('appNavigationLinks.contact')}
      type={isModal ? 'modal' : 'subPage'}
      leftButtonType={isModal ? 'cross' : 'back'}
      testID={testIds.CONTACT_US_SCROLL_VIEW}
    >
      {body.isLoggedIn ? <Member {...body} /> : <LoggedOut {...body} />}
    </AccountPage>
  );
};

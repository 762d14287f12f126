import { type ReactNode, useState } from 'react';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { PageHeaderButtonType } from '@/ui/header/pageHeaderTypes';
import { Loaded } from '@/ui/loading/Loaded';
import { ProfileList } from '../activity/ProfileList';
import { BackHeader } from '../BackHeader';
import { PageWithMenu } from '../PageWithMenu';
import { InactiveMember } from './InactiveMember';
import { ProfileEditMenu } from './ProfileEditMenu';
import type { ShownProfile } from './useProfile';

type Props = ShownProfile & {
  /** Called once the member has gone back. */
  backHandler?: () => void;
  /** What can be done about another member. */
  renderOptions: (isVisible: boolean, dismissView: () => void) => ReactNode;
};

export const UserProfile = ({ view, load, activity, backHandler, renderOptions }: Props) => {
  const { getMessage, goBack } = useLocaleAndNavigation();
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const closeMenu = () => setIsMenuOpen(false);
  const { isOwnUserProfile, userProfile } = view;

  if (load.data === 'gone' || userProfile?.isBlocked) {
    return <InactiveMember title={getMessage('appNavigationLinks.publicProfile')} />;
  }

  // The own profile is held since signing in, and is worth showing when it couldn't be read anew.
  const isShown =
    load.status === 'loaded' || (load.status !== 'loading' && isOwnUserProfile && !!userProfile);
  const menuButton = isOwnUserProfile ? PageHeaderButtonType.EDIT_USER_PROFILE : PageHeaderButtonType.OPTIONS;
  const leave = () => {
    goBack();
    backHandler?.();
  };

  const menu = isOwnUserProfile ? (
    <ProfileEditMenu view={view} showing={isMenuOpen} closeMenu={closeMenu} />
  ) : (
    renderOptions(isMenuOpen, closeMenu)
  );

  return (
    <PageWithMenu isMenuOpen={isMenuOpen} menu={menu}>
      <BackHeader
        text={getMessage(`appNavigationLinks.${isOwnUserProfile ? 'profile' : 'publicProfile'}`)}
        onLeftButtonPress={backHandler && leave}
        rightButtonType={isShown ? menuButton : PageHeaderButtonType.NONE}
        onRightButtonPress={() => setIsMenuOpen(!isMenuOpen)}
      />
      {isShown ? <ProfileList view={view} activity={activity} /> : <Loaded load={load} />}
    </PageWithMenu>
  );
};

import { useState } from 'react';
import { logoutUser } from '@/auth/session/sessionActions';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useAppDispatch } from '@/store/hooks';
import { TextButton } from '@/ui/buttons/TextButton';
import { testIds } from '@/ui/testIds';

/** Signs the member out and starts over; the clean-up itself never fails. */
export const LogOutButton = () => {
  const dispatch = useAppDispatch();
  const { getMessage, goToSingleScreen } = useLocaleAndNavigation();
  const [isLeaving, setIsLeaving] = useState(false);
  const logOut = async () => {
    setIsLeaving(true);
    await dispatch(logoutUser());
    await goToSingleScreen(screenIds.SPLASHSCREEN);
  };
  return (
    <TextButton
      type="secondary"
      text={getMessage('more.logout')}
      disabled={isLeaving}
      testID={testIds.LOGOUT_BUTTON}
      onPress={logOut}
    />
  );
};

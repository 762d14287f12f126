import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { logoutUser } from '../auth/sessionActions';
import { screenIds } from '../config/screenIds';
import { useLocaleAndNavigation } from '../platform/navigation/localeAndNavigation';
import type { AppDispatch } from '../store/types';
import { TextButton } from '../ui/controls/TextButton';
import { testIds } from '../ui/inputs/testIds';

/** Signs the member out and starts over; the clean-up itself never fails. */
export const LogOutButton = () => {
  const dispatch = useDispatch<AppDispatch>();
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

import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useAppDispatch } from '@/store/hooks';
import { useWrite } from '@/ui/loading/useWrite';
import { logoutUser } from './sessionActions';

/** Signing out takes the screen away, so the move belongs to the write. */
export const useLogOut = () => {
  const dispatch = useAppDispatch();
  const { goToSingleScreen } = useLocaleAndNavigation();
  return useWrite(async () => {
    await dispatch(logoutUser());
    await goToSingleScreen(screenIds.SPLASHSCREEN);
  });
};

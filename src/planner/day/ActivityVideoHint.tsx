import { lazy, Suspense, useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { userEventTypes } from '@/auth/account/memberTables';
import { getUserEvents, submitEvent } from '@/auth/profile/profileActions';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { debugLog } from '@/platform/reporting/debugLog';
import { useAppDispatch } from '@/store/hooks';
import { AlertDialog } from '@/ui/dialogs/AlertDialog';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const ActivityVideoPopup = lazy(() => import('@/illustrations/plan-introduction/ActivityVideoPopup'));

const log = debugLog('DailyOverview');
const { CLOSED_VIDEO_POPUP } = userEventTypes;

/** Tells once in a membership where the activity videos are. */
export const ActivityVideoHint = () => {
  const { getMessage } = useLocaleAndNavigation();
  const dispatch = useAppDispatch();
  const [isShown, setIsShown] = useState(false);

  useEffect(() => {
    dispatch(getUserEvents(CLOSED_VIDEO_POPUP)).then(
      ({ data }) => setIsShown(data.length === 0),
      (error) => log('Error with checkForVideoPopupShown', error),
    );
  }, [dispatch]);

  const close = () => {
    setIsShown(false);
    void dispatch(submitEvent(CLOSED_VIDEO_POPUP));
  };
  return (
    <AlertDialog
      visible={isShown}
      icon={
        <Suspense>
          <ActivityVideoPopup />
        </Suspense>
      }
      iconStyle={styles.icon}
      description={
        <>
          {getMessage('dailyOverview.activityVideoPopup')}
          <Text style={styles.strong}>{getMessage('dailyOverview.activityAddToPlanner')}</Text>
        </>
      }
      descriptionStyle={styles.text}
      okButtonText={getMessage('dailyOverview.continue')}
      onOkPress={close}
    />
  );
};

const styles = StyleSheet.create({
  icon: { alignItems: 'center', marginVertical: size(8) },
  text: { textAlign: 'left' },
  strong: { fontFamily: appTheme.fonts.SANS_SERIF_MEDIUM },
});

import { lazy, Suspense, useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { userEventTypes } from '@/auth/account/memberTables';
import { getUserEvents, submitEvent } from '@/auth/profile/profileActions';
import { useIsInView } from '@/navigation/appearance';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { debugLog } from '@/platform/reporting/debugLog';
import { untilFetched } from '@/platform/system/untilFetched';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { AlertDialog } from '@/ui/dialogs/AlertDialog';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { awardToGiftSelector } from '../awards/AwardCelebration';

const ActivityVideoPopup = lazy(() =>
  untilFetched(() => import('@/illustrations/plan-introduction/ActivityVideoPopup')),
);

const log = debugLog('DailyOverview');
const { CLOSED_VIDEO_POPUP } = userEventTypes;

type ActivityVideoHintProps = {
  /** Nothing else lies over the day. */
  isFree: boolean;
  onModalShow: () => void;
  onModalHide: () => void;
};

/** Tells once in a membership where the activity videos are. */
export const ActivityVideoHint = ({ isFree, onModalShow, onModalHide }: ActivityVideoHintProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const dispatch = useAppDispatch();
  const [step, setStep] = useState<'due' | 'shown'>();

  useEffect(() => {
    dispatch(getUserEvents(CLOSED_VIDEO_POPUP)).then(
      ({ data }) => data.length === 0 && setStep('due'),
      (error) => log('Error with checkForVideoPopupShown', error),
    );
  }, [dispatch]);

  // An iPhone shows one modal at a time, and an award goes first.
  const isAwardDue = useAppSelector(awardToGiftSelector) !== undefined;
  const canShow = useIsInView() && isFree && !isAwardDue && step === 'due';
  useEffect(() => {
    if (!canShow) return;
    setStep('shown');
    onModalShow();
  }, [canShow, onModalShow]);

  const close = () => {
    setStep(undefined);
    onModalHide();
    void dispatch(submitEvent(CLOSED_VIDEO_POPUP));
  };
  return (
    <AlertDialog
      visible={step === 'shown'}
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

/*
 * Decides whether the wearables announcement is shown and follows it with an alert. On mount it
 * asks for the remembered dismissal, and once that has settled the banner shows if the store holds
 * neither a dismissal nor a connected device. The banner's onPress opens the alert.
 */
import { useEffect, useState } from 'react';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { reportAs } from '@/platform/reporting/reportAs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { AlertDialog } from '@/ui/dialogs/AlertDialog';
import { WearablesAnnouncementContainer } from '@/wearables/day/WearablesAnnouncement';
import { getWearableAnnouncementSeen } from '@/wearables/wearableActions';

/** Invites a member without a tracker to connect one; once dismissed, says where to do so later. */
export const WearablesNotice = () => {
  const dispatch = useAppDispatch();
  const { getMessage } = useLocaleAndNavigation();
  const isDue = useAppSelector(
    ({ wearables }) => !wearables.dismissedAnnouncement && !wearables.connectedDevice,
  );
  // Until then a banner that was dismissed long ago would flash up.
  const [isDismissalRead, setIsDismissalRead] = useState(false);
  // Separate from isDue, so the alert can stay open after the banner has gone.
  const [isAlertVisible, setIsAlertVisible] = useState(false);

  // The finally also runs after a failed read, so the banner isn't held back for good. It passes
  // the error on, which is why the catch comes after it.
  useEffect(() => {
    dispatch(getWearableAnnouncementSeen())
      .finally(() => setIsDismissalRead(true))
      .catch(reportAs('Error reading the wearables announcement'));
  }, [dispatch]);

  return (
    <>
      {isDue && isDismissalRead && <WearablesAnnouncementContainer onPress={() => setIsAlertVisible(true)} />}
      <AlertDialog
        visible={isAlertVisible}
        title={getMessage('wearablesAnnouncement.alert.header')}
        description={getMessage('wearablesAnnouncement.alert.description')}
        okButtonText={getMessage('wearablesAnnouncement.alert.button')}
        onOkPress={() => setIsAlertVisible(false)}
      />
    </>
  );
};

import { useEffect, useEffectEvent } from 'react';
import { getMessage } from '@/messages/catalogue';
import { systemAlert } from '@/platform/system/systemAlert';

/** Tells of content that couldn't be loaded; the alert's one button leaves the screen. */
export const useNotAvailableAlert = (hasFailed: boolean, leave: () => void): void => {
  const tell = useEffectEvent(() =>
    systemAlert({
      title: '',
      message: getMessage('content.notavailable'),
      buttons: [{ text: getMessage('content.ok'), onPress: () => leave() }],
    }),
  );
  useEffect(() => {
    if (hasFailed) tell();
  }, [hasFailed]);
};

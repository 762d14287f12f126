import { useEffect, useState } from 'react';
import { useIsInView } from '@/navigation/appearance';
import { navigation } from '@/navigation/layer';
import { useOnLeave } from '@/navigation/leaving';
import { dismissModal, pop } from '@/navigation/moves';
import { lockToLandscape, lockToPortrait } from '@/platform/display/orientation';
import { reportAs } from '@/platform/reporting/reportAs';
import { isAndroid } from '@/platform/system/platformFlags';

/** The screen below must not be seen on its side. */
const TURN_BACK_MS = isAndroid ? 100 : 150;

/** Keeps the screen on its side while it is in view, and gives the way to close it. Android's is a modal that turns itself. */
export const useLandscape = (componentId: string): (() => void) => {
  const [isClosing, setIsClosing] = useState(false);
  const isTurned = useIsInView() && !isClosing;

  useEffect(() => {
    if (isAndroid || !isTurned) return;
    lockToLandscape();
    return lockToPortrait;
  }, [isTurned]);

  useEffect(() => {
    if (!isClosing) return;
    if (isAndroid) {
      navigation
        .mergeOptions(componentId, { layout: { orientation: 'portrait' } })
        .catch(reportAs('Error turning the screen'));
    }
    const timer = setTimeout(isAndroid ? dismissModal : pop, TURN_BACK_MS, componentId);
    return () => clearTimeout(timer);
  }, [isClosing, componentId]);

  const close = () => setIsClosing(true);
  useOnLeave(close);
  return close;
};

import { useEffect } from 'react';
import { useIsInView } from '@/navigation/appearance';
import { useAppDispatch } from '@/store/hooks';
import { setTrackingPageData } from './tracking';

/** Page data goes to the screen in view, so it waits until that is the caller's. */
export const useTrackingPageData = (pageData: Record<string, string> | undefined): void => {
  const dispatch = useAppDispatch();
  const told = useIsInView() && JSON.stringify(pageData);
  useEffect(() => {
    if (told) dispatch(setTrackingPageData(JSON.parse(told)));
  }, [dispatch, told]);
};

import { useEffect } from 'react';
import { setTrackingPageData } from '@/analytics/tracking';
import { useIsInView } from '@/navigation/appearance';
import { useAppDispatch } from '@/store/hooks';

/** Page data goes to the screen in view, so it waits until that is this one. Without a category nothing is told. */
export const usePageData = (category: string | undefined, nameFeatures?: string): void => {
  const dispatch = useAppDispatch();
  const isInView = useIsInView();
  useEffect(() => {
    if (!isInView || !category) return;
    dispatch(
      setTrackingPageData({ category, ...(nameFeatures && { nameFeatures }), contentGroupName: category }),
    );
  }, [dispatch, isInView, category, nameFeatures]);
};

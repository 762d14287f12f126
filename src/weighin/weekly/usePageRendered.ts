import { useEffect } from 'react';
import { pageRenderComplete } from '@/analytics/tracking';
import { useAppDispatch } from '@/store/hooks';

/** A step is a page to analytics, though it is no screen. */
export const usePageRendered = (): void => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(pageRenderComplete());
  }, [dispatch]);
};

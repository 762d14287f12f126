import { useTrackingPageData } from '@/analytics/useTrackingPageData';

/** Without a category nothing is told. */
export const usePageData = (category: string | undefined, nameFeatures?: string): void =>
  useTrackingPageData(
    category ? { category, ...(nameFeatures && { nameFeatures }), contentGroupName: category } : undefined,
  );

import { lazy, Suspense } from 'react';
import type { TabPagesProps } from './MeasuredPager';

// Imported outright by two screens, the pager would be part of the first load.
const Pager = lazy(async () => ({ default: (await import('./MeasuredPager')).MeasuredPager }));

export const TabPages = (props: TabPagesProps) => (
  <Suspense>
    <Pager {...props} />
  </Suspense>
);

import { lazy } from 'react';
import { untilFetched } from '@/platform/system/untilFetched';

/** What moves the rings outweighs the rest of the planner: the day and its figures don't wait for it. */
export const Ring = lazy(async () => ({ default: (await untilFetched(() => import('./Ring'))).Ring }));

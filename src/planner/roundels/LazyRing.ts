import { lazy } from 'react';

/** What moves the rings outweighs the rest of the planner: the day and its figures don't wait for it. */
export const Ring = lazy(() => import('./Ring').then((file) => ({ default: file.Ring })));

import { createAction } from '@/store/actions';
import { LOCATION_CHANGE } from '@/store/slices/routeHistory';

/** "hv.weigh_in" goes by the path "/weigh_in". */
export const transformPathToRoute = (screenId = ''): string =>
  `/${screenId.slice(screenId.indexOf('.') + 1)}`;

/** Tells page tracking which screen has come into view. */
export const changeLocation = ({ componentId }: { componentId: string }) => {
  const [screenId = ''] = componentId.split('&');
  const pathname = screenId.startsWith('hv.') ? transformPathToRoute(screenId) : screenId;
  return createAction(LOCATION_CHANGE, { pathname, search: '', pageTitle: '', pageGroup: '' });
};

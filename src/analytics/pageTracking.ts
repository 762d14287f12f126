import { screenIds } from '@/config/screenIds';
import { createAction } from '@/store/actions';
import { LOCATION_CHANGE } from '@/store/slices/routeHistory';
import type { AppThunk } from '@/store/types';
import { ScreenTrackingTable } from './screenTrackingTable';

type Id = string | number;

/** The properties of a screen that tell what it shows. */
type LocatedScreen = {
  componentId: string;
  article?: { id?: Id; link?: string | null } | null;
  editPostId?: Id;
  discussionId?: Id;
  isEdit?: boolean;
  data?: { id?: Id } | null;
  userId?: Id;
};

/** "hv.weigh_in" goes by the path "/weigh_in". */
export const transformPathToRoute = (screenId = ''): string =>
  `/${screenId.slice(screenId.indexOf('.') + 1)}`;

/** A path below a screen's own; what the screen wasn't given is left out. */
const below = (screenId: string, ...steps: (Id | undefined)[]) =>
  [transformPathToRoute(screenId), ...steps.filter((step) => step !== undefined && step !== null)].join('/');

const composerPath = ({ editPostId }: LocatedScreen) =>
  editPostId
    ? below(screenIds.COMMUNITY, editPostId, 'edit_post')
    : below(screenIds.COMMUNITY, 'create_post');

const pathOf = (screenId: string, screen: LocatedScreen): string => {
  const { article, discussionId, isEdit, data, userId } = screen;
  switch (screenId) {
    case screenIds.COMMUNITY_DETAIL:
      return below(screenIds.COMMUNITY, article?.id);
    case screenIds.RECIPES_DETAIL:
      return article?.link || below(screenIds.RECIPES, article?.id);
    case screenIds.CREATE_POST:
      return composerPath(screen);
    case screenIds.CREATE_COMMENT:
      return below(screenIds.COMMUNITY, discussionId, isEdit ? 'edit_comment' : 'create_comment');
    case screenIds.TAG_SELECTOR:
      return composerPath(screen) + transformPathToRoute(screenId);
    case screenIds.COMMUNITY_INTERACTION:
      return below(screenIds.COMMUNITY, discussionId || data?.id) + transformPathToRoute(screenId);
    case screenIds.USER_PROFILE:
      return below(screenId, userId);
    case screenIds.WEIGH_IN_ADD_GOALS:
      return below(screenIds.WEIGH_IN, 'add_goals');
    case screenIds.HOME_ADD_GOALS:
      return below(screenIds.HOME, 'add_goals');
    default:
      return screenId.startsWith('hv.') ? transformPathToRoute(screenId) : screenId.replace('-', '_');
  }
};

/** Tells page tracking which screen has come into view. */
export const changeLocation = (screen: LocatedScreen) => {
  const [screenId = ''] = screen.componentId.split('&');
  const { title, group } = ScreenTrackingTable[screenId] ?? {};
  const isEditing =
    (screenId === screenIds.CREATE_POST && screen.editPostId) ||
    (screenId === screenIds.CREATE_COMMENT && screen.isEdit);
  return createAction(LOCATION_CHANGE, {
    pathname: pathOf(screenId, screen),
    search: '',
    pageTitle: isEditing ? title?.replace('Create', 'Edit') : title,
    pageGroup: group,
  });
};

const bannerPaths = [screenIds.PLANNER_BANNER, screenIds.NO_NETWORK_BANNER].map(transformPathToRoute);

/** The screen under a banner never left view, so nothing else makes it the current page again. */
export const returnFromBanner = (): AppThunk => (dispatch, getState) => {
  const { routeHistory } = getState();
  const page = routeHistory.find(({ pathname }) => !bannerPaths.includes(pathname));
  if (page && page !== routeHistory[0]) dispatch(createAction(LOCATION_CHANGE, page));
};

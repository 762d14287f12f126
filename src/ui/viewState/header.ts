import { createAction, creatorOf } from '@/store/actions';
import { fieldHandlers, handleActionsAsync } from '@/store/handleActionsAsync';
import { LOCATION_CHANGE } from '@/store/slices/routeHistory';

export const CLOSE_ALL_HEADER_MENUS = 'headerActions/CLOSE_ALL_HEADER_MENUS';
export const HEADER_TOGGLE_FIXED = 'headerActions/TOGGLE_FIXED';
export const HEADING_MAIN_MENU_TOGGLE = 'headerActions/HEADING_MAIN_MENU_TOGGLE';
export const PROFILE_MENU_TOGGLE = 'headerActions/PROFILE_MENU_TOGGLE';
export const NOTIFICATION_MENU_TOGGLE = 'headerActions/NOTIFICATION_MENU_TOGGLE';
export const HIDE_NAVIGATION_LINKS = 'headerActions/HIDE_NAVIGATION_LINKS';

type Menu = 'showMenu' | 'showProfileMenu' | 'showNotificationDropdown';
type HeaderState = Record<Menu, boolean | null> & {
  height: number | null;
  isFixed: boolean | null;
  hideNavigationLinks: boolean;
};

declare module '@/store/actions' {
  interface Payloads {
    [CLOSE_ALL_HEADER_MENUS]: undefined;
    [HEADER_TOGGLE_FIXED]: Pick<HeaderState, 'isFixed' | 'height'>;
    [HEADING_MAIN_MENU_TOGGLE]: undefined;
    [PROFILE_MENU_TOGGLE]: undefined;
    [NOTIFICATION_MENU_TOGGLE]: undefined;
    [HIDE_NAVIGATION_LINKS]: boolean;
  }
}

declare module '@/store/view/view' {
  interface ViewComponents {
    header: HeaderState;
  }
}

export const headerToggleFixed = (isFixed: boolean, height: number) =>
  createAction(HEADER_TOGGLE_FIXED, { isFixed, height });
export const closeAllHeaderMenus = () => createAction(CLOSE_ALL_HEADER_MENUS);
export const headingMainMenuToggle = () => createAction(HEADING_MAIN_MENU_TOGGLE);
export const profileMenuToggle = () => createAction(PROFILE_MENU_TOGGLE);
export const notificationMenuToggle = () => createAction(NOTIFICATION_MENU_TOGGLE);
export const hideNavigationLinks = creatorOf(HIDE_NAVIGATION_LINKS);

const allClosed = { showMenu: false, showProfileMenu: false, showNotificationDropdown: false };
const closeMenus = (state: HeaderState): HeaderState => {
  const isClosed = (Object.keys(allClosed) as Menu[]).every((menu) => state[menu] === false);
  return isClosed ? state : { ...state, ...allClosed };
};
/** At most one menu is open. */
const toggle = (menu: Menu) => (state: HeaderState) => ({ ...state, ...allClosed, [menu]: !state[menu] });

export const headerReducer = handleActionsAsync<HeaderState>(
  {
    [CLOSE_ALL_HEADER_MENUS]: closeMenus,
    [LOCATION_CHANGE]: closeMenus,
    [HEADER_TOGGLE_FIXED]: (state, { payload }) => ({
      ...state,
      isFixed: payload.isFixed,
      height: payload.height,
    }),
    [HEADING_MAIN_MENU_TOGGLE]: toggle('showMenu'),
    [PROFILE_MENU_TOGGLE]: toggle('showProfileMenu'),
    [NOTIFICATION_MENU_TOGGLE]: toggle('showNotificationDropdown'),
    [HIDE_NAVIGATION_LINKS]: fieldHandlers<HeaderState>().set('hideNavigationLinks'),
  },
  {
    height: null,
    isFixed: null,
    showMenu: null,
    showProfileMenu: null,
    showNotificationDropdown: null,
    hideNavigationLinks: false,
  },
);

/*
 * Holds the view state of controls such as menus, the modal, deep links and the day picker, in
 * small reducers that are joined into one tree at the end. The creators build plain actions, and
 * the handlers state through Handled what payload they expect, so a creator and its handler have
 * to change together. The slices don't read one another's state. LOCATION_CHANGE belongs to the
 * route history, so the action that records a new screen also closes the header menus here.
 */
import { combineReducersNamed } from '../combineReducersNamed';
import { fieldHandlers, type Handled, handleActionsAsync } from '../handleActionsAsync';
import { LOCATION_CHANGE } from '../slices/routeHistory';
import { type EntityViewRecord, entityViewReducer } from './entityView';
import { withLoadingCount } from './withLoadingCount';

export const SET_PASSWORD_VISIBILITY = 'passwordVisibilityActions/SET_PASSWORD_VISIBILITY';
export const INPUT_MANUAL = 'addressLookupActions/INPUT_MANUAL';
export const INPUT_SEARCH = 'addressLookupActions/INPUT_SEARCH';
export const REGISTER_DEEP_LINK = 'componentActions/REGISTER_DEEP_LINK';
export const REGISTER_DEEP_LINK_HIDDEN_POSITION = 'componentActions/REGISTER_DEEP_LINK_HIDDEN_POSITION';
export const GRID_COLUMNS = 'headerActions/GRID_COLUMNS';
export const REGISTER_DATE_SELECTED = 'dayPickerActions/REGISTER_DATE_SELECTED';

/**
 * The form and field travel in meta, which leaves the payload a bare boolean.
 */
const visibility = (payload: boolean) => (form: string, field: string) => ({
  type: SET_PASSWORD_VISIBILITY,
  payload,
  meta: { form, field },
});
export const showPassword = visibility(true);
export const hidePassword = visibility(false);
export const inputManual = () => ({ type: INPUT_MANUAL });
export const inputSearch = () => ({ type: INPUT_SEARCH });
/**
 * The route is sent among the other fields; the reducer takes it out again to use it as the key.
 */
export const registerDeepLinks = (payload: { currentRoute: string; [field: string]: unknown }) => ({
  type: REGISTER_DEEP_LINK,
  payload,
});
export const registerDeepLinksHiddenPosition = (payload: unknown) => ({
  type: REGISTER_DEEP_LINK_HIDDEN_POSITION,
  payload,
});
export const gridColumns = (payload: number) => ({ type: GRID_COLUMNS, payload });
export const registerDateSelected = (payload: Date | string) => ({ type: REGISTER_DATE_SELECTED, payload });

/**
 * Form name first, then field name: showPassword('login', 'pin') gives { login: { pin: true } }.
 */
type PasswordInputState = Record<string, Record<string, boolean>>;
type AddressLookupState = { manualInput: boolean };
type Menu = 'showMenu' | 'showProfileMenu' | 'showNotificationDropdown';
/**
 * The menus start as null, which means not yet touched; opening or closing turns them into
 * booleans.
 */
type HeaderState = Record<Menu, boolean | null> & {
  height: number | null;
  isFixed: boolean | null;
  hideNavigationLinks: boolean;
};
type AnimationState = {
  animations: Record<string, { play?: boolean; [field: string]: unknown }>;
  retrigger: boolean;
};
type ModalState = {
  component: unknown;
  props: Record<string, unknown>;
  showCloseButton: boolean;
  enableCloseOnBackdrop: boolean;
  isFullBleed: boolean;
  isOpen: boolean;
};
/**
 * Routes and hideUntil share one level, so a route with that very name would collide with it.
 */
type DeepLinksState = { hideUntil?: unknown; [route: string]: unknown };
/** What the card check and the account recovery have answered so far. */
export type MembershipCardCountryState = {
  flow?: number | null;
  cardVerification?: unknown;
  countryCode?: string | null;
  accountRecoveryTrackingToken?: string;
  email?: string;
  securityQuestion?: string;
  verifiedIdentityToken?: string;
  [answer: string]: unknown;
};

const passwordInput = handleActionsAsync<PasswordInputState>(
  {
    [SET_PASSWORD_VISIBILITY]: (state, { payload, meta }: Handled<boolean>) => {
      const { form = '', field = '' } = meta ?? {};
      // Copies both levels, so other fields of the form and other forms keep what they had.
      return { ...state, [form]: { ...state[form], [field]: payload } };
    },
  },
  {},
);

const addressLookup = handleActionsAsync<AddressLookupState>(
  { [INPUT_MANUAL]: () => ({ manualInput: true }), [INPUT_SEARCH]: () => ({ manualInput: false }) },
  { manualInput: false },
);

const allClosed = { showMenu: false, showProfileMenu: false, showNotificationDropdown: false };
/**
 * Runs at each change of location, mostly with nothing open, so it hands back the same object when
 * there is nothing to close and readers see no change. Null isn't false: the first call on the
 * initial state still writes three times false.
 */
const closeMenus = (state: HeaderState): HeaderState => {
  const isClosed = (Object.keys(allClosed) as Menu[]).every((menu) => state[menu] === false);
  return isClosed ? state : { ...state, ...allClosed };
};
/** At most one menu is open. */
const toggle = (menu: Menu) => (state: HeaderState) => ({ ...state, ...allClosed, [menu]: !state[menu] });

/**
 * In a toggle the closing spread comes before the chosen menu, whose new value is read from the
 * old state. With showMenu true, toggling the profile menu gives showMenu false and
 * showProfileMenu true; toggling showMenu itself gives false for all three. A menu that is still
 * null opens, as !null is true.
 */
const header = handleActionsAsync<HeaderState>(
  {
    'headerActions/CLOSE_ALL_HEADER_MENUS': closeMenus,
    [LOCATION_CHANGE]: closeMenus,
    'headerActions/TOGGLE_FIXED': (state, { payload }: Handled<Pick<HeaderState, 'isFixed' | 'height'>>) => ({
      ...state,
      isFixed: payload.isFixed,
      height: payload.height,
    }),
    'headerActions/HEADING_MAIN_MENU_TOGGLE': toggle('showMenu'),
    'headerActions/PROFILE_MENU_TOGGLE': toggle('showProfileMenu'),
    'headerActions/NOTIFICATION_MENU_TOGGLE': toggle('showNotificationDropdown'),
    'headerActions/HIDE_NAVIGATION_LINKS': fieldHandlers<HeaderState>().set('hideNavigationLinks'),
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

/**
 * Registering merges by name only: an entry under a known name is replaced whole, and its old
 * fields, play included, are lost.
 */
const animation = handleActionsAsync<AnimationState>(
  {
    'animationActions/REGISTER_ANIMATION': (state, { payload }: Handled<AnimationState['animations']>) => ({
      ...state,
      animations: { ...state.animations, ...payload },
    }),
    'animationActions/REMOVE_ANIMATION': (state, { payload }: Handled<string>) => {
      // Takes the named entry out by destructuring, so the old state object stays untouched.
      const { [payload]: _removed, ...animations } = state.animations;
      return { ...state, animations };
    },
    'animationActions/RETRIGGER_ANIMATION': fieldHandlers<AnimationState>().set('retrigger'),
    'animationActions/PLAY': (state, { payload }: Handled<string>) => {
      // Playing a name that isn't registered, or no longer is, changes nothing; otherwise an entry
      // with nothing but play would appear.
      const known = state.animations[payload];
      return known
        ? { ...state, animations: { ...state.animations, [payload]: { ...known, play: true } } }
        : state;
    },
  },
  { animations: {}, retrigger: true },
);

/**
 * The default date is taken once, when this module loads, and not at each read.
 */
const dayPicker = handleActionsAsync<{ dayPickerSelectedDate: Date | string }>(
  {
    [REGISTER_DATE_SELECTED]: (_state, { payload }: Handled<Date | string>) => ({
      dayPickerSelectedDate: payload,
    }),
  },
  { dayPickerSelectedDate: new Date() },
);

/**
 * Both the initial state and the result of closing. Being one shared object, it must not be
 * mutated, and closing a closed modal yields the same reference.
 */
const closedModal: ModalState = {
  component: null,
  props: {},
  showCloseButton: true,
  enableCloseOnBackdrop: true,
  isFullBleed: false,
  isOpen: false,
};

/**
 * Opening builds the state from the payload alone, so nothing of an earlier modal lingers. Closing
 * also drops component and props, whereas IS_OPENED_MODAL is about isOpen only.
 */
const modal = handleActionsAsync<ModalState>(
  {
    'modalActions/OPEN_MODAL': (_state, { payload }: Handled<Omit<ModalState, 'isOpen'>>) => ({
      component: payload.component,
      showCloseButton: payload.showCloseButton,
      enableCloseOnBackdrop: payload.enableCloseOnBackdrop,
      isFullBleed: payload.isFullBleed,
      props: payload.props ?? {},
      isOpen: true,
    }),
    'modalActions/CLOSE_MODAL': () => closedModal,
    'modalActions/IS_OPENED_MODAL': fieldHandlers<ModalState>().set('isOpen'),
  },
  closedModal,
);

const deepLinks = handleActionsAsync<DeepLinksState>(
  {
    [REGISTER_DEEP_LINK]: (state, { payload }: Handled<{ currentRoute: string }>) => {
      const { currentRoute, ...fields } = payload;
      // Adds to what the route already has: { a: 1 } followed by { b: 2 } leaves { a: 1, b: 2 }. A
      // route seen for the first time has undefined here, which spreads to nothing.
      return { ...state, [currentRoute]: { ...(state[currentRoute] as object | undefined), ...fields } };
    },
    [REGISTER_DEEP_LINK_HIDDEN_POSITION]: (state, { payload }: Handled<unknown>) => ({
      ...state,
      hideUntil: payload,
    }),
  },
  {},
);

/**
 * Each answer brings some of the fields. Those it names overwrite earlier ones, the rest stay, so
 * the answers of several steps add up in one object.
 */
const mergeAnswer = (
  state: MembershipCardCountryState,
  { payload }: Handled<MembershipCardCountryState>,
): MembershipCardCountryState => ({ ...state, ...payload });

const membershipCardCountry = handleActionsAsync<MembershipCardCountryState>(
  {
    'groupAccountActions/CARD_CHECK_SAVE': mergeAnswer,
    'groupAccountActions/SAVE_ACCOUNTS_EMAIL': mergeAnswer,
    'groupAccountActions/VERIFIED_IDENTITY_TOKEN': mergeAnswer,
  },
  { flow: null, cardVerification: null, countryCode: null },
);

const grid = handleActionsAsync<{ layout: number }>(
  { [GRID_COLUMNS]: (_state, { payload }: Handled<number>) => ({ layout: payload }) },
  { layout: 4 },
);

export type ComponentsState = {
  passwordInput: PasswordInputState;
  addressLookup: AddressLookupState;
  header: HeaderState;
  animation: AnimationState;
  dayPicker: { dayPickerSelectedDate: Date | string };
  /**
   * entityViewReducer takes only references whose target equals its own path in the tree, so
   * renaming either key means changing the target that senders use.
   */
  productDetail: { product: EntityViewRecord };
  modal: ModalState;
  deepLinks: DeepLinksState;
  membershipCardCountry: MembershipCardCountryState;
  grid: { layout: number };
};

/** Small states of controls that several screens share. */
export const componentsReducer = combineReducersNamed<ComponentsState>({
  passwordInput,
  addressLookup,
  header,
  animation,
  dayPicker,
  productDetail: combineReducersNamed({
    product: withLoadingCount(entityViewReducer, 'shopActions/GET_PRODUCT_DETAIL'),
  }),
  modal,
  deepLinks,
  membershipCardCountry,
  grid,
});

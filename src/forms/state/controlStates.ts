import { createAction } from '@/store/actions';
import { handleActionsAsync } from '@/store/handleActionsAsync';

export const SET_PASSWORD_VISIBILITY = 'passwordVisibilityActions/SET_PASSWORD_VISIBILITY';
export const INPUT_MANUAL = 'addressLookupActions/INPUT_MANUAL';
export const INPUT_SEARCH = 'addressLookupActions/INPUT_SEARCH';

type PasswordInputState = Record<string, Record<string, boolean>>;
type AddressLookupState = { manualInput: boolean };

declare module '@/store/actions' {
  interface Payloads {
    [SET_PASSWORD_VISIBILITY]: boolean;
    [INPUT_MANUAL]: undefined;
    [INPUT_SEARCH]: undefined;
  }
}

declare module '@/store/view/view' {
  interface ViewComponents {
    passwordInput: PasswordInputState;
    addressLookup: AddressLookupState;
  }
}

const visibility = (payload: boolean) => (form: string, field: string) =>
  createAction(SET_PASSWORD_VISIBILITY, payload, { form, field });
export const showPassword = visibility(true);
export const hidePassword = visibility(false);
export const inputManual = () => createAction(INPUT_MANUAL);
export const inputSearch = () => createAction(INPUT_SEARCH);

export const passwordInputReducer = handleActionsAsync<PasswordInputState>(
  {
    [SET_PASSWORD_VISIBILITY]: (state, { payload, meta }) => {
      const { form = '', field = '' } = meta ?? {};
      return { ...state, [form]: { ...state[form], [field]: payload } };
    },
  },
  {},
);

export const addressLookupReducer = handleActionsAsync<AddressLookupState>(
  { [INPUT_MANUAL]: () => ({ manualInput: true }), [INPUT_SEARCH]: () => ({ manualInput: false }) },
  { manualInput: false },
);

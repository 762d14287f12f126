import { creatorOf } from '@/store/actions';
import { handleActionsAsync } from '@/store/handleActionsAsync';

export const REGISTER_DEEP_LINK = 'componentActions/REGISTER_DEEP_LINK';
export const REGISTER_DEEP_LINK_HIDDEN_POSITION = 'componentActions/REGISTER_DEEP_LINK_HIDDEN_POSITION';

type DeepLinksState = { hideUntil?: unknown; [route: string]: unknown };

declare module '@/store/actions' {
  interface Payloads {
    [REGISTER_DEEP_LINK]: { currentRoute: string; [field: string]: unknown };
    [REGISTER_DEEP_LINK_HIDDEN_POSITION]: unknown;
  }
}

declare module '@/store/view/view' {
  interface ViewComponents {
    deepLinks: DeepLinksState;
  }
}

export const registerDeepLinks = creatorOf(REGISTER_DEEP_LINK);
export const registerDeepLinksHiddenPosition = creatorOf(REGISTER_DEEP_LINK_HIDDEN_POSITION);

export const deepLinksReducer = handleActionsAsync<DeepLinksState>(
  {
    [REGISTER_DEEP_LINK]: (state, { payload }) => {
      const { currentRoute, ...fields } = payload;
      return { ...state, [currentRoute]: { ...(state[currentRoute] as object | undefined), ...fields } };
    },
    [REGISTER_DEEP_LINK_HIDDEN_POSITION]: (state, { payload }) => ({
      ...state,
      hideUntil: payload,
    }),
  },
  {},
);

import { fieldHandlers, handleActionsAsync } from '@/store/handleActionsAsync';

const OPEN_MODAL = 'modalActions/OPEN_MODAL';
const CLOSE_MODAL = 'modalActions/CLOSE_MODAL';
const IS_OPENED_MODAL = 'modalActions/IS_OPENED_MODAL';

type ModalState = {
  component: unknown;
  props: Record<string, unknown>;
  showCloseButton: boolean;
  enableCloseOnBackdrop: boolean;
  isFullBleed: boolean;
  isOpen: boolean;
};

declare module '@/store/actions' {
  interface Payloads {
    [OPEN_MODAL]: Omit<ModalState, 'isOpen'>;
    [CLOSE_MODAL]: undefined;
    [IS_OPENED_MODAL]: boolean;
  }
}

declare module '@/store/view/view' {
  interface ViewComponents {
    modal: ModalState;
  }
}

const closedModal: ModalState = {
  component: null,
  props: {},
  showCloseButton: true,
  enableCloseOnBackdrop: true,
  isFullBleed: false,
  isOpen: false,
};

export const modalReducer = handleActionsAsync<ModalState>(
  {
    [OPEN_MODAL]: (_state, { payload }) => ({
      component: payload.component,
      showCloseButton: payload.showCloseButton,
      enableCloseOnBackdrop: payload.enableCloseOnBackdrop,
      isFullBleed: payload.isFullBleed,
      props: payload.props ?? {},
      isOpen: true,
    }),
    [CLOSE_MODAL]: () => closedModal,
    [IS_OPENED_MODAL]: fieldHandlers<ModalState>().set('isOpen'),
  },
  closedModal,
);

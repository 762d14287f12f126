import { fieldHandlers, handleActionsAsync } from '@/store/handleActionsAsync';

export const REGISTER_ANIMATION = 'animationActions/REGISTER_ANIMATION';
export const REMOVE_ANIMATION = 'animationActions/REMOVE_ANIMATION';
export const RETRIGGER_ANIMATION = 'animationActions/RETRIGGER_ANIMATION';
export const PLAY = 'animationActions/PLAY';

type AnimationState = {
  animations: Record<string, { play?: boolean; [field: string]: unknown }>;
  retrigger: boolean;
};

declare module '@/store/actions' {
  interface Payloads {
    [REGISTER_ANIMATION]: AnimationState['animations'];
    [REMOVE_ANIMATION]: string;
    [RETRIGGER_ANIMATION]: boolean;
    [PLAY]: string;
  }
}

declare module '@/store/view/view' {
  interface ViewComponents {
    animation: AnimationState;
  }
}

export const animationReducer = handleActionsAsync<AnimationState>(
  {
    [REGISTER_ANIMATION]: (state, { payload }) => ({
      ...state,
      animations: { ...state.animations, ...payload },
    }),
    [REMOVE_ANIMATION]: (state, { payload }) => {
      const { [payload]: _removed, ...animations } = state.animations;
      return { ...state, animations };
    },
    [RETRIGGER_ANIMATION]: fieldHandlers<AnimationState>().set('retrigger'),
    [PLAY]: (state, { payload }) => {
      const known = state.animations[payload];
      return known
        ? { ...state, animations: { ...state.animations, [payload]: { ...known, play: true } } }
        : state;
    },
  },
  { animations: {}, retrigger: true },
);

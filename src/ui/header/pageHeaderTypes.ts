export const PageHeaderType = { TAB_PAGE: 'tabPage', SUB_PAGE: 'subPage', MODAL: 'modal' } as const;

export type PageHeaderType = (typeof PageHeaderType)[keyof typeof PageHeaderType];

export const PageHeaderButtonType = {
  NONE: 'none',
  BACK: 'back',
  CLOSE: 'close',
  NEXT: 'next',
  SUBMIT: 'submit',
  OPTIONS: 'options',
  EDIT_USER_PROFILE: 'edit',
  DISABLED: 'disabled',
  CROSS: 'cross',
} as const;

export type PageHeaderButtonType = (typeof PageHeaderButtonType)[keyof typeof PageHeaderButtonType];

type ButtonPair = Record<'left' | 'right', PageHeaderButtonType>;

export const DefaultButtons: Record<PageHeaderType, ButtonPair> = {
  tabPage: { left: PageHeaderButtonType.NONE, right: PageHeaderButtonType.NONE },
  subPage: { left: PageHeaderButtonType.NONE, right: PageHeaderButtonType.NONE },
  modal: { left: PageHeaderButtonType.CLOSE, right: PageHeaderButtonType.NONE },
};

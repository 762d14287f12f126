/** The keyboard bar that text inputs attach to unless they name one of their own. */
export const INPUT_ACCESSORY_VIEW_ID = 'inputAccessoryViewID';

/** Points that a finger moves sideways before it drags, and up or down before it scrolls the page. */
export const DRAG_START = 15;
export const SCROLL_START = 10;

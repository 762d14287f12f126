type Touch = { x: number; y: number; time: number };

/** How soon after a touch, and how near to it, the next one still belongs to the same double tap. */
const TIME = 500;
const REACH = 32;

const longAgo: Touch = { x: 0, y: 0, time: Number.NEGATIVE_INFINITY };
let last = longAgo;
let spent = longAgo;

/** Says that the touch at hand has done something: something else may lie under the finger now. */
export const spendTouch = (): void => {
  spent = last;
};

/** Told of every touch; true for one that would fall on what the touch before it has brought up. */
export const isSecondTap = (touch: Touch): boolean => {
  last = touch;
  return touch.time - spent.time < TIME && Math.hypot(touch.x - spent.x, touch.y - spent.y) < REACH;
};

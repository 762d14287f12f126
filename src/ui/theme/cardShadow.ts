import { colors } from './colors';
import { hexWithAlphaComponent } from './hexWithAlphaComponent';

/** The soft edge under a card, the same on every platform. */
export const cardShadow = { boxShadow: `0 2px 6px ${hexWithAlphaComponent(colors.primaryDark, 0.08)}` };

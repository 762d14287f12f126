import { FADED_DATES, MIN_POINTS_IN_VIEWPORT } from '../measures';
import { PREDICTION_LENGTH } from '../predictions';

export const clamp = (value: number, min: number, max: number) => Math.min(Math.max(value, min), max);

/** The selected framed slot and, once the member has moved the line, the column that they left it in. */
export type Selection = { index: number; column?: number };

/** The newest week, with the empty columns and any predicted ones to its right as far as there is room. */
const openingColumn = (columns: number, hasPredictions: boolean) =>
  columns -
  1 -
  (columns < MIN_POINTS_IN_VIEWPORT ? 1 : FADED_DATES) -
  (hasPredictions ? PREDICTION_LENGTH : 0);

/**
 * The first column in view and the line's column. They follow from the selection, so a screen that turns keeps
 * its week, and the line moves where the weeks can move no further.
 */
export const place = (
  { index, column }: Selection,
  framedCount: number,
  columns: number,
  hasPredictions: boolean,
) => {
  const wanted = clamp(column ?? openingColumn(columns, hasPredictions), 0, columns - 1);
  const scrollXIndex = clamp(index - wanted, 0, Math.max(framedCount - columns, 0));
  return { scrollXIndex, selectionPos: index - scrollXIndex };
};

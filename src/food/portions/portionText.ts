/*
 * Writes a portion as a fraction and its unit; 1 and anything below, such as 0.5, take the
 * singular.
 */
import { portionsToFraction } from '@/common/diary/indicators/portionsToFraction';
import type { GetMessage } from '@/messages/catalogue';

export const portionText = (getMessage: GetMessage, portion: number): string =>
  `${portionsToFraction(portion)} ${getMessage(
    portion > 1 ? 'ItemDetailPicker.portionPickerPlural' : 'ItemDetailPicker.portionPickerSingle',
  )}`;

import type { GetMessage } from '../../messages/catalogue';
import { portionsToFraction } from '../../planner/indicators/portionsToFraction';

export const portionText = (getMessage: GetMessage, portion: number): string =>
  `${portionsToFraction(portion)} ${getMessage(
    portion > 1 ? 'ItemDetailPicker.portionPickerPlural' : 'ItemDetailPicker.portionPickerSingle',
  )}`;

import type { MessageKey } from '../../messages/catalogue';
import { iconNames } from '../../ui/icons/iconNames';
import { colors } from '../../ui/theme/colors';
import { showBanner } from '../plannerNativeSlice';

/** Confirms a change of the plan; most texts name the item. */
export const tellSuccess = (localeId: MessageKey, itemName = '') =>
  showBanner({ showBanner: true, localeId, itemName });

/** Says in red what didn't work. */
export const tellFailure = (localeId: MessageKey = 'plannerBanner.syncFailed') =>
  showBanner({ showBanner: true, localeId, color: colors.brandRed, icon: iconNames.CROSS });

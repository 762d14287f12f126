import type { MessageKey } from '@/messages/catalogue';
import { creatorOf } from '@/store/actions';
import { type IconName, iconNames } from '../icons/iconNames';
import { colors } from '../theme/colors';

export const SHOW_BANNER = 'plannerActions/SHOW_BANNER';

/** The confirmation shown after a change of the plan. */
export type BannerInfo = {
  localeId: MessageKey | '';
  itemName?: string;
  showBanner: boolean;
  color?: string;
  icon?: IconName;
};

declare module '@/store/actions' {
  interface Payloads {
    [SHOW_BANNER]: BannerInfo;
  }
}

export const showBanner = creatorOf(SHOW_BANNER);

/** Confirms a change of the plan; most texts name the item. */
export const tellSuccess = (localeId: MessageKey, itemName = '') =>
  showBanner({ showBanner: true, localeId, itemName });

/** Says in red what didn't work. */
export const tellFailure = (localeId: MessageKey = 'plannerBanner.syncFailed') =>
  showBanner({ showBanner: true, localeId, color: colors.brandRed, icon: iconNames.CROSS });

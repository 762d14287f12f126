import { iconNames } from '@/ui/icons/iconNames';
import { colors } from '@/ui/theme/colors';
import { size } from '@/ui/theme/size';

export const FLAG_SIZE = size(3);

/** Alike in the graph and in its key. */
export const flagLooks = {
  initialWeight: { name: iconNames.START_FLAG, color: colors.darkTone },
  dekla: { name: iconNames.START_FLAG, color: colors.brandRed },
  target: { name: iconNames.TARGET_FLAG, color: colors.orange400 },
};

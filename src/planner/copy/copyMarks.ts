import { appTheme } from '@/ui/theme/appTheme';

const { colors } = appTheme;

/** How the calendar and its legend mark a day. */
export const copyMarks = {
  today: { backgroundColor: colors.warmTone, borderColor: colors.midTone },
  copyFrom: { backgroundColor: colors.brandRed, borderColor: colors.brandRed },
  copyTo: { backgroundColor: colors.primaryDark, borderColor: colors.primaryDark },
};

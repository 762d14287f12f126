import { StyleSheet } from 'react-native';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors, fonts, metrics } = appTheme;
const cell = metrics.isCompactDevice ? size(8) : size(10);

/** The look of the planner's month calendars. */
export const plannerCalendarTheme = {
  arrowColor: colors.brandRed,
  arrowSize: size(4),
  ...StyleSheet.create({
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      margin: size(3),
      backgroundColor: colors.primaryLight,
      borderWidth: 0.3,
      borderColor: colors.lightTone,
      borderRadius: size(1),
      boxShadow: `1px 1px 2px ${colors.shadow}`,
    },
    monthTitle: {
      fontFamily: fonts.SANS_SERIF_BOLD,
      fontSize: 16,
      color: colors.primaryDark,
      flexShrink: 1,
      textAlign: 'center',
    },
    weekdays: {
      flexDirection: 'row',
      marginTop: 5,
      marginBottom: size(1),
      borderBottomWidth: 0.5,
      borderBottomColor: colors.lightTone,
    },
    weekday: {
      ...baseStyle.dataLabelsMedium,
      flex: 1,
      marginTop: 2,
      marginBottom: 7,
      textAlign: 'center',
    },
    week: { flexDirection: 'row' },
    day: { flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: size(11) },
    mark: {
      width: cell,
      height: cell,
      borderRadius: size(2),
      alignItems: 'center',
      justifyContent: 'center',
    },
    dayNumber: { fontFamily: fonts.SANS_SERIF_BOLD, fontSize: 16, color: colors.primaryDark },
    today: { backgroundColor: colors.warmTone },
    todayNumber: { color: colors.brandRed },
  }),
};

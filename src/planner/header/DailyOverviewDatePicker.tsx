/*
 * Draws a bar of three buttons, back, calendar and forward, with the shown day written inside the
 * middle one. It holds no date of its own: the day arrives as finished text, and each press is
 * only passed on to a callback, so the parent has to work out the new day and render the bar
 * again. The screen width limits how wide the date may grow, and the device metrics decide whether
 * it gets an extra margin on compact devices.
 */
import { StyleSheet, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { FittedText } from '@/ui/controls/FittedText';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { useMetrics } from '@/ui/theme/useMetrics';

const { baseStyle, colors, metrics } = appTheme;

type DailyOverviewDatePickerProps = {
  /**
   * Already worded for the reader: it goes on screen and into the spoken message as it stands and
   * isn't parsed.
   */
  dataToDisplay: string;
  onLeftButtonPress: () => void;
  onRightButtonPress: () => void;
  onCalendarButtonPress: () => void;
};

/** Moves the planner by a day, or opens the calendar. */
export const DailyOverviewDatePicker = ({
  dataToDisplay,
  onLeftButtonPress,
  onRightButtonPress,
  onCalendarButtonPress,
}: DailyOverviewDatePickerProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const { screenWidth } = useMetrics();
  // A long date shrinks before it pushes the arrows off a narrow screen.
  const maxWidth = screenWidth - size(26);
  // Spoken form of the date, used both as the value of the calendar button and as the label of the
  // text within it.
  const currentDay = getMessage('dailyOverview.currentDay', { DAY: dataToDisplay });
  return (
    <View style={styles.bar}>
      <IconButton
        icon={iconNames.CHEVRON_LARGE_LEFT}
        iconSize={size(6)}
        iconColor={colors.primaryDark}
        accessibilityLabel={getMessage('dailyOverview.moveBack')}
        testID="dailyOverview.moveBack"
        hitSlop={arrowSlop}
        isRepeatable
        onPress={onLeftButtonPress}
      />
      <IconButton
        icon={iconNames.CALENDAR}
        iconSize={size(5)}
        iconColor={colors.primaryDark}
        accessibilityLabel={getMessage('dailyOverview.openCalendar')}
        // Phones speak nothing of what is inside a button with a label.
        accessibilityValue={{ text: currentDay }}
        testID="dailyOverview.openCalendar"
        hitSlop={{ top: 15, bottom: 15, left: -5, right: -5 }}
        contentContainerStyle={metrics.isCompactDevice && styles.compactDate}
        onPress={onCalendarButtonPress}
      >
        <FittedText aria-label={currentDay} numberOfLines={1} style={[styles.date, { maxWidth }]}>
          {dataToDisplay}
        </FittedText>
      </IconButton>
      <IconButton
        icon={iconNames.CHEVRON_LARGE_RIGHT}
        iconSize={size(6)}
        iconColor={colors.primaryDark}
        accessibilityLabel={getMessage('dailyOverview.moveForward')}
        testID="dailyOverview.moveForward"
        hitSlop={arrowSlop}
        isRepeatable
        onPress={onRightButtonPress}
      />
    </View>
  );
};

/**
 * The arrows reach 40 sideways while the calendar button between them has a sideways slop of -5,
 * so the touch areas of neighbours compete less.
 */
const arrowSlop = { top: 15, bottom: 15, left: 40, right: 40 };

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    height: size(18),
    backgroundColor: colors.primaryLight,
  },
  date: { ...baseStyle.formal, marginLeft: size(2) },
  compactDate: { marginRight: size(2) },
});

/*
 * Shows a recipe's cooking time beside a clock icon, with hours and minutes on lines of their own
 * and any additional time in smaller type below. Minutes are split into parts first, and a part
 * that is zero is dropped: 75 gives an hour and 15 minutes, 120 only hours.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

/** "1 hour " and "15 minutes ", without a part that is none. */
const partsOf = (minutes: number) =>
  [
    minutes >= 60 && getMessage('recipeDetail.hours', { HOURS: Math.floor(minutes / 60) }),
    minutes % 60 > 0 && getMessage('recipeDetail.minutes', { MINUTES: minutes % 60 }),
  ].filter((part) => part !== false);

type Props = { time: number; additionalTimeInMinutes?: number; additionalTimeSuffix?: string };

/**
 * The additional time appears only when there is a main time above 0. Its pieces are joined
 * without a separator, so the spaces between them have to come from the messages themselves.
 */
export const RecipeDurationDisplay = ({
  time,
  additionalTimeInMinutes: more,
  additionalTimeSuffix = '',
}: Props) => {
  // The icon's box grows with the user's text size, as the text does: at a scale of 1.5 it is half
  // as tall again, which keeps the icon level with the first line.
  const { fontScale } = useWindowDimensions();
  return (
    <View style={styles.row}>
      {time > 0 && (
        <>
          <View
            accessible
            accessibilityRole="image"
            accessibilityLabel={getMessage('recipeDetail.cookingTime')}
            style={[styles.icon, { height: size(6) * fontScale }]}
          >
            <Icon name={iconNames.TIME} color={colors.primaryDark} />
          </View>
          <View style={styles.lines}>
            {partsOf(time).map((part) => (
              <Text key={part} style={baseStyle.formal}>
                {part}
              </Text>
            ))}
            {!!more && (
              <Text style={baseStyle.primaryFootnoteLight}>
                {[getMessage('general.plus'), ...partsOf(more), additionalTimeSuffix.toLowerCase()].join('')}
              </Text>
            )}
          </View>
        </>
      )}
    </View>
  );
};

/**
 * The row keeps its place even when it is empty, as flex gives it the free width. Shrinking lets
 * long lines wrap instead of running past the edge.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', gap: size(2) },
  // In the middle of the first line.
  icon: { justifyContent: 'center' },
  lines: { flexShrink: 1 },
});

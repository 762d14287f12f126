/*
 * Shows a duration as a button that opens a picker with a column of hours and one of minutes. The
 * parent keeps the choice: a confirmed pair goes out through setChangedDuration and comes back as
 * changedDuration. Until then the stored duration is shown, or the placeholder if there is none.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { formatTimeDuration } from '@/common/diary/durations';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { Button } from '@/ui/buttons/Button';
import { GeneralErrorMessages } from '@/ui/controls/GeneralErrorMessages';
import { type Pair, usePairPicker } from '@/ui/inputs/usePairPicker';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

type DurationPickerProps = {
  title: string;
  placeholder: string;
  /** The stored one, such as "PT1H30M", or empty. */
  activityDuration: string;
  /** The texts of the hours and minutes that were chosen. */
  changedDuration?: Pair;
  /**
   * Gets the two texts and not numbers, so turning them back into a duration is up to the parent.
   */
  setChangedDuration: (chosen: Pair) => void;
  /**
   * Disables the button, so the picker can't be opened, and dims the text.
   */
  isReadOnly?: boolean;
  errorMessage?: string;
};

export const DurationPicker = ({
  title,
  placeholder,
  activityDuration,
  changedDuration,
  setChangedDuration: onConfirmPicker,
  isReadOnly,
  errorMessage,
}: DurationPickerProps) => {
  const { getMessage } = useLocaleAndNavigation();
  // The texts double as the values of the picker. The columns and the selected pair must both come
  // from these two functions, or the selection would not match a row.
  const hoursText = (HOURS: number) => getMessage('activity.hours', { HOURS });
  const minutesText = (MINUTES: number) => getMessage('activity.minutes', { MINUTES });
  // The keys of Array(12) run from 0 to 11 and those of Array(60) from 0 to 59. The initializer
  // builds the 72 texts once and not on each render.
  const [columns] = useState<Pair<string[]>>(() => [
    [...Array(12).keys()].map(hoursText),
    [...Array(60).keys()].map(minutesText),
  ]);
  const { hours = 0, minutes = 0 } = formatTimeDuration(activityDuration);
  // A new choice goes before the stored duration. "PT1H30M" gives the texts for 1 hour and 30
  // minutes, and a part that is absent counts as 0.
  const selected = changedDuration ?? [hoursText(Number(hours)), minutesText(Number(minutes))];
  const picker = usePairPicker({
    title,
    columns,
    selected,
    onConfirm: onConfirmPicker,
    errorMessage: 'Error with ActivityDetailPicker',
  });

  // With nothing chosen or stored, selected still holds the two zero texts. Leaving shown
  // undefined brings up the placeholder instead and keeps the zeros out of the accessibility
  // label.
  const shown = changedDuration || activityDuration ? selected.join(' ') : undefined;
  return (
    <View style={styles.block}>
      <Button
        onPress={picker.open}
        disabled={isReadOnly}
        accessibilityRole="spinbutton"
        accessibilityLabel={shown ? `${title}, ${shown}` : title}
        breadcrumbMessage={title}
        testID={testIds.ACTIVITY_DURATION_BUTTON}
        backgroundStyle={styles.field}
        backgroundDisabledStyle={styles.readOnlyField}
      >
        <Text style={[baseStyle.formalOriginal, isReadOnly && styles.readOnlyText]}>
          {shown ?? placeholder}
        </Text>
      </Button>
      <GeneralErrorMessages errorMessage={errorMessage} />
      {picker.lists}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { marginHorizontal: size(4), marginBottom: size(4) },
  field: {
    minHeight: size(14),
    justifyContent: 'center',
    paddingHorizontal: size(4),
    borderWidth: 1,
    borderColor: colors.midTone,
    borderRadius: size(1),
  },
  readOnlyField: { borderColor: colors.lightTone },
  // Dimmed, yet legible: a tracker's duration stands nowhere else on the screen.
  readOnlyText: { color: colors.darkTone },
});

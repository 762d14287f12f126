/*
 * Offers a collapsible panel in which slimmer of the week and slimmer of the month can be claimed.
 * Each claim is one form field holding a string, so the boxes for two months share a field and
 * ticking one unticks the other. The month is stored as this or last month, not by name, so the
 * form also records the month in which the panel was last shown, and an effect rewrites the claim
 * when that month has passed. It has to be rendered inside a bound form, whose name it takes from
 * the context.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { weighInFields } from '@/auth/profile/weighInFields';
import { EnhancedField } from '@/forms/fields/EnhancedField';
import { useFormName } from '@/forms/state/FormContext';
import { formValuesSelector } from '@/forms/state/formSelectors';
import { changeField } from '@/forms/state/formState';
import { getMessage } from '@/messages/catalogue';
import { useToday } from '@/platform/clock';
import { type DateInput, dayjs } from '@/platform/dates';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { Button } from '@/ui/buttons/Button';
import { CheckBox } from '@/ui/controls/CheckBox';
import { Collapsible } from '@/ui/controls/Collapsible';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import type { FieldProps } from '@/ui/inputs/fieldProps';
import { appTheme } from '@/ui/theme/appTheme';
import { column } from '@/ui/theme/column';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;
const { SLIMMER_OF_THE_WEEK, SLIMMER_OF_MONTH, SLIMMER_OF_LAST_MONTH, SLIMMER_OF_THIS_MONTH } = weighInFields;

/** A group may name last month's slimmer at its first meeting of the new one. */
export const claimableMonths = (today: DateInput) => [
  ...(dayjs(today).date() <= 7
    ? [{ value: SLIMMER_OF_LAST_MONTH, name: dayjs(today).subtract(1, 'month').format('MMMM') }]
    : []),
  { value: SLIMMER_OF_THIS_MONTH, name: dayjs(today).format('MMMM') },
];

/** Kept in the form, which outlasts this screen. */
const CLAIMED_IN = 'slimmerClaimedIn';

/** What was ticked on the last evening of a month stays that month's in the morning. */
const useClaimOverNight = (month: string) => {
  const dispatch = useAppDispatch();
  const form = useFormName();
  const values = useAppSelector(formValuesSelector(form));
  // An effect event, so it sees the current form values although only a change of month, or
  // mounting, sets it off. Ticking a box doesn't run it.
  const followMonth = useEffectEvent((now: string) => {
    const claimedIn = values[CLAIMED_IN];
    if (claimedIn === now) return;
    // Recorded on the first visit too, when nothing is ticked yet. Otherwise a tick made on 31
    // January would have no month to be compared with on 1 February.
    dispatch(changeField(form, CLAIMED_IN, now));
    // With no earlier month on record there is no claim to carry over.
    if (!claimedIn) return;
    // When 2027-01 gives way to 2027-02, a claim for this month becomes one for last month, and so
    // still means January. A claim that was already for last month meant December, which can no
    // longer be offered, so it is cleared.
    const moved = values[SLIMMER_OF_MONTH] === SLIMMER_OF_THIS_MONTH ? SLIMMER_OF_LAST_MONTH : '';
    dispatch(changeField(form, SLIMMER_OF_MONTH, moved));
  });
  useEffect(() => followMonth(month), [month]);
};

/**
 * `value` is what the field holds while this box is ticked, whereas the field's present value is
 * `input.value`. `spoken` names the box for screen readers, as the visible label may be absent or
 * too short.
 */
type ClaimProps = FieldProps<string> & { value: string; spoken: string; label?: string };

/**
 * Ticking writes the box's own value over whatever the field held, which unticks a neighbour on
 * the same field. Unticking empties the field.
 */
const Claim = ({ input, value, spoken, label }: ClaimProps) => (
  <CheckBox
    isChecked={input.value === value}
    onChange={(isChecked) => input.onChange(isChecked ? value : '')}
    label={label}
    filterTextAccessibilityLabel={spoken}
    containerStyle={styles.claim}
    checkboxStyle={styles.box}
  />
);

/** Where a group member tells of the awards that their group has given them. */
export const SlimmerAwards = () => {
  // Known only to this component, so a reopened panel starts closed although its ticks are still
  // in the form.
  const [isExpanded, setIsExpanded] = useState(false);
  const { bottom } = useSafeAreaInsets();
  const today = useToday();
  // The first seven characters are the year and the month, such as 2027-01. A new day within the
  // month therefore changes nothing, and January of one year isn't mistaken for that of another.
  useClaimOverNight(today.slice(0, 7));
  // Used both as the visible titles and in the spoken names. A month's box shows only January but
  // is read out as Slimmer of the month, January.
  const [week, month] = [getMessage('enterWeight.slimmerOfWeek'), getMessage('enterWeight.slimmerOfMonth')];
  return (
    <View style={[styles.panel, { paddingBottom: bottom }]}>
      <View style={styles.column}>
        <Button
          isRepeatable
          onPress={() => setIsExpanded(!isExpanded)}
          accessibilityState={{ expanded: isExpanded }}
          backgroundStyle={styles.titleRow}
        >
          <Text style={[styles.text, isExpanded && styles.close]}>
            {getMessage(isExpanded ? 'enterWeight.close' : 'enterWeight.didYouAchieveAwards')}
          </Text>
          {!isExpanded && <Icon name={iconNames.ARROW_UP} size={size(3)} color={colors.primaryDark} />}
        </Button>
        <Collapsible collapsed={!isExpanded}>
          <View style={styles.row}>
            <Text style={styles.text}>{week}</Text>
            <EnhancedField
              name={SLIMMER_OF_THE_WEEK}
              component={Claim}
              value={SLIMMER_OF_THE_WEEK}
              spoken={week}
            />
          </View>
          <View style={[styles.row, styles.lastRow]}>
            <Text style={styles.text}>{month}</Text>
            <View>
              {claimableMonths(today).map(({ value, name }) => (
                <EnhancedField
                  key={value}
                  name={SLIMMER_OF_MONTH}
                  component={Claim}
                  value={value}
                  label={name}
                  spoken={`${month}, ${name}`}
                />
              ))}
            </View>
          </View>
        </Collapsible>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { backgroundColor: colors.warmTone },
  column: { ...column, paddingHorizontal: size(6) },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: size(4), paddingVertical: size(4) },
  text: { ...baseStyle.formal, flex: 1 },
  close: { color: colors.brandRed, textAlign: 'right' },
  row: { flexDirection: 'row', alignItems: 'center', gap: size(2) },
  lastRow: { paddingBottom: size(4) },
  claim: { minHeight: size(12), justifyContent: 'flex-end', gap: size(3) },
  box: { backgroundColor: colors.primaryLight },
});

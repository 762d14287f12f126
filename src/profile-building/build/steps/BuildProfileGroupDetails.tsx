import { useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { userAccountSelector } from '@/auth/account/accountSelectors';
import { dateFormats } from '@/config/dateFormats';
import { ValueCircle } from '@/forms/measures/ValueCircle';
import { getMessage } from '@/messages/catalogue';
import { useMinute } from '@/platform/clock';
import { dayjs } from '@/platform/dates';
import { useAppSelector } from '@/store/hooks';
import { ChoiceButtonRow } from '@/ui/buttons/ChoiceButtonRow';
import { LocaleText } from '@/ui/controls/LocaleText';
import { ModalDatePicker } from '@/ui/inputs/ModalDatePicker';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { groupDayData } from '../choices';
import type { StepProps } from '../values';
import { CapsuleDateButton } from './CapsuleDateButton';
import { FieldError, NextButton, Question, stepStyles } from './Question';

const { baseStyle, colors } = appTheme;

const dayLabels = groupDayData.map(({ label }) => label);

export const BuildProfileGroupDetails = ({ formState }: StepProps) => {
  const firstName = useAppSelector((state) => userAccountSelector(state)?.firstName ?? '');
  const { fontScale } = useWindowDimensions();
  const now = useMinute();
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  // The step before has touched every field, and the day would be missed before it is asked for.
  const [hasTried, setHasTried] = useState(false);
  const { dateJoinedGroupUTC, weighInDay } = formState.values;
  const joined = dateJoinedGroupUTC ? dayjs(dateJoinedGroupUTC) : undefined;
  const join = (date: Date) => void formState.setFieldValue('dateJoinedGroupUTC', date.toISOString());

  return (
    <Question
      title={getMessage('buildProfile.groupDetails.title', { NAME: firstName })}
      description={getMessage('buildProfile.groupDetails.subtitle')}
    >
      {joined ? (
        <>
          <ValueCircle
            isLarge={fontScale > 1}
            editLabel={getMessage('weighIn.accessibility.edit')}
            onEdit={() => setIsPickerOpen(true)}
          >
            <Text maxFontSizeMultiplier={1.8} style={styles.weekday}>
              {joined.format(dateFormats.DDDD)}
            </Text>
            <Text maxFontSizeMultiplier={1.8} style={baseStyle.strong}>
              {joined.format(dateFormats.DoMMM)}
            </Text>
            <Text maxFontSizeMultiplier={1.8} style={baseStyle.formal}>
              {joined.format(dateFormats.YYYY)}
            </Text>
          </ValueCircle>
          <LocaleText id="buildProfile.groupDetails.weighInDay" style={stepStyles.prompt} />
          <ChoiceButtonRow
            labels={dayLabels}
            selectedItem={groupDayData.findIndex(({ value }) => value === String(weighInDay))}
            onChildSelected={(position) =>
              void formState.setFieldValue('weighInDay', groupDayData[position]?.value)
            }
            testTag={testIds.GROUP_DAY_OPTIONS}
            style={stepStyles.cloud}
          />
        </>
      ) : (
        <View style={styles.dates}>
          <CapsuleDateButton
            label={getMessage('buildProfile.groupDetails.today')}
            onPress={() => join(new Date())}
            testID={testIds.GROUP_DETAILS_TODAY}
          />
          <CapsuleDateButton
            label={getMessage('buildProfile.groupDetails.yesterday')}
            onPress={() => join(dayjs().subtract(1, 'day').toDate())}
            testID={testIds.GROUP_DETAILS_YESTERDAY}
          />
          <CapsuleDateButton
            label={getMessage('buildProfile.groupDetails.other')}
            onPress={() => setIsPickerOpen(true)}
            isOpen={isPickerOpen}
            testID={testIds.GROUP_DETAILS_OTHER}
          />
        </View>
      )}
      {hasTried && <FieldError formState={formState} field={joined ? 'weighInDay' : 'dateJoinedGroupUTC'} />}
      <NextButton
        onPress={() => {
          setHasTried(true);
          void formState.handleSubmit();
        }}
      />
      <ModalDatePicker
        isVisible={isPickerOpen}
        date={joined?.toDate()}
        maximumDate={new Date(now)}
        onConfirm={(date) => {
          setIsPickerOpen(false);
          join(date);
        }}
        onCancel={() => setIsPickerOpen(false)}
      />
    </Question>
  );
};

const styles = StyleSheet.create({
  dates: { flexDirection: 'row', flexWrap: 'wrap' },
  weekday: { ...baseStyle.formal, color: colors.brandRed },
});

import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import { dateFormats } from '@/config/dateFormats';
import { EnhancedField } from '@/forms/fields/EnhancedField';
import { FormDatePicker } from '@/forms/fields/FormDatePicker';
import { figureStyles, useStartButtonStyle } from '@/forms/measures/figureStyles';
import { ValueCircle } from '@/forms/measures/ValueCircle';
import { createRequiredRule } from '@/forms/rules/createSimpleRequiredValidation';
import { earliestJourneyStart } from '@/forms/rules/dates';
import { type BoundFormProps, enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { formValueSelector } from '@/forms/state/formSelectors';
import { measurementFields } from '@/forms/tables/formFieldNames';
import { formNames } from '@/forms/tables/formNames';
import { getMessage } from '@/messages/catalogue';
import { useMinute } from '@/platform/clock';
import { dayjs } from '@/platform/dates';
import { useAppSelector } from '@/store/hooks';
import { TextButton } from '@/ui/buttons/TextButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { appTheme } from '@/ui/theme/appTheme';
import { JourneyPage } from './JourneyPage';
import type { StepPlace } from './journeyPages';
import { journeyStyles } from './journeyStyles';

const { START_DATE } = measurementFields;
const { baseStyle, colors } = appTheme;

type StartDateProps = { place: StepPlace; handleNext: (startDate: Date) => void };

const StartDate = ({ form, handleSubmit, place }: StartDateProps & BoundFormProps) => {
  const birthday = useAppSelector((state) => userProfileSelector(state)?.dateOfBirth);
  const date = useAppSelector(formValueSelector(form, START_DATE)) as Date | undefined;
  const startButton = useStartButtonStyle();
  const now = useMinute();
  const [isPicking, setIsPicking] = useState(false);
  const open = () => setIsPicking(true);
  const close = () => setIsPicking(false);

  return (
    <JourneyPage place={place} onNext={handleSubmit} isNextDisabled={!date}>
      <LocaleText id="firstWeighIn.startDate.title" accessibilityRole="header" style={journeyStyles.title} />
      <LocaleText id="firstWeighIn.startDate.info" style={journeyStyles.info} />
      <View style={journeyStyles.input}>
        {date ? (
          <ValueCircle editLabel={getMessage('weighIn.accessibility.edit')} onEdit={open}>
            <Text maxFontSizeMultiplier={1} style={figureStyles.large}>
              {dayjs(date).format(dateFormats.DDMM)}
            </Text>
            <Text maxFontSizeMultiplier={1} style={styles.year}>
              {dayjs(date).format(dateFormats.YYYY)}
            </Text>
          </ValueCircle>
        ) : (
          <TextButton
            type="primary"
            text={getMessage('firstWeighIn.startDate.addStartDate')}
            onPress={open}
            style={startButton}
          />
        )}
        <EnhancedField
          name={START_DATE}
          component={FormDatePicker}
          isVisible={isPicking}
          minimumDate={earliestJourneyStart(birthday)}
          maximumDate={new Date(now)}
          onChange={close}
          onCancel={close}
        />
      </View>
    </JourneyPage>
  );
};

export const StartDateContainer = enhancedFormBinder<{ startDate: Date }, StartDateProps, Date>(
  {
    form: formNames.START_DATE,
    onSubmit: ({ startDate }) => startDate,
    onSubmitSuccess: (startDate, _dispatch, { handleNext }) => handleNext(startDate),
  },
  { [START_DATE]: { validators: [createRequiredRule(START_DATE)] } },
)(StartDate);

const styles = StyleSheet.create({ year: { ...baseStyle.formal, color: colors.darkTone } });

import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { MealCategory } from '@/common/diary/records';
import type { PlainMessageKey } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { AlertDialog } from '@/ui/dialogs/AlertDialog';
import { PageHeaderContainer } from '@/ui/header/PageHeaderContainer';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { MonthCalendar } from '../calendar/MonthCalendar';
import { ALL_MEALS, CopyPlanInfo } from './CopyPlanInfo';
import { copyMarks } from './copyMarks';

const { baseStyle, colors } = appTheme;

export type CalendarCopyDayProps = {
  /** The day to copy. */
  activeDay: string;
  /** By id. */
  mealCategories: Record<string, MealCategory>;
  selectDay: (date: string) => Promise<void>;
  /** Resolves with whether the day to copy could be read. */
  copyDay: (to: string, mealCategoryIds: number[]) => Promise<boolean>;
};

const light = { color: colors.primaryLight };

/** Copies meals of one day to another. */
export const CalendarCopyDay = ({ activeDay, mealCategories, selectDay, copyDay }: CalendarCopyDayProps) => {
  const { getMessage, goBack } = useLocaleAndNavigation();
  const [target, setTarget] = useState<string>();
  const [mealsToCopy, setMealsToCopy] = useState<number[]>([]);
  const [error, setError] = useState<PlainMessageKey>();
  const [step, setStep] = useState<'choosing' | 'confirming' | 'copying'>('choosing');
  const categories = Object.values(mealCategories);

  const check = () => {
    if (!target) return setError('plannerCalendar.errors.selectTarget');
    if (mealsToCopy.length === 0) return setError('plannerCalendar.errors.selectMeals');
    setError(undefined);
    setStep('confirming');
  };

  const copy = async () => {
    if (!target) return;
    setStep('copying');
    const mealIds = mealsToCopy.includes(ALL_MEALS)
      ? []
      : mealsToCopy.flatMap((position) => categories[position - 1]?.id ?? []);
    const wasRead = await copyDay(target, mealIds);
    if (wasRead) await selectDay(target);
    setStep('choosing');
    if (wasRead) goBack();
  };

  const isCopying = step === 'copying';
  return (
    <View style={baseStyle.pageContainer}>
      <PageHeaderContainer
        type={PageHeaderType.SUB_PAGE}
        text={getMessage('copyPlanInfo.copyDay')}
        leftButtonType={PageHeaderButtonType.BACK}
      />
      <ScrollView contentContainerStyle={styles.page}>
        <MonthCalendar
          startDate={activeDay}
          marks={{
            [activeDay]: { container: copyMarks.copyFrom, text: light },
            ...(target && { [target]: { container: copyMarks.copyTo, text: light, isSelected: true } }),
          }}
          onDayPress={(date) => setTarget(date === target ? undefined : date)}
        />
        <CopyPlanInfo
          mealNames={categories.map(({ name }) => name)}
          mealsToCopy={mealsToCopy}
          setMealsToCopy={setMealsToCopy}
        />
        {error && (
          <Text accessibilityRole="alert" style={styles.error}>
            {getMessage(error)}
          </Text>
        )}
        <TextButton type="primary" text={getMessage('copyPlanInfo.copy')} onPress={check} />
      </ScrollView>
      <AlertDialog
        visible={step !== 'choosing'}
        icon={isCopying && <ActivityIndicator color={colors.brandRed} />}
        iconStyle={styles.progress}
        title={getMessage('plannerCalendar.alert.title')}
        description={getMessage('plannerCalendar.alert.description')}
        cancelButtonText={getMessage('plannerCalendar.alert.cancel')}
        // What has begun can't be called off.
        onCancelPress={isCopying ? undefined : () => setStep('choosing')}
        okButtonText={getMessage('plannerCalendar.alert.confirm')}
        onOkPress={copy}
        disabled={isCopying}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { padding: size(4), gap: size(5), paddingBottom: size(10) },
  error: { ...baseStyle.errorLabel, textAlign: 'center' },
  progress: { marginTop: size(5) },
});

import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { MealCategory } from '@/common/diary/records';
import type { PlainMessageKey } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { AlertText } from '@/ui/controls/AlertText';
import { AlertDialog } from '@/ui/dialogs/AlertDialog';
import { PageHeaderContainer } from '@/ui/header/PageHeaderContainer';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { useWrite } from '@/ui/loading/useWrite';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { MonthCalendar } from '../calendar/MonthCalendar';
import { ALL_MEALS, CopyPlanInfo } from './CopyPlanInfo';
import { CANCELLED } from './copyDay';
import { copyMarks } from './copyMarks';

const { baseStyle, colors } = appTheme;

export type CalendarCopyDayProps = {
  /** The day to copy. */
  activeDay: string;
  /** By id. */
  mealCategories: Record<string, MealCategory>;
  selectDay: (date: string) => void;
  /** Resolves with whether the copy was asked for. */
  copyDay: (to: string, mealCategoryIds: number[], cancelled: Promise<typeof CANCELLED>) => Promise<boolean>;
};

const light = { color: colors.primaryLight };

/** Copies meals of one day to another. */
export const CalendarCopyDay = ({ activeDay, mealCategories, selectDay, copyDay }: CalendarCopyDayProps) => {
  const { getMessage, goBack } = useLocaleAndNavigation();
  const [target, setTarget] = useState<string>();
  const [mealsToCopy, setMealsToCopy] = useState<number[]>([]);
  const [error, setError] = useState<PlainMessageKey>();
  const [isAsking, setIsAsking] = useState(false);
  const categories = Object.values(mealCategories);

  const check = () => {
    if (!target) return setError('plannerCalendar.errors.selectTarget');
    if (mealsToCopy.length === 0) return setError('plannerCalendar.errors.selectMeals');
    setError(undefined);
    setIsAsking(true);
  };

  const cancelCopy = useRef(() => {});
  const copying = useWrite(
    async (to: string, mealIds: number[]) => {
      const cancelled = new Promise<typeof CANCELLED>((resolve) => {
        cancelCopy.current = () => resolve(CANCELLED);
      });
      return (await copyDay(to, mealIds, cancelled)) && to;
    },
    {
      failure: 'toldByThunk',
      onDone: (to) => {
        setIsAsking(false);
        if (to) selectDay(to);
        goBack();
      },
      onFailed: () => setIsAsking(false),
    },
  );

  const copy = () => {
    const mealIds = mealsToCopy.includes(ALL_MEALS)
      ? []
      : mealsToCopy.flatMap((position) => categories[position - 1]?.id ?? []);
    if (target) copying.run(target, mealIds);
  };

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
        {error && <AlertText style={styles.error}>{getMessage(error)}</AlertText>}
        <ActionButton
          type="primary"
          isRunning={copying.isPending}
          text={getMessage('copyPlanInfo.copy')}
          onPress={check}
        />
      </ScrollView>
      <AlertDialog
        visible={isAsking}
        title={getMessage('plannerCalendar.alert.title')}
        description={getMessage('plannerCalendar.alert.description')}
        cancelButtonText={getMessage('plannerCalendar.alert.cancel')}
        // What has been sent goes on, and the banner tells how it ends.
        onCancelPress={() => {
          cancelCopy.current();
          setIsAsking(false);
        }}
        okButtonText={getMessage('plannerCalendar.alert.confirm')}
        onOkPress={copy}
        isRunning={copying.isPending}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { padding: size(4), gap: size(5), paddingBottom: size(10) },
  error: { ...baseStyle.errorLabel, textAlign: 'center' },
});

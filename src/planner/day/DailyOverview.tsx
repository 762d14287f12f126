import { useDeferredValue, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { nextDay, previousDay } from '@/common/diary/dates';
import type { MealSection } from '@/common/diary/mealSections';
import type { ActiveMealCategory } from '@/common/diary/plannerSlice';
import type {
  DayRow,
  DayTotals,
  ItemIds,
  MealCategory,
  PlannedDay,
  PlannedItem,
} from '@/common/diary/records';
import { dateFormats } from '@/config/dateFormats';
import { screenIds } from '@/config/screenIds';
import { useOnLeave } from '@/navigation/leaving';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { moveScreenReaderFocus } from '@/platform/accessibility/screenReaderFocus';
import { dayjs } from '@/platform/dates';
import { PageHeaderContainer } from '@/ui/header/PageHeaderContainer';
import { PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { Loaded } from '@/ui/loading/Loaded';
import { LoadingOverlay } from '@/ui/loading/LoadingOverlay';
import { Spinner } from '@/ui/loading/Spinner';
import type { Load } from '@/ui/loading/useLoad';
import { useWrite } from '@/ui/loading/useWrite';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { clipped } from '@/ui/theme/clipped';
import { hexWithAlphaComponent } from '@/ui/theme/hexWithAlphaComponent';
import { AwardBlock } from '../awards/AwardBlock';
import { AwardCelebration } from '../awards/AwardCelebration';
import { AwardDialogs } from '../awards/AwardDialogs';
import type { DayAwards } from '../awards/useDayAwards';
import { DeleteQuestion } from '../edit/DeleteQuestion';
import { EditableMealSections } from '../edit/EditableMealSections';
import { EditPlanMenuBar } from '../edit/EditPlanMenuBar';
import { useEditMode } from '../edit/useEditMode';
import { DailyOverviewDatePicker } from '../header/DailyOverviewDatePicker';
import { DailyOverviewPlanHeaderBar, PlannerCategoryTypes } from '../header/DailyOverviewPlanHeaderBar';
import { MealSections } from '../meals/MealSections';
import { CalciumNotification } from '../notices/CalciumNotification';
import { useCalciumNotificationDismissal } from '../notices/useCalciumNotificationDismissal';
import { WearablesNotice } from '../notices/WearablesNotice';
import { DailyOverviewRoundels } from '../roundels/DailyOverviewRoundels';
import { ActivitySection } from './ActivitySection';
import { ActivityVideoHint } from './ActivityVideoHint';
import { DayPopup, type Popup } from './DayPopup';
import { FloatingActionButton } from './FloatingActionButton';
import { type Option, OptionsMenu } from './OptionsMenu';
import { type AllowanceWarningProps, useAllowanceWarning } from './useAllowanceWarning';
import { usePlannerOptions } from './usePlannerOptions';

const { baseStyle, colors } = appTheme;

type DailyOverviewProps = AllowanceWarningProps & {
  day: PlannedDay | undefined;
  /** The same object until a figure changes. */
  foodTotals: DayTotals | undefined;
  activityTotals: { completedDailyActivityMins: number; plannedDailyActivityMins: number };
  items: DayRow[];
  sections: MealSection[];
  /** As the side screens take them. */
  mealCategories: Record<string, MealCategory>;
  dayLoad: Load;
  awards: DayAwards;
  isBreastfeeding: boolean;
  connectedWearable: string | undefined;
  selectDay: (date: string) => void;
  updateActiveMealCategory: (category: ActiveMealCategory) => void;
  /** Must stay the same function, as every row depends on it. */
  removeItem: (item: PlannedItem, date: string) => Promise<unknown>;
  removeItems: (ids: ItemIds) => Promise<boolean>;
  resetDay: (dayId: string) => Promise<unknown>;
  /** Resolves with whether an existing day has changed its type. */
  switchPlanType: (isPX: boolean) => Promise<boolean>;
};

type Mode = 'plannerMenu' | 'activityMenu' | 'addMenu' | 'editing';

/** One day of the member's plan. */
export const DailyOverview = (props: DailyOverviewProps) => {
  const { activeDay, awards, day, dayLoad, dayTotal, items } = props;
  // Called as `props.…`, they would make whatever holds them depend on every property.
  const { selectDay, updateActiveMealCategory } = props;
  // The date and the figures answer a tap at once, however many rows follow.
  const sections = useDeferredValue(props.sections);
  const { getMessage, goToPage } = useLocaleAndNavigation();
  const calcium = useCalciumNotificationDismissal();
  // One at a time: each covers or replaces the others' way out. A card lies over all of them.
  const [mode, setMode] = useState<Mode>();
  const [popup, setPopup] = useState<Popup>();
  const leaveMode = () => setMode(undefined);
  const editMode = useEditMode({ items, removeItems: props.removeItems, onEnd: leaveMode });
  const isEditing = mode === 'editing';
  useOnLeave(isEditing ? editMode.end : undefined);
  const [isModalHidden, setIsModalHidden] = useState(true);
  const planChange = useAllowanceWarning(props, isModalHidden);
  const reset = useWrite(props.resetDay, { subject: activeDay, failure: 'toldByThunk' });
  const planSwitch = useWrite(props.switchPlanType, {
    subject: activeDay,
    failure: 'toldByThunk',
    onDone: planChange,
  });
  const optionsButton = useRef<View>(null);

  const isPX = day?.isPX ?? false;
  const calciumRecommended = dayTotal?.displayCalciumWarning;
  const longDate = dayjs(activeDay).format(dateFormats.ddddDoMMMMYYYY);

  // Ticks and questions belong to their day, and another may come while the app sleeps.
  const [drawnDay, setDrawnDay] = useState(activeDay);
  if (drawnDay !== activeDay) {
    setDrawnDay(activeDay);
    setPopup(undefined);
    editMode.forgetDay();
  }

  const modalEvents = {
    onModalShow: () => setIsModalHidden(false),
    onModalHide: () => setIsModalHidden(true),
  };

  const isFree = isModalHidden && !popup && !awards.asked;

  const toggle = (menu: Mode) => setMode(mode === menu ? undefined : menu);
  const onMealCategoryPress = (category: MealCategory) => {
    toggle('addMenu');
    updateActiveMealCategory(category);
  };
  const togglePlannerMenu = () => {
    if (mode === 'plannerMenu') moveScreenReaderFocus(optionsButton.current);
    toggle('plannerMenu');
  };
  const toggleActivityMenu = () => toggle('activityMenu');
  const closingMenu = ({ onPress, ...option }: Option): Option => ({
    ...option,
    onPress: () => {
      leaveMode();
      onPress();
    },
  });

  const plannerOptions = usePlannerOptions({
    activeDay,
    isPX,
    isChanging: reset.isPending || planSwitch.isPending,
    items,
    dayTotal,
    mealCategories: props.mealCategories,
    selectDay,
    editFood: () => setMode('editing'),
    ask: setPopup,
  });
  const activityOptions: Option[] = [
    ...awards.options.map(closingMenu),
    {
      label: props.connectedWearable ? 'disconnectDevice' : 'connectDevice',
      onPress: () => goToPage(screenIds.CONNECTIONS_LANDING),
    },
  ];

  return (
    <View style={styles.screen}>
      <PageHeaderContainer type={PageHeaderType.TAB_PAGE} text={getMessage('screenTitle')} />
      <View aria-hidden={mode !== undefined && !isEditing} style={styles.day}>
        <DailyOverviewDatePicker
          dataToDisplay={longDate}
          onLeftButtonPress={() => selectDay(previousDay(activeDay))}
          onRightButtonPress={() => selectDay(nextDay(activeDay))}
          onCalendarButtonPress={() => setPopup({ kind: 'calendar' })}
        />
        <View style={styles.roundels}>
          {props.foodTotals && sections.length > 0 && dayLoad.status !== 'failed' ? (
            <DailyOverviewRoundels
              foodTotals={props.foodTotals}
              activityTotals={props.activityTotals}
              onRoundelPress={(localeId, color, iconProps, used, allowed) =>
                setPopup({
                  kind: 'explainer',
                  content: {
                    localeId,
                    color,
                    iconProps,
                    categoryAllowanceUsed: used,
                    categoryAllowanceAvailable: allowed,
                  },
                })
              }
            />
          ) : (
            <Loaded key={activeDay} load={dayLoad} />
          )}
          {(reset.mustWait || planSwitch.mustWait) && (
            <Spinner containerStyle={styles.changing} color={colors.brandRed} />
          )}
        </View>
        {calciumRecommended && !calcium.isNotificationDismissedForDate(activeDay) && (
          <CalciumNotification onDismiss={() => calcium.dismissNotificationForDate(activeDay)} />
        )}
        <ScrollView
          testID={testIds.PLANNED_DAY_SCROLL_VIEW}
          style={styles.scroll}
          contentContainerStyle={styles.content}
        >
          <WearablesNotice />
          {isEditing ? (
            <EditableMealSections
              sections={sections}
              selected={editMode.selected}
              onToggle={editMode.toggleSelectedItem}
            />
          ) : (
            <>
              <DailyOverviewPlanHeaderBar
                type={PlannerCategoryTypes.FOOD}
                isPX={isPX}
                accessibilityLabel={getMessage('PlannerHeaderBar.plannerOptions')}
                testID={testIds.EXTRA_OPTIONS_MENU}
                elementRef={optionsButton}
                onPress={togglePlannerMenu}
              />
              <MealSections sections={sections} onRemove={props.removeItem} onAdd={onMealCategoryPress} />
              {/* Comes with the meals above it, which would else push it down. */}
              {(sections.length > 0 || dayLoad.status !== 'loading') && (
                <ActivitySection
                  onOptionsPress={toggleActivityMenu}
                  awardBlock={<AwardBlock {...awards} />}
                />
              )}
            </>
          )}
        </ScrollView>
      </View>

      {isEditing && (
        <EditPlanMenuBar
          disabled={editMode.selected.size === 0}
          cancelEditFood={editMode.end}
          deleteSelected={() => editMode.ask('selected')}
          deleteAll={() => editMode.ask('all')}
        />
      )}
      <OptionsMenu
        showing={mode === 'plannerMenu'}
        onClose={togglePlannerMenu}
        titleLocale="editMenu.topBar.elanto"
        options={plannerOptions.map(closingMenu)}
      />
      <OptionsMenu
        showing={mode === 'activityMenu'}
        onClose={toggleActivityMenu}
        titleLocale="editMenu.topBar.activity"
        options={activityOptions}
      />

      <DayPopup
        popup={popup}
        onClose={() => setPopup(undefined)}
        {...modalEvents}
        longDate={longDate}
        isBreastfeeding={props.isBreastfeeding}
        selectDay={selectDay}
        onReset={() => day && reset.run(day.id)}
        onSwitchPlanType={planSwitch.run}
      />

      {mode === 'addMenu' && <View style={styles.backdrop} />}
      {(mode === 'addMenu' || mode === undefined) && (
        <FloatingActionButton
          visible={mode === 'addMenu'}
          onChange={(isOpen) => setMode(isOpen ? 'addMenu' : undefined)}
          clearActiveMealCategory={() => updateActiveMealCategory({ id: null, name: null })}
        />
      )}
      <DeleteQuestion editMode={editMode} longDate={longDate} />
      <ActivityVideoHint isFree={isFree} {...modalEvents} />
      <AwardDialogs {...awards} activeDay={activeDay} />
      <AwardCelebration
        isFree={isFree && !awards.isLoading}
        {...modalEvents}
        onMovessaStart={awards.onMovessaStart}
      />
      <LoadingOverlay visible={awards.isLoading} />
    </View>
  );
};

const ROUNDELS_HEIGHT = 122;

const styles = StyleSheet.create({
  screen: { ...baseStyle.pageContainer, ...clipped },
  day: { flex: 1 },
  // Days without totals yet keep their place, so that nothing jumps.
  roundels: { minHeight: ROUNDELS_HEIGHT, justifyContent: 'center' },
  changing: { ...StyleSheet.absoluteFill, backgroundColor: hexWithAlphaComponent(colors.primaryLight, 0.8) },
  scroll: { flex: 1 },
  content: clipped,
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.primaryDark, opacity: 0.9 },
});

import { useDeferredValue, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform, ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { dateFormats } from '../../config/dateFormats';
import { screenIds } from '../../config/screenIds';
import { dayjs } from '../../platform/dates';
import { useLocaleAndNavigation } from '../../platform/navigation/localeAndNavigation';
import { moveScreenReaderFocus } from '../../platform/screenReaderFocus';
import { systemAlert } from '../../platform/systemAlert';
import { PageHeaderContainer } from '../../ui/controls/PageHeaderContainer';
import { PageHeaderType } from '../../ui/controls/pageHeaderTypes';
import { TransparentModal } from '../../ui/controls/TransparentModal';
import { testIds } from '../../ui/inputs/testIds';
import { appTheme } from '../../ui/theme/appTheme';
import { PlannerNavigationCalendar } from '../calendar/PlannerNavigationCalendar';
import { DeleteQuestion } from '../edit/DeleteQuestion';
import { EditableMealSections } from '../edit/EditableMealSections';
import { EditPlanMenuBar } from '../edit/EditPlanMenuBar';
import { type ItemIds, useEditMode } from '../edit/useEditMode';
import { FoodCategoryContent, type FoodCategoryContentProps } from '../explainer/FoodCategoryContent';
import { DailyOverviewDatePicker } from '../header/DailyOverviewDatePicker';
import { DailyOverviewPlanHeaderBar } from '../header/DailyOverviewPlanHeaderBar';
import { nextDay, previousDay } from '../header/neighbourDays';
import { MealSections } from '../meals/MealSections';
import type { MealSection } from '../meals/mealSections';
import { CalciumNotification } from '../notices/CalciumNotification';
import { useCalciumNotificationDismissal } from '../notices/useCalciumNotificationDismissal';
import type { ActiveMealCategory } from '../plannerSlice';
import type { DayRow, DayTotals, PlannedDay, PlannedItem } from '../records';
import { Roundels } from '../roundels/Roundels';
import { ActivitySection } from './ActivitySection';
import { ActivityVideoHint } from './ActivityVideoHint';
import { DayNotice } from './DayNotice';
import { FloatingActionButton } from './FloatingActionButton';
import { type Option, OptionsMenu } from './OptionsMenu';
import { PlanSelectionModal } from './PlanSelectionModal';
import { ResetPlanModal } from './ResetPlanModal';
import { checkZetLimit, isAllowanceReached } from './zetAllowance';

const { baseStyle, colors } = appTheme;

export type DailyOverviewProps = {
  componentId: string;
  activeDay: string;
  day: PlannedDay | undefined;
  /** A new object for every answer of the service. */
  dayTotal: DayTotals | undefined;
  /** The same object until a figure changes. */
  foodTotals: DayTotals | undefined;
  activityTotals: { completedDailyActivityMins: number; plannedDailyActivityMins: number };
  items: DayRow[];
  sections: MealSection[];
  /** As the side screens take them. */
  mealCategories: Record<string, unknown>;
  maxZetWarnings: string[];
  itemAdded: boolean;
  isConnected: boolean;
  hasLoadFailed: boolean;
  isBreastfeeding: boolean;
  connectedWearable: string | undefined;
  selectDay: (date: string) => Promise<void>;
  updateActiveMealCategory: (category: ActiveMealCategory) => void;
  resetItemAdded: () => void;
  updateMaxZetModal: (date: string) => void;
  removeMaxZetModal: (date: string) => void;
  removeItem: (item: PlannedItem) => Promise<void>;
  removeItems: (ids: ItemIds) => Promise<boolean>;
  resetDay: (dayId: string) => void;
  /** Resolves with whether an existing day has changed its type. */
  switchPlanType: () => Promise<boolean>;
};

type Popup = { kind: 'explainer'; content: FoodCategoryContentProps } | { kind: 'planType' | 'reset' };
type Menu = 'planner' | 'activity';

/** One day of the member's plan. */
export const DailyOverview = (props: DailyOverviewProps) => {
  const { activeDay, day, dayTotal, items } = props;
  // The date and the figures answer a tap at once, however many rows follow.
  const sections = useDeferredValue(props.sections);
  const { getMessage, goToPage } = useLocaleAndNavigation();
  const calcium = useCalciumNotificationDismissal();
  const editMode = useEditMode(items, props.removeItems);
  const [openMenu, setOpenMenu] = useState<Menu>();
  const [isAddMenuOpen, setIsAddMenuOpen] = useState(false);
  const [isCalendarOpen, setIsCalendarOpen] = useState(false);
  const [popup, setPopup] = useState<Popup>();
  const [isModalHidden, setIsModalHidden] = useState(true);
  const [hasPlanChanged, setHasPlanChanged] = useState(false);
  const optionsButton = useRef<View>(null);

  const isPX = day?.isPX ?? false;
  const hasItems = items.length > 0;
  const longDate = dayjs(activeDay).format(dateFormats.ddddDoMMMMYYYY);

  const selectDay = (date: string) => {
    editMode.forgetTicks();
    return props.selectDay(date);
  };

  const warnOfAllowance = () =>
    systemAlert({
      title: getMessage('dailyOverview.maxZetsModal.warning'),
      buttons: [
        {
          text: getMessage('dailyOverview.maxZetsModal.button'),
          onPress: () => props.updateMaxZetModal(activeDay),
        },
      ],
    });

  const takeTotals = useEffectEvent((totals: DayTotals) => {
    const isMarked = props.maxZetWarnings.includes(activeDay);
    const step = checkZetLimit(totals, isMarked, props.itemAdded);
    if (step === 'warn') warnOfAllowance();
    if (step === 'unmark') props.removeMaxZetModal(activeDay);
    if (props.itemAdded) props.resetItemAdded();
  });
  useEffect(() => {
    if (dayTotal) takeTotals(dayTotal);
  }, [dayTotal]);

  const checkAfterPlanChange = useEffectEvent(() => {
    if (dayTotal && isAllowanceReached(dayTotal)) warnOfAllowance();
    setHasPlanChanged(false);
  });
  useEffect(() => {
    // A second pop-up over one that is still fading out would be lost.
    if (hasPlanChanged && isModalHidden) checkAfterPlanChange();
  }, [hasPlanChanged, isModalHidden]);

  const closePopup = () => setPopup(undefined);
  const modalEvents = {
    onModalShow: () => setIsModalHidden(false),
    onModalHide: () => setIsModalHidden(true),
  };

  const togglePlannerMenu = () => {
    if (openMenu === 'planner') moveScreenReaderFocus(optionsButton.current);
    setOpenMenu(openMenu === 'planner' ? undefined : 'planner');
  };
  const toggleActivityMenu = () => setOpenMenu(openMenu === 'activity' ? undefined : 'activity');
  const closingMenu = (action: () => void) => () => {
    setOpenMenu(undefined);
    action();
  };

  const plannerOptions: Option[] = [
    { label: isPX ? 'elanto' : 'elantoPX', onPress: closingMenu(() => setPopup({ kind: 'planType' })) },
    {
      label: 'copyPlan',
      disabled: !hasItems,
      onPress: closingMenu(() =>
        goToPage(screenIds.CALENDAR_COPY_DAY, {
          passProps: { activeDay, mealCategories: props.mealCategories, selectDay },
        }),
      ),
    },
    {
      label: 'editFood',
      disabled: !hasItems,
      testID: testIds.EDIT_DAY_BUTTON,
      onPress: closingMenu(editMode.begin),
    },
    {
      label: 'foodView',
      onPress: closingMenu(() =>
        goToPage(screenIds.VITTARA_VIEW, { passProps: { items, activeDay, dayTotal } }),
      ),
    },
    {
      label: 'renameMealCategories',
      onPress: closingMenu(() =>
        goToPage(screenIds.RENAME_MEAL_CATEGORIES, {
          passProps: { userMealCategories: props.mealCategories },
        }),
      ),
    },
    { label: 'resetPlan', disabled: !hasItems, onPress: closingMenu(() => setPopup({ kind: 'reset' })) },
  ];
  const activityOptions: Option[] = [
    {
      label: props.connectedWearable ? 'disconnectDevice' : 'connectDevice',
      onPress: () => goToPage(screenIds.CONNECTIONS_LANDING),
    },
  ];

  return (
    <View style={styles.screen}>
      <PageHeaderContainer type={PageHeaderType.TAB_PAGE} text={getMessage('screenTitle')} />
      <View aria-hidden={openMenu !== undefined} style={styles.day}>
        <DailyOverviewDatePicker
          dataToDisplay={longDate}
          onLeftButtonPress={() => selectDay(previousDay(activeDay))}
          onRightButtonPress={() => selectDay(nextDay(activeDay))}
          onCalendarButtonPress={() => setIsCalendarOpen(true)}
        />
        <View style={styles.roundels}>
          {props.foodTotals && sections.length > 0 ? (
            <Roundels
              foodTotals={props.foodTotals}
              activityTotals={props.activityTotals}
              componentId={props.componentId}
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
            <DayNotice
              key={activeDay}
              isConnected={props.isConnected}
              hasFailed={props.hasLoadFailed}
              onRetry={() => selectDay(activeDay)}
            />
          )}
        </View>
        {dayTotal?.displayCalciumWarning && !calcium.isNotificationDismissedForDate(activeDay) && (
          <CalciumNotification onDismiss={() => calcium.dismissNotificationForDate(activeDay)} />
        )}
        <ScrollView
          testID={testIds.PLANNED_DAY_SCROLL_VIEW}
          style={styles.scroll}
          contentContainerStyle={styles.content}
        >
          {editMode.isEditing ? (
            <EditableMealSections
              sections={sections}
              selected={editMode.selected}
              onToggle={editMode.toggle}
            />
          ) : (
            <>
              <DailyOverviewPlanHeaderBar
                type="food"
                isPX={isPX}
                accessibilityLabel={getMessage('PlannerHeaderBar.plannerOptions')}
                testID={testIds.EXTRA_OPTIONS_MENU}
                elementRef={optionsButton}
                onPress={togglePlannerMenu}
              />
              <MealSections
                sections={sections}
                onRemove={props.removeItem}
                onAdd={(category) => {
                  setIsAddMenuOpen(!isAddMenuOpen);
                  props.updateActiveMealCategory(category);
                }}
              />
              <ActivitySection onOptionsPress={toggleActivityMenu} />
            </>
          )}
        </ScrollView>
      </View>

      {editMode.isEditing && (
        <EditPlanMenuBar
          disabled={editMode.selected.size === 0}
          cancelEditFood={editMode.end}
          deleteSelected={() => editMode.ask('selected')}
          deleteAll={() => editMode.ask('all')}
        />
      )}
      <OptionsMenu
        showing={openMenu === 'planner'}
        onClose={togglePlannerMenu}
        titleLocale="editMenu.topBar.elanto"
        options={plannerOptions}
      />
      <OptionsMenu
        showing={openMenu === 'activity'}
        onClose={toggleActivityMenu}
        titleLocale="editMenu.topBar.activity"
        options={activityOptions}
      />

      <TransparentModal
        visible={popup !== undefined}
        enableWhiteBackground
        onClose={popup?.kind === 'explainer' ? closePopup : undefined}
        {...modalEvents}
      >
        {popup?.kind === 'explainer' && <FoodCategoryContent {...popup.content} />}
        {popup?.kind === 'planType' && (
          <PlanSelectionModal
            isPX={isPX}
            isBreastfeeding={props.isBreastfeeding}
            onCancel={closePopup}
            onSwitch={async () => {
              closePopup();
              if (await props.switchPlanType()) setHasPlanChanged(true);
            }}
          />
        )}
        {popup?.kind === 'reset' && (
          <ResetPlanModal
            longDate={longDate}
            onCancel={closePopup}
            onReset={() => {
              if (day) props.resetDay(day.id);
              closePopup();
            }}
          />
        )}
      </TransparentModal>

      {isAddMenuOpen && <View style={styles.backdrop} />}
      {!editMode.isEditing && !openMenu && (
        <FloatingActionButton
          visible={isAddMenuOpen}
          onChange={setIsAddMenuOpen}
          clearActiveMealCategory={() => props.updateActiveMealCategory({ id: null, name: null })}
        />
      )}
      <DeleteQuestion editMode={editMode} longDate={longDate} />
      <ActivityVideoHint />
      {isCalendarOpen && (
        <TransparentModal visible enableWhiteBackground {...modalEvents}>
          <PlannerNavigationCalendar closeCalendar={() => setIsCalendarOpen(false)} selectDay={selectDay} />
        </TransparentModal>
      )}
    </View>
  );
};

const ROUNDELS_HEIGHT = 122;

// What only hides its overflow, such as closed menus and wide touch areas, a browser still scrolls to.
const clipped = { overflow: Platform.OS === 'web' ? 'clip' : 'hidden' } as ViewStyle;

const styles = StyleSheet.create({
  screen: { ...baseStyle.pageContainer, ...clipped },
  day: { flex: 1 },
  // Days without totals yet keep their place, so that nothing jumps.
  roundels: { minHeight: ROUNDELS_HEIGHT, justifyContent: 'center' },
  scroll: { flex: 1 },
  content: clipped,
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.primaryDark, opacity: 0.9 },
});

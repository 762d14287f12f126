import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DataLayerKeys } from '@/analytics/dataLayerConstants';
import type { PlannedActivity } from '@/common/diary/records';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useMinute } from '@/platform/clock';
import { TextButton } from '@/ui/buttons/TextButton';
import { EditMenu } from '@/ui/dialogs/EditMenu';
import { MenuItem } from '@/ui/dialogs/MenuItem';
import { TransparentModal } from '@/ui/dialogs/TransparentModal';
import { PageHeaderContainer } from '@/ui/header/PageHeaderContainer';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { iconNames } from '@/ui/icons/iconNames';
import { Loaded } from '@/ui/loading/Loaded';
import { LoadingOverlay } from '@/ui/loading/LoadingOverlay';
import type { Load } from '@/ui/loading/useLoad';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { clipped } from '@/ui/theme/clipped';
import { AwardModalCard } from '../awardCards/AwardModalCard';
import { AwardModalInfoCard } from '../awardCards/AwardModalInfoCard';
import { CancelAwardAlert } from '../awardCards/CancelAwardAlert';
import { useAwardChange } from '../awardCards/useAwardChange';
import { isAwardExpired } from '../goals/awardWeeks';
import { type ActivityGoal, ActivityGoalTypeStrings, type GoalsById, isCommitted } from '../goals/records';
import { AwardWeek } from './AwardWeek';
import { useAwardWeeks } from './useAwardWeeks';

const { baseStyle, colors } = appTheme;

const cardEvents = {
  expired: DataLayerKeys.AWARD_FAILED_POP_UP,
  criteriaWarning: DataLayerKeys.AWARD_CRITERIA_NOT_MET_POP_UP,
  restart: DataLayerKeys.AWARD_RESTART_POP_UP,
  info: DataLayerKeys.AWARD_INFO_POP_UP,
};
export type SummaryCard = keyof typeof cardEvents;

type AwardSummaryProps = {
  currentActivityGoal: ActivityGoal;
  awardActivities: PlannedActivity[];
  load: Load;
  movessaAwards: GoalsById | undefined;
  /** Whether these two cards may open by themselves. */
  showAwardExpiredModal: boolean;
  showCriteriaWarningModal: boolean;
  isCancelling: boolean;
  onCancelAward: () => void;
  onAddActivity: () => void;
  onCardClosed: (card: SummaryCard) => void;
  popUpIconEvent: (key: string, value: string) => void;
};

/** The award under way, week by week. */
export const AwardSummary = ({
  currentActivityGoal: goal,
  awardActivities,
  load,
  ...props
}: AwardSummaryProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const { bottom } = useSafeAreaInsets();
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const [isCancelAsked, setIsCancelAsked] = useState(false);
  const [askedCard, setAskedCard] = useState<SummaryCard>();

  const now = useMinute();
  const isExpiredDue = props.showAwardExpiredModal && isAwardExpired(goal, now);
  const { isCriteriaDue, showFirstUnmetWeek, ...weeks } = useAwardWeeks({
    goal,
    awardActivities,
    now,
    isLoaded: load.status === 'loaded',
    isExpiredDue,
    mayWarn: props.showCriteriaWarningModal,
  });
  const card = isExpiredDue ? 'expired' : isCriteriaDue ? 'criteriaWarning' : askedCard;
  const AWARD_NAME = ActivityGoalTypeStrings[goal.activityGoalType] ?? '';
  const title = getMessage('movessa.awardName', { AWARD_NAME });

  const report = useEffectEvent((shown: SummaryCard) => props.popUpIconEvent(cardEvents[shown], title));
  useEffect(() => {
    if (card) report(card);
  }, [card]);

  const closeModal = () => {
    if (card === 'criteriaWarning') showFirstUnmetWeek();
    if (card) props.onCardClosed(card);
    // A late answer closes the card that it belongs to, and no other.
    setAskedCard((asked) => (asked === card ? undefined : asked));
  };
  const closeCard = () => {
    if (card !== 'info') closeModal();
  };
  const { isOverdue, ...change } = useAwardChange(goal, closeCard, () => setIsMenuOpen(false));

  return (
    <View testID={testIds.MOVESSA_AWARD_SUMMARY} style={styles.screen}>
      <View aria-hidden={isMenuOpen} style={[styles.page, { paddingBottom: bottom }]}>
        <PageHeaderContainer
          type={PageHeaderType.TAB_PAGE}
          text={title}
          leftButtonType={PageHeaderButtonType.BACK}
          // What is won can be neither restarted nor given up.
          rightButtonType={isCommitted(goal) ? PageHeaderButtonType.OPTIONS : PageHeaderButtonType.NONE}
          onRightButtonPress={() => setIsMenuOpen(!isMenuOpen)}
        />
        <View style={styles.page}>
          <Loaded load={load}>
            <AwardWeek
              {...weeks}
              goal={goal}
              awardActivities={awardActivities}
              onInfoPressed={() => setAskedCard('info')}
            />
          </Loaded>
          <LoadingOverlay visible={load.isRefreshing} />
        </View>
        <TextButton
          type="primary"
          text={getMessage('movessa.addActivity')}
          onPress={props.onAddActivity}
          backgroundStyle={styles.square}
        />
      </View>

      <EditMenu
        showing={isMenuOpen}
        onClose={() => setIsMenuOpen(false)}
        titleLocale="editMenu.topBar.awards"
        accessibilityElementsHidden={!isMenuOpen}
        menuItemsContainerStyle={[styles.menu, { paddingBottom: bottom }]}
        menuItems={
          <>
            <MenuItem
              label="restart"
              icon={iconNames.BEFORE_LARGE}
              testID={testIds.RESTART_AWARD_EDIT_MENU_BUTTON}
              onPress={() => setAskedCard('restart')}
            />
            <MenuItem
              label="cancel"
              icon={iconNames.TRASH}
              testID={testIds.CANCEL_AWARD_EDIT_MENU_BUTTON}
              onPress={() => setIsCancelAsked(true)}
            />
          </>
        }
      />
      <TransparentModal
        visible={card !== undefined}
        enableWhiteBackground
        // An expired award wants an answer, but not from who has given one that doesn't get through.
        onClose={isExpiredDue && !isOverdue ? undefined : closeModal}
      >
        {card === 'info' && <AwardModalInfoCard currentActivityGoal={goal} />}
        {card && card !== 'info' && (
          <AwardModalCard
            {...change}
            variant={card}
            item={goal}
            movessaAwards={props.movessaAwards}
            closeModal={closeModal}
          />
        )}
      </TransparentModal>
      <CancelAwardAlert
        goal={goal}
        visible={isCancelAsked}
        isRunning={props.isCancelling}
        onOkPress={props.onCancelAward}
        onCancelPress={() => setIsCancelAsked(false)}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { ...baseStyle.pageContainer, ...clipped },
  page: { flex: 1 },
  square: { borderRadius: 0 },
  menu: { backgroundColor: colors.primaryLight },
});

import { useState } from 'react';
import { Text, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useMinute } from '@/platform/clock';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { createDate } from '../calendarDateUtils';
import { calculateDatepickerMinDate } from '../goals/pastAwards';
import { type ActivityGoal, ActivityGoalTypeStrings, type GoalsById } from '../goals/records';
import { AwardPicture } from './AwardPicture';
import { criteriaOf } from './awardCriteriaCopy';
import { cardStyles } from './cardStyles';
import { StartDateField } from './StartDateField';

type AwardCardVariant = 'restart' | 'expired' | 'criteriaWarning';

const texts = {
  restart: {
    title: 'MovessaCards.restartAward.restartTitle',
    description: 'MovessaCards.restartAward.restartDesc',
    restartButtonTitle: 'movessa.tryAgain.restartAward',
  },
  expired: {
    title: 'movessa.tryAgain.title',
    description: 'movessa.tryAgain.desc',
    restartButtonTitle: 'movessa.tryAgain.restartAward',
  },
  criteriaWarning: {
    title: 'movessa.criteriaWarning.title',
    description: 'movessa.criteriaWarning.desc',
    restartButtonTitle: undefined,
  },
  changeStartDate: {
    title: 'movessa.criteriaWarning.changeStartDate.title',
    description: 'movessa.criteriaWarning.changeStartDate.desc',
    restartButtonTitle: 'movessa.criteriaWarning.changeStartDate.start',
  },
} as const;

const getCardTitleAndDescription = (variant: AwardCardVariant, isChangeStartDateCard: boolean) =>
  texts[isChangeStartDateCard ? 'changeStartDate' : variant];

type AwardModalCardProps = {
  variant: AwardCardVariant;
  item: ActivityGoal;
  movessaAwards: GoalsById | undefined;
  running: 'restart' | 'cancel' | undefined;
  /** From a day, "YYYY-MM-DD". */
  restartAward: (start: string) => void;
  cancelAward: () => void;
  closeModal: () => void;
};

/** Restarts or gives up the award under way: when asked to, when it has run out, or when it falls behind. */
export const AwardModalCard = ({ variant, item, movessaAwards, running, ...on }: AwardModalCardProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const [awardStartDate, setAwardStartDate] = useState<Date>();
  const [isChangeStartDateCard, setIsChangeStartDateCard] = useState(false);
  const now = useMinute();
  const minDate = calculateDatepickerMinDate(item.activityGoalType, movessaAwards, now);
  const award = criteriaOf(item.activityGoalType);
  const { title, description, restartButtonTitle } = getCardTitleAndDescription(
    variant,
    isChangeStartDateCard,
  );
  const AWARD_NAME = (award && ActivityGoalTypeStrings[award.type]) ?? '';
  const buttonActive = running === undefined;
  const isRestartAward = variant === 'restart';
  const openChangeStartDate = () => setIsChangeStartDateCard(true);

  return (
    <View style={cardStyles.body}>
      {award && <AwardPicture source={award.img} />}
      <Text accessibilityRole="header" style={cardStyles.title}>
        {getMessage(title)}
      </Text>
      <Text style={cardStyles.text}>{getMessage(description, { AWARD_NAME })}</Text>
      {restartButtonTitle ? (
        <>
          <StartDateField
            awardStartDate={awardStartDate}
            handleDatePicked={setAwardStartDate}
            // An award that was won early may end after today, which is then the only day on offer.
            minimumDate={new Date(Math.min(+minDate, now))}
            maximumDate={new Date(now)}
            disabled={!buttonActive}
          />
          <ActionButton
            type="primary"
            text={getMessage(restartButtonTitle)}
            disabled={!buttonActive}
            isRunning={running === 'restart'}
            onPress={() => on.restartAward(createDate(awardStartDate))}
          />
        </>
      ) : (
        <>
          <TextButton
            type="primary"
            text={getMessage('movessa.criteriaWarning.addMoreActivity')}
            disabled={!buttonActive}
            onPress={on.closeModal}
          />
          <TextButton
            type="secondary"
            text={getMessage('movessa.criteriaWarning.changeDate')}
            disabled={!buttonActive}
            onPress={openChangeStartDate}
          />
        </>
      )}
      {!isRestartAward && !isChangeStartDateCard && (
        <ActionButton
          type="ghost"
          text={getMessage('movessa.tryAgain.cancelAward')}
          disabled={!buttonActive}
          isRunning={running === 'cancel'}
          onPress={on.cancelAward}
        />
      )}
    </View>
  );
};

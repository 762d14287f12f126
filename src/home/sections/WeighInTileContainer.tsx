import { weightUnitSelector } from '@/auth/account/accountSelectors';
import { accountStandingSelector } from '@/auth/account/accountStateProvider';
import { userProfileSelector, weighInCommitmentSelector } from '@/auth/profile/profileSelectors';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useMinute } from '@/platform/clock';
import { useAppSelector } from '@/store/hooks';
import { WeighInTile } from './WeighInTile';
import { getWeighInContentData } from './weighInContent';
import { weighInDataSelector } from './weighInData';

export const WeighInTileContainer = () => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  const weighInData = useAppSelector(weighInDataSelector);
  const { weighIns, currentJourney, isPregnant } = useAppSelector(userProfileSelector) ?? {};
  const targetWeight = useAppSelector(weighInCommitmentSelector) || null;
  const weightUnit = useAppSelector(weightUnitSelector);
  const { isOnlineMember } = useAppSelector(accountStandingSelector);
  const now = useMinute();

  const savedWeighIn = weighIns?.[0] ?? null;
  const { label, status } = getWeighInContentData(
    { ...weighInData, targetWeight, savedWeighIn },
    getMessage,
    now,
  );

  const handleWeighInPress = () => {
    const isFirstWeighIn = !savedWeighIn && currentJourney?.startDetailsConfirmed !== true;
    if (isOnlineMember && isFirstWeighIn) {
      goToPage(screenIds.FIRST_WEIGH_IN, { passProps: { startJourney: false } });
    } else if (isPregnant && !isOnlineMember) goToPage(screenIds.PREGNANT_WEIGH_IN);
    else goToPage(screenIds.WEIGH_IN);
  };

  return (
    <WeighInTile
      label={label}
      isAllowed={status.allow}
      targetWeight={targetWeight}
      weightUnit={weightUnit}
      onPress={handleWeighInPress}
    />
  );
};

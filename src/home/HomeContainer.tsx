import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { NotificationListenerContainer } from '@/account/notifications/NotificationListenerContainer';
import { userAccountSelector } from '@/auth/account/accountSelectors';
import { accountStandingSelector } from '@/auth/account/accountStateProvider';
import { GET_PROFILE } from '@/auth/profile/profileActions';
import { hasJourneyBegun, userProfileSelector } from '@/auth/profile/profileSelectors';
import { updateActiveDate } from '@/common/diary/plannerActions';
import { useIsInView } from '@/navigation/appearance';
import { useTabButtonViews } from '@/navigation/tabButtonViews';
import { dayjs } from '@/platform/dates';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { makeIsLoadingSelector } from '@/store/slices/async';
import type { AppThunk, RootState } from '@/store/types';
import { useIsAwaited } from '@/ui/loading/useIsAwaited';
import { colors } from '@/ui/theme/colors';
import { WearableSyncContainer } from '@/wearables/sync/WearableSync';
import { Home, type HomeProps } from './Home';
import { ProfileHeader } from './header/ProfileHeader';
import { trendingItemsSelector } from './homePage';
import { PlannerBannerOpener } from './PlannerBannerOpener';
import { StartUpPrompts } from './prompts/StartUpPrompts';
import { QuickActionListenerContainer } from './QuickActionListenerContainer';
import { Section } from './sections/Section';
import { weighInDataSelector } from './sections/weighInData';
import { OnboardingBanner } from './tour/OnboardingBanner';
import { useOnboarding } from './tour/useOnboarding';
import { useHomeLoads } from './useHomeLoads';
import { useReturnToApp } from './useReturnToApp';

const isProfileLoadingSelector = makeIsLoadingSelector(GET_PROFILE);

const journeySelector = (state: RootState): HomeProps['journey'] => {
  const profile = userProfileSelector(state);
  if (!profile) return 'missing';
  const { isOnlineMember, isGroupMember } = accountStandingSelector(state);
  if (isOnlineMember || (isGroupMember && hasJourneyBegun(profile))) return 'underWay';
  return isGroupMember ? 'toStart' : 'unknown';
};

/** The planner's day is saved, but food found from here belongs to today. */
const resetActiveDay = (): AppThunk => (dispatch, getState) => {
  const currentDate = dayjs().format('YYYY-MM-DD');
  if (getState().planner.activePlannedDay !== currentDate) dispatch(updateActiveDate(currentDate));
};

/** Stays mounted while the member is in other tabs, and so hosts what listens for the whole app. */
export const HomeContainer = () => {
  const dispatch = useAppDispatch();
  const account = useAppSelector(userAccountSelector);
  const { isOnlineMember } = useAppSelector(accountStandingSelector);
  const isPregnant = useAppSelector((state) => userProfileSelector(state)?.isPregnant);
  const journey = useAppSelector(journeySelector);
  const isProfileAwaited = useIsAwaited(isProfileLoadingSelector);
  const updateVersion = useAppSelector(({ app }) => (app.updateAvailable ? app.version : null));
  const weighInData = useAppSelector(weighInDataSelector);
  const trendingArticles = useAppSelector(trendingItemsSelector);

  const loads = useHomeLoads(isOnlineMember);
  const { QuickTour, ...onboarding } = useOnboarding();
  useReturnToApp();
  useEffect(() => dispatch(resetActiveDay()), [dispatch]);

  const isInView = useIsInView();
  const page = useRef<View>(null);
  const avatar = useRef<View>(null);
  const bell = useRef<View>(null);
  const tabs = useTabButtonViews();

  return (
    <View ref={page} collapsable={false} style={styles.page}>
      {account && (
        <>
          <ProfileHeader data={account} avatarRef={avatar} bellRef={bell} />
          <Home
            {...loads}
            userId={account.id}
            isOnlineMember={isOnlineMember}
            isPregnant={isPregnant}
            journey={journey === 'toStart' && isProfileAwaited ? 'unknown' : journey}
            updateVersion={updateVersion}
            trendingArticles={trendingArticles}
            onboardingBanner={
              onboarding.showOnboardingBanner && (
                <OnboardingBanner
                  bannerHandler={onboarding.startTour}
                  dismissBanner={onboarding.setOnboardingDismissed}
                />
              )
            }
          />
        </>
      )}
      {QuickTour && (
        <Section>
          <QuickTour
            anchors={{ page, avatar, bell, tabs }}
            isOnlineMember={isOnlineMember}
            onComplete={onboarding.complete}
            onStop={onboarding.stopTour}
          />
        </Section>
      )}
      <StartUpPrompts isHeld={!isInView || QuickTour !== undefined} />
      {account && <NotificationListenerContainer weighInData={weighInData} />}
      <QuickActionListenerContainer />
      <PlannerBannerOpener />
      <WearableSyncContainer />
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.primaryLight } });

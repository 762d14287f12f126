import type { ReactNode } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { AwardsPreviewContainer } from '@/common/awards/AwardsPreviewContainer';
import { useTabBarCover } from '@/navigation/tabBarCover';
import { StartJourney } from '@/progress/card/StartJourney';
import { WeightProgressContainer } from '@/progress/card/WeightProgressContainer';
import { DailyInspirationArticle } from '@/ui/inspiration/DailyInspirationArticle';
import { Loaded } from '@/ui/loading/Loaded';
import type { Load } from '@/ui/loading/useLoad';
import { testIds } from '@/ui/testIds';
import { colors } from '@/ui/theme/colors';
import { size } from '@/ui/theme/size';
import { GoalListContainer } from './goals/GoalListContainer';
import { CollapsibleView } from './sections/CollapsibleView';
import { homeCard } from './sections/homeCard';
import { QuickActionButtons } from './sections/QuickActionButtons';
import { Section } from './sections/Section';
import { TrendingArticles, type TrendingArticlesProps } from './sections/TrendingArticles';
import { UpdateAvailable } from './sections/UpdateAvailable';
import { WeighInTileContainer } from './sections/WeighInTileContainer';

export type HomeProps = {
  userId: string;
  isOnlineMember: boolean;
  isPregnant?: boolean;
  /** `missing` while no profile is held, `unknown` while one without a journey is read anew. */
  journey: 'underWay' | 'toStart' | 'unknown' | 'missing';
  profileLoad: Pick<Load, 'status' | 'data' | 'retry'>;
  onboardingBanner?: ReactNode;
  /** Of an update that the member has put off. */
  updateVersion?: string | null;
  trendingArticles: TrendingArticlesProps['items'];
  trendingLoad: TrendingArticlesProps['load'];
  isRefreshing: boolean;
  onRefresh: () => void;
};

/** What scrolls below the profile header. */
export const Home = ({
  userId,
  isOnlineMember,
  isPregnant,
  journey,
  profileLoad,
  onboardingBanner,
  updateVersion,
  trendingArticles,
  trendingLoad,
  isRefreshing,
  onRefresh,
}: HomeProps) => {
  const paddingBottom = useTabBarCover();
  return (
    <ScrollView
      testID={testIds.HOME_PAGE}
      contentContainerStyle={{ paddingBottom }}
      refreshControl={
        <RefreshControl
          refreshing={isRefreshing}
          onRefresh={onRefresh}
          tintColor={colors.brandRed}
          colors={[colors.brandRed]}
        />
      }
    >
      <View style={styles.headerFoot} />
      {onboardingBanner}
      {!!updateVersion && <UpdateAvailable updateVersion={updateVersion} />}
      {journey === 'missing' && (
        <View style={homeCard}>
          <Loaded load={profileLoad} />
        </View>
      )}
      {journey === 'toStart' && (
        <View style={styles.ownMargin}>
          <StartJourney />
        </View>
      )}
      {journey === 'underWay' && (
        <>
          <Section>
            <WeighInTileContainer />
          </Section>
          {!isPregnant && (
            <View style={styles.ownMargin}>
              <Section>
                <AwardsPreviewContainer userId={userId} isOwnUserProfile isHomeScreen />
              </Section>
            </View>
          )}
          <CollapsibleView
            id="appHome.dailyInspiration.myProgress"
            accessibilityLabelShow="appHome.dailyInspiration.accessibilityMyProgress.showButton"
            accessibilityLabelHide="appHome.dailyInspiration.accessibilityMyProgress.hideButton"
            testID={testIds.MY_PROGRESS}
            testIdShowHide={testIds.SHOW_HIDE_PROGRESS}
          >
            <Section>
              <WeightProgressContainer isOwnUserProfile isHomeScreen />
            </Section>
          </CollapsibleView>
        </>
      )}
      <CollapsibleView
        id="appHome.dailyInspiration.myActionPlan"
        accessibilityLabelShow="appHome.dailyInspiration.accessibilityMyActionPlan.showButton"
        accessibilityLabelHide="appHome.dailyInspiration.accessibilityMyActionPlan.hideButton"
        testID={testIds.MY_ACTION_PLAN}
        testIdShowHide={testIds.SHOW_HIDE_ACTION_PLAN}
      >
        <Section>
          <GoalListContainer />
        </Section>
      </CollapsibleView>
      <Section>
        <DailyInspirationArticle testID={testIds.DAILY_INSPIRATION} />
      </Section>
      <QuickActionButtons isOnlineMember={isOnlineMember} />
      <Section>
        <TrendingArticles items={trendingArticles} load={trendingLoad} isOnlineMember={isOnlineMember} />
      </Section>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  // The header's red runs on behind the first card.
  headerFoot: {
    height: size(12),
    marginBottom: -size(11),
    borderBottomLeftRadius: size(7),
    borderBottomRightRadius: size(7),
    backgroundColor: colors.brandRed,
  },
  ownMargin: { marginTop: -size(3) },
});

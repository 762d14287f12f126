import type { ReactNode } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { AwardsPreviewContainer } from '@/common/awards/AwardsPreviewContainer';
import { useTabBarCover } from '@/navigation/tabBarCover';
import { StartJourney } from '@/progress/card/StartJourney';
import { WeightProgressContainer } from '@/progress/card/WeightProgressContainer';
import { DailyInspirationArticle } from '@/ui/inspiration/DailyInspirationArticle';
import { testIds } from '@/ui/testIds';
import { colors } from '@/ui/theme/colors';
import { size } from '@/ui/theme/size';
import { GoalListContainer } from './goals/GoalListContainer';
import { CollapsibleView } from './sections/CollapsibleView';
import { QuickActionButtons } from './sections/QuickActionButtons';
import { Section } from './sections/Section';
import { TrendingArticles, type TrendingArticlesProps } from './sections/TrendingArticles';
import { UpdateAvailable } from './sections/UpdateAvailable';
import { WeighInTileContainer } from './sections/WeighInTileContainer';

export type HomeProps = {
  userId: string;
  isOnlineMember: boolean;
  isPregnant?: boolean;
  /** `unknown` while the profile is on its way. */
  journey: 'underWay' | 'toStart' | 'unknown';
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

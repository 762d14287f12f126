import { club, openAppAs, phone, settle } from '@tests/harness';
import { getNotifications } from '@/account/notifications/notificationActions';
import { getAllMovessaVideos, getMovessaHub } from '@/activity/videos/movessaVideoActions';
import { getPrivacySettings, getProfile } from '@/auth/profile/profileActions';
import { today } from '@/common/diary/dates';
import { getCustomFoods, getRecentFoods } from '@/common/diary/foodListActions';
import { bookmarkedFoodsQuery, customFoodsQuery, recentFoodsQuery } from '@/common/diary/foodListQueries';
import { getFoods } from '@/common/diary/foodSearchActions';
import { loadPlannedDay } from '@/common/diary/plannedDayActions';
import { getGoals } from '@/common/goals/goalActions';
import { getMemberFollowers } from '@/common/interactions/followingActions';
import { getUserInteractions } from '@/common/interactions/interactionActions';
import { getRecipes } from '@/common/search/recipeSearchActions';
import { getProfileCoverPhotos } from '@/common/search/staticContentActions';
import { getSuccessStories } from '@/common/search/successStoryActions';
import { getNewsFeed } from '@/community/api/feedActions';
import { getCommunityGroups } from '@/community/api/groupActions';
import { getCommunityTags } from '@/community/api/lookUpActions';
import { getFeaturePage, getFeatures, getFeatureTotalCount } from '@/content/features/featureActions';
import { getAboutPodcasts, getPodcasts } from '@/content/podcasts/podcastActions';
import { getZerofoodAllowance } from '@/food/estimator/zetsEstimatorActions';
import { getHomePage } from '@/home/homePage';
import type { AppThunk } from '@/store/types';
import { getUserFullWeighInHistory, getUserWeighIns } from '@/weighin/weighInActions';

// A row that a feed leaves out, or a failure that a thunk swallows, would show in no other test.
test('the app can read all that the stand-ins answer, to the last row', async () => {
  const { store } = await openAppAs('group');
  const reads: AppThunk<Promise<unknown>>[] = [
    ...Object.keys(club.state.community.profiles).map((id) => getProfile(true, id)),
    getPrivacySettings(),
    getUserWeighIns(),
    getUserFullWeighInHistory(),
    getUserInteractions(),
    getMemberFollowers('10002'),
    getProfileCoverPhotos(),
    loadPlannedDay(today()),
    getFoods({ query: 'chese' }),
    getFoods(bookmarkedFoodsQuery),
    getRecentFoods(recentFoodsQuery),
    getCustomFoods(customFoodsQuery),
    getRecipes({ limit: 100 }),
    getRecipes({ filters: 'recent' }),
    getZerofoodAllowance(),
    getNewsFeed({ limit: 600 }),
    getCommunityGroups(),
    getCommunityTags(),
    getSuccessStories({ limit: 100 }),
    getFeaturePage(),
    getFeatures({}, true),
    getFeatureTotalCount(),
    getPodcasts(),
    getPodcasts(true),
    getAboutPodcasts(),
    getGoals(),
    getNotifications(false, 100),
    getHomePage(),
    getMovessaHub(),
    getAllMovessaVideos({ query: '', sort: '', activityType: 0, movessaLevel: 0, segmentDuration: 0 }),
  ];
  for (const read of reads) await store.dispatch(read);
  await settle();
  expect(phone.reports()).toEqual([]);
});

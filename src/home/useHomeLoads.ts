/*
 * Starts the home page's loads and gives the page one status for its trending part, a retry and a
 * refresh. That status comes from the page record and, for online members, the trending posts; the
 * profile's load is handed back by itself. The other loads are only started here, and their
 * failures don't reach the returned status. The wearable import is the one that waits for others:
 * it needs the wearables, the earlier activities and the goals first.
 */
import { useEffect } from 'react';
import { checkAnyExistingCompletedActivities } from '@/activity/activities/appActivityActions';
import { trackMemberWeekDays } from '@/activity/goals/activityAwardTrackingActions';
import { getActivityGoals } from '@/activity/goals/plannerActivityAwardsActions';
import { checkForUpdate } from '@/auth/device/updateCheck';
import { requestProfile } from '@/auth/profile/profileActions';
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import { getRecipes } from '@/common/search/recipeActions';
import { getSuccessStories } from '@/common/search/successStoryActions';
import { getTrendingPosts } from '@/community/api/feedActions';
import { getCommunityTags } from '@/community/api/lookUpActions';
import { getMessage } from '@/messages/catalogue';
import { reportAs } from '@/platform/reporting/reportAs';
import { collectionViewIds } from '@/store/collections/collectionViewIds';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { useLoad } from '@/ui/loading/useLoad';
import { useWrite } from '@/ui/loading/useWrite';
import { loadWearables } from '@/wearables/loadWearables';
import { syncWearableIfNeeded } from '@/wearables/sync/syncWearableIfNeeded';
import { getCurrentWeighIn } from '@/weighin/weighInActions';
import { catchUpOnWeek } from './catchUpOnWeek';
import { getHomePage } from './homePage';

const REFRESH_FAILED = 'Home page refresh failed';
/**
 * Shared by both collections, each of which is asked for a single entry.
 */
const newest = { sort: '-latestActivityDate', limit: 1 };

const refreshHome =
  (isOnlineMember: boolean): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    // Only the weigh-in's answer becomes the result, but all three are waited for, and a rejection
    // of one rejects the refresh. For a group member the second entry is plain `false`, which
    // `Promise.all` passes through.
    const [isRead] = await Promise.all([
      dispatch(getCurrentWeighIn(true)),
      isOnlineMember && dispatch(getTrendingPosts(true)),
      dispatch(catchUpOnWeek()),
    ]);
    // Not awaited, so the refresh can end before these two do. That is why they need a `catch` of
    // their own: a rejection here can't reach the caller.
    Promise.all([
      dispatch(getRecipes(newest, false, collectionViewIds.TRENDING_RECIPES_ARTICLES)),
      dispatch(getSuccessStories(newest, false, collectionViewIds.TRENDING_SUCCESS_ARTICLES)),
    ]).catch(reportAs(REFRESH_FAILED));
    return isRead;
  };

/** Everything is asked for side by side, so that nothing that fails or hangs holds up the rest. */
export const useHomeLoads = (isOnlineMember: boolean) => {
  const isConnected = useAppSelector(({ network }) => network.isConnected);
  const isProfileMissing = useAppSelector((state) => !userProfileSelector(state));
  const profileLoad = useLoad(() => requestProfile(true, 'me'), [], { when: isProfileMissing });
  // An empty answer counts as a failure too, though nothing was thrown.
  const page = useLoad(getHomePage, [], { failsIf: (fetched) => !fetched });
  const online = { when: isOnlineMember, reportAs: 'Error adding initAction @Home' };
  const posts = useLoad(() => getTrendingPosts(), [], online);
  useLoad(() => getCommunityTags(), [], online);
  useLoad(() => getCurrentWeighIn(), []);
  const doneBefore = useLoad(checkAnyExistingCompletedActivities, []);
  useLoad(() => checkForUpdate(getMessage), []);
  const wearables = useLoad(loadWearables, []);
  const goals = useLoad(() => getActivityGoals(), []);
  const dispatch = useAppDispatch();
  // What the thunk returns becomes the effect's clean-up, so it may only return a function or
  // nothing.
  useEffect(() => dispatch(trackMemberWeekDays()), [dispatch]);
  // Which award an import earns depends on these.
  const areSettled = [doneBefore, goals].every(({ status }) => status !== 'loading');
  // A failed load counts as settled, so missing goals don't block the import for good. The
  // wearables themselves must have loaded.
  useLoad(syncWearableIfNeeded, [], { when: wearables.status === 'loaded' && areSettled });
  const refresh = useWrite(refreshHome, { reportAs: REFRESH_FAILED });

  // Group members' posts aren't asked for, so that load must not count towards the status.
  const trending = isOnlineMember ? [page, posts] : [page];
  const failed = trending.filter(({ status }) => status === 'failed');
  const retry = () => {
    for (const load of failed) load.retry();
  };
  // A failure goes first, then a load that isn't done, and 'loaded' is left for when all are. With
  // the page 'loading' and the posts 'failed' the result is 'failed'.
  const { status } = failed[0] ?? trending.find((load) => load.status !== 'loaded') ?? page;

  return {
    profileLoad,
    trendingLoad: { status, retry },
    isRefreshing: refresh.isPending,
    // Offline this does nothing. Otherwise the failed loads are tried again beside the refresh,
    // which doesn't call `getHomePage` itself.
    onRefresh: () => {
      if (!isConnected) return;
      retry();
      refresh.run(isOnlineMember);
    },
  };
};

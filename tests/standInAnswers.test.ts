import { club, openAppAs, phone, settle } from '@tests/harness';
import { getNotifications } from '@/account/notifications/notificationActions';
import { getAllMovessaVideos, getMovessaHub } from '@/activity/videos/movessaVideoActions';
import { getAccount } from '@/auth/account/accountActions';
import { getGroupMembershipDetails } from '@/auth/account/groupAccountActions';
import { getPrivacySettings, getProfile } from '@/auth/profile/profileActions';
import { getAwards } from '@/common/awards/awardActions';
import { today } from '@/common/diary/dates';
import { getCustomFoods, getRecentFoods } from '@/common/diary/foodListActions';
import { bookmarkedFoodsQuery, customFoodsQuery, recentFoodsQuery } from '@/common/diary/foodListQueries';
import { getFoods } from '@/common/diary/foodSearchActions';
import { loadPlannedDay } from '@/common/diary/plannedDayActions';
import { getGoals } from '@/common/goals/goalActions';
import { getMemberFollowers } from '@/common/interactions/followingActions';
import { getUserInteractions } from '@/common/interactions/interactionActions';
import { getRecipeDetail } from '@/common/search/recipeActions';
import { getRecipes } from '@/common/search/recipeSearchActions';
import { getProfileCoverPhotos } from '@/common/search/staticContentActions';
import { getSuccessStories, getSuccessStoriesDetail } from '@/common/search/successStoryActions';
import { getNewsFeed } from '@/community/api/feedActions';
import { getCommunityGroups } from '@/community/api/groupActions';
import { getCommunityTags } from '@/community/api/lookUpActions';
import { getFeaturePage, getFeatures, getFeatureTotalCount } from '@/content/features/featureActions';
import { getAboutPodcasts, getPodcasts } from '@/content/podcasts/podcastActions';
import { getZerofoodAllowance } from '@/food/estimator/zetsEstimatorActions';
import { checkAnswer } from '@/gateway/checkAnswer';
import { getHomePage } from '@/home/homePage';
import { VITTARA_ESSENTIALS } from '@/learning/lesson/records';
import { getStepsToSuccessPages } from '@/learning/lesson/stepsToSuccessActions';
import type { AppThunk } from '@/store/types';
import { getUserFullWeighInHistory, getUserWeighIns } from '@/weighin/weighInActions';

jest.mock('@/gateway/checkAnswer', () => {
  // The real check still runs; the mock around it only records schema, body and request, which the
  // second test replays.
  const actual = jest.requireActual('@/gateway/checkAnswer');
  return { ...actual, checkAnswer: jest.fn(actual.checkAnswer) };
});

// A row that a feed leaves out, or a failure that a thunk swallows, would show in no other test.
test('the app can read all that the stand-ins answer, to the last row', async () => {
  const { store } = await openAppAs('group');
  // Profiles are read for every seeded id, and the limits are set high, since a lower one could
  // leave later rows unread.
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
  // One after the other, so a read that rejects ends the test there. A failure that a thunk
  // swallows doesn't show here, but as a crash report below.
  for (const read of reads) await store.dispatch(read);
  await settle();
  expect(phone.reports()).toEqual([]);
});

type Fields = Record<string, unknown>;
/**
 * Damages one field in place: `holder` is the object that has the field, `key` its name.
 */
type Spoil = (holder: Fields, key: string) => void;

/** Every field of an answer once, however many rows hold it: "data.weighIns.*.weight". */
const fieldsOf = (value: unknown): string[] => {
  // Text, numbers and null have no fields, which ends the recursion. An empty list gives no row
  // fields either, so what its rows would need goes untested.
  if (!value || typeof value !== 'object') return [];
  const fields = Object.entries(value).flatMap(([key, inner]) => {
    const name = Array.isArray(value) ? '*' : key;
    // The star for a row is not a field itself and only leads to those inside. { weighIns: [{
    // weight: 80 }, { weight: 79 }] } gives "weighIns", then "weighIns.*.weight" twice.
    return [...(name === '*' ? [] : [name]), ...fieldsOf(inner).map((field) => `${name}.${field}`)];
  });
  // Rows repeat the same paths; the set leaves one of each, so the two weights above count once.
  return [...new Set(fields)];
};

/** In every row alike, as a service that writes a field otherwise does it everywhere. */
const change = (value: unknown, [name = '', ...rest]: string[], spoil: Spoil) => {
  // Follows one path from `fieldsOf`, a name at a time, and spoils where it ends. A row in which
  // the path breaks off, say at a null, is passed over.
  if (!value || typeof value !== 'object') return;
  // A star fans out to all rows: for a list of two, "*" becomes the keys "0" and "1".
  for (const key of name === '*' ? Object.keys(value) : [name]) {
    if (rest.length > 0) change((value as Fields)[key], rest, spoil);
    else if (key in value) spoil(value as Fields, key);
  }
};

/**
 * Two ways for a field to be missing, null and absent, since a schema may allow one and refuse the
 * other.
 */
const without: Spoil[] = [
  (holder, key) => Object.assign(holder, { [key]: null }),
  (holder, key) => delete holder[key],
];
/**
 * Swaps the kind of value: 80 or "text" becomes an object, while a list or an object becomes the
 * text "odd". Null counts as an object here and becomes "odd" too.
 */
const unreadable: Spoil = (holder, key) =>
  Object.assign(holder, { [key]: typeof holder[key] === 'object' ? 'odd' : { odd: true } });

/**
 * By request, from signing in to the diary, the weigh-in, the feed and the articles: what an answer has to hold,
 * and what may be missing but not unreadable. Any other field costs only itself.
 */
const mayFail: Record<string, { needed: string[]; vital: string[] }> = {
  GET_ACCOUNT: { needed: ['data'], vital: ['data.accountState', 'data.memberType'] },
  GET_GROUP_MEMBERSHIP_DETAILS: { needed: [], vital: [] },
  GET_PROFILE: {
    needed: ['data', 'data.currentJourney.id', 'data.currentJourney.startDateUTC', 'data.weighIns.*.id'],
    vital: [
      'data.commitments',
      'data.commitments.*.weight',
      'data.currentJourney',
      'data.currentJourney.currentWeight',
      'data.currentJourney.startWeight',
      'data.currentJourney.targetWeight',
      'data.diet',
      'data.height',
      'data.isBlocked',
      'data.isBreastfeeding',
      'data.isPregnant',
      'data.medical',
      'data.weighInSituation',
      'data.weighInSituation.isCurrentWeighInFinished',
      'data.weighInSituation.isWeighInAllowed',
      'data.weighIns',
      'data.weighIns.*.weight',
    ],
  },
  GET_PRIVACY_SETTINGS: { needed: ['data', 'data.*.accessLevel', 'data.*.privacySetting'], vital: [] },
  GET_AWARDS: { needed: ['data', 'data.*.id', 'data.*.type', 'data.*.type.id'], vital: [] },
  GET_STATIC_CONTENT: { needed: ['data'], vital: [] },
  GET_PLANNED_DAY_FOOD: {
    needed: [
      'food.*.id',
      'food.*.mealCategoryId',
      'id',
      'recipes.*.id',
      'recipes.*.mealCategoryId',
      'recipes.*.recipeId',
    ],
    vital: [
      'food',
      'food.*.multiplePortionOrFractionOfZetValue',
      'food.*.vittaraCategory',
      'food.*.zetValue',
      'isPX',
      'recipes',
      'recipes.*.elantoZetValue',
      'recipes.*.multiplePortionOrFractionOfZetValue',
      'recipes.*.zets',
    ],
  },
  GET_PLANNED_DAY_FOOD_STATS: {
    needed: ['totalAvailableZets', 'totalZetsForDay'],
    vital: ['allowedBonavitTotal', 'totalBonavitAForDay', 'totalBonavitBForDay', 'totalBonavitCForDay'],
  },
  GET_PLANNER_ACTIVITY: {
    needed: ['data', 'data.*.id', 'data.*.plannedDate', 'data.*.status'],
    vital: ['data.*.activitySource', 'data.*.duration'],
  },
  GET_USER_WEIGH_INS: { needed: ['data', 'data.*.id'], vital: ['data.*.weight'] },
  GET_USER_WEIGH_IN_HISTORY: {
    needed: ['data', 'data.*.endOfUserWeekUtc', 'data.*.id', 'data.*.startOfUserWeekUtc'],
    vital: ['data.*.weight'],
  },
  COMMUNITY_FEED: { needed: ['data', 'data.*.id'], vital: [] },
  GET_RECIPE_DETAIL: {
    needed: ['data', 'data.id'],
    vital: [
      'data.bonavits',
      'data.characteristics',
      'data.diabetesNutritionalInformation',
      'data.ingredients',
      'data.method',
      'data.subSections',
      'data.zets',
    ],
  },
  GET_SUCCESS_STORIES_DETAIL: { needed: ['data', 'data.id'], vital: [] },
  GET_PODCASTS: { needed: ['data', 'data.*.id', 'data.*.slug'], vital: [] },
  GET_STEPS_TO_SUCCESS_PAGES: {
    needed: ['data', 'data.chapters', 'data.chapters.*.id', 'data.id'],
    vital: ['data.chapters.*.pages'],
  },
  GET_NOTIFICATIONS: {
    needed: [
      'data',
      'data.notifications',
      'data.notifications.*._type',
      'data.notifications.*.createdDateUTC',
      'data.notifications.*.id',
      'data.notifications.*.isRead',
      'data.totalRead',
      'data.totalUnread',
    ],
    vital: [],
  },
};

test('an answer fails only for what it can’t do without, and for what sums, standing or safety rest on', async () => {
  // Drops the calls of the test before but keeps the real check in place. It comes before signing
  // in, so that the answers to the sign-in's own reads are examined as well.
  jest.mocked(checkAnswer).mockClear();
  const { store } = await openAppAs('group');
  const reads: AppThunk<Promise<unknown>>[] = [
    getAccount(true),
    getGroupMembershipDetails(),
    getProfile(true),
    getPrivacySettings(),
    getAwards(),
    getHomePage(),
    loadPlannedDay(today()),
    getUserWeighIns(),
    getUserFullWeighInHistory(),
    getNewsFeed({}),
    getRecipeDetail('beef-stew'),
    getSuccessStoriesDetail('stan-and-the-dog'),
    getPodcasts(),
    getStepsToSuccessPages(VITTARA_ESSENTIALS),
    getNotifications(),
  ];
  for (const read of reads) await store.dispatch(read);
  await settle();

  // The trials below go through the same mock and add to its calls, so the list is copied first
  // and holds just the answers the app received.
  const answers = [...jest.mocked(checkAnswer).mock.calls].map(([schema, body, request]) => {
    const failsWith = (field: string, spoil: Spoil) => {
      // Each trial starts from a whole copy. Otherwise the damage of one would remain for the
      // next, and a failure could no longer be put down to a single field.
      const spoilt = structuredClone(body);
      change(spoilt, field.split('.'), spoil);
      try {
        // Only whether it throws counts; what it returns is ignored.
        checkAnswer(schema, spoilt, request);
        return false;
      } catch {
        return true;
      }
    };
    // Sorted because toEqual compares lists in order. The order is by character code, capitals
    // first, so "data.weighInSituation" stands before "data.weighIns" in the table.
    const fields = fieldsOf(body).sort();
    // One of the two ways of missing is enough: a field that may be null but not absent is still
    // needed.
    const needed = fields.filter((field) => without.some((spoil) => failsWith(field, spoil)));
    // Needed fields are left out, so a field stands in one list at most. "data.height" of a
    // profile is vital: the answer passes without it, but not with an object in its place.
    const vital = fields.filter((field) => !needed.includes(field) && failsWith(field, unreadable));
    // The last part of the request's name is the key in the table. If a request was made more than
    // once, its last answer decides.
    return [request.name.split('/').at(-1), { needed, vital }];
  });
  // Works both ways: an answer that the table doesn't list fails the test, and so does an entry
  // for which no answer came.
  expect(Object.fromEntries(answers)).toEqual(mayFail);
});

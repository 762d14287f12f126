import { fireEvent, screen } from '@testing-library/react-native';
import { club, holdTime, openAppAs, settle } from '@tests/harness';
import { Pressable } from 'react-native';
import { getPrivacySettings } from '@/auth/profile/profileActions';
import { getPrivacySelector } from '@/auth/profile/profileSelectors';
import { getRecipeDetail } from '@/common/search/recipeActions';
import { getSuccessStoriesDetail } from '@/common/search/successStoryActions';
import { useAppSelector } from '@/store/hooks';
import type { AppThunk, RootState } from '@/store/types';
import { bookmarksOfTypeSelector, getBookmarks, getBookmarkTiles } from './bookmarkActions';
import { ConnectedInteractionToggle } from './ConnectedInteractionToggle';
import { followMember, getMemberFollowers, unfollowMember } from './followingActions';
import { LikeButton } from './InteractionBar';
import type { ToggledProps } from './InteractionToggleWrapper';
import {
  bookmark,
  favourite,
  getFavourites,
  getLikesForArticle,
  getUserInteractions,
  like,
  read,
  unbookmark,
  unfavourite,
  unread,
} from './interactionActions';
import { RelatedEntityKind } from './interactionKinds';

const { RECIPE, POST, MOVESSA_VIDEO, PLANNER_ACTIVITY } = RelatedEntityKind;
const STEW = '3001';
const drawn = jest.fn();

const Face = ({ name, isActive, toggleActive }: ToggledProps & { name: string }) => {
  drawn(name);
  return <Pressable testID={name} accessibilityState={{ selected: isActive }} onPress={toggleActive} />;
};
const StewLikes = () => {
  const likesCount = useAppSelector(({ entities }) => entities.recipe?.[STEW]?.likesCount);
  return <LikeButton article={{ id: STEW, likesCount }} type={RECIPE} />;
};
const shownLikes = () => Number(screen.getByTestId('NumberOfLikes').props.children);
const isOn = (name: string) => screen.getByTestId(name).props.accessibilityState.selected;
const tap = (name: string) => fireEvent.press(screen.getByTestId(name));

test.each([
  { taps: 1, refused: '', sent: ['POST'], isLiked: true },
  { taps: 2, refused: '', sent: ['POST', 'DELETE'], isLiked: false },
  { taps: 5, refused: '', sent: ['POST'], isLiked: true },
  { taps: 1, refused: 'POST', sent: ['POST'], isLiked: false },
  { taps: 2, refused: 'DELETE', sent: ['POST', 'DELETE'], isLiked: true },
])(
  '$taps quick taps on a like, "$refused" refused: liked is $isLiked',
  async ({ taps, refused, sent, isLiked }) => {
    const app = await openAppAs('online');
    await app.store.dispatch(getRecipeDetail('beef-stew'));
    const count = () => app.store.getState().entities.recipe?.[STEW]?.likesCount ?? 0;
    const before = count();
    const likeOf = (name: string, id: string) => (
      <ConnectedInteractionToggle
        interactionType="likes"
        targetId={id}
        targetType={RECIPE}
        component={Face}
        name={name}
      />
    );
    await app.render(
      <>
        {likeOf('tile', STEW)}
        {likeOf('bar', STEW)}
        {likeOf('other', '3002')}
        <StewLikes />
      </>,
    );
    await settle();
    expect(club.calls('GET /aggregators/interactioninfo')).toHaveLength(1);
    club.forgetRequests();
    drawn.mockClear();

    let arrive = () => {};
    const late = new Promise<void>((resolve) => {
      arrive = resolve;
    });
    club.answer('/profiles/me/likes', async ({ call }) => {
      await late;
      return refused && call.startsWith(refused) ? { status: 500 } : undefined;
    });
    for (let done = 1; done <= taps; done += 1) {
      await tap('tile');
      expect([isOn('bar'), shownLikes()]).toEqual([done % 2 === 1, before + (done % 2)]);
    }
    arrive();
    await settle();

    expect(club.calls().map((call) => call.split(' ')[0])).toEqual(sent);
    expect([isOn('tile'), count()]).toEqual([isLiked, before + Number(isLiked)]);
    expect(shownLikes()).toBe(count());
    expect(app.actions.some(({ type }) => type.endsWith('SHOW_BANNER'))).toBe(Boolean(refused));
    expect(drawn).not.toHaveBeenCalledWith('other');
    await app.store.dispatch(getLikesForArticle('recipe', STEW));
    expect(count()).toBe(before + Number(isLiked));
  },
);

test('a double tap on a heart likes once; a later tap takes that back', async () => {
  const app = await openAppAs('online');
  app.render(<LikeButton article={{ id: STEW }} type={RECIPE} testID="heart" />);
  await settle();
  const clock = jest.spyOn(performance, 'now');
  for (const [time, isLiked] of [
    [10_000, true],
    [10_200, true],
    [11_000, false],
  ] as const) {
    clock.mockReturnValue(time);
    tap('heart');
    await settle();
    expect(isOn('heart')).toBe(isLiked);
  }
  clock.mockRestore();
});

test.each([
  ['GET /interactioninfo', getUserInteractions(), (state) => state.interactions.loadedInitial],
  ['GET /privacy-settings', getPrivacySettings(true), (state) => getPrivacySelector(state)],
  [
    'GET /success-stories/',
    getSuccessStoriesDetail('priya-plans-on-an-envelope'),
    ({ entities }) => entities.successStory,
  ],
] as [string, AppThunk<Promise<unknown>>, (state: RootState) => unknown][])(
  'a late answer to %s counts, also when the next try has failed',
  async (call, request, held) => {
    const { store } = await openAppAs('online');
    const pass = holdTime();
    const arrive = club.delayOnce(call);
    const first = store.dispatch(request);
    await settle();
    pass(10_000);
    club.answerOnce(call, { status: 500 });
    await store.dispatch(request);
    expect(held(store.getState())).toBeFalsy();
    arrive();
    await first;
    expect(held(store.getState())).toBeTruthy();
  },
);

test('a like stays counted when the number that was asked for before comes late', async () => {
  const { store } = await openAppAs('online');
  const count = () => store.getState().entities.recipe?.[STEW]?.likesCount;
  await store.dispatch(getRecipeDetail('beef-stew'));
  await store.dispatch(getLikesForArticle('recipe', STEW));
  const before = count() ?? 0;
  const arrive = club.delayOnce('GET /aggregators/count');
  const counting = store.dispatch(getLikesForArticle('recipe', STEW));
  await settle();
  await store.dispatch(like(STEW, RECIPE));
  arrive();
  await counting;
  expect(count()).toBe(before + 1);
});

test('the first tap on a post that came pinned unpins it, at once', async () => {
  const app = await openAppAs('moderator');
  await app.render(
    <ConnectedInteractionToggle
      interactionType="pins"
      targetId="4001"
      targetType={POST}
      customIsActive
      component={Face}
      name="pin"
    />,
  );
  const arrive = club.delayOnce('DELETE /posts/4001/pin');
  await tap('pin');
  expect(isOn('pin')).toBe(false);
  arrive();
  await settle();
  expect(club.calls('DELETE /posts/4001/pin')).toHaveLength(1);
});

test('a favourite activity is listed and marked until it is taken back', async () => {
  const { store } = await openAppAs('online');
  const facts = () => {
    const { collections, entities } = store.getState();
    return [
      collections.favourites?.refs.map((ref) => ref?.id),
      entities.plannerActivityType?.['401']?.favourite,
    ];
  };
  await store.dispatch(favourite('401', PLANNER_ACTIVITY));
  await store.dispatch(getFavourites());
  expect(facts()).toEqual([['401'], true]);
  await store.dispatch(unfavourite('401', PLANNER_ACTIVITY));
  expect(facts()).toEqual([[], false]);
});

test('several reads are taken back by one request', async () => {
  const { store } = await openAppAs('online');
  for (const id of ['1', '2', '3']) await store.dispatch(read(id, POST));
  await store.dispatch(unread(['1', '3']));
  expect(club.calls('DELETE /profiles/me/reads/1,3')).toHaveLength(1);
  expect(store.getState().interactions.interactions.reads?.done).toEqual(['2']);
});

test('tiles are fetched for the pages shown, once, each from its source', async () => {
  const { store } = await openAppAs('online');
  const recipes = ['3001', '3002', '3003', '3004', '3005'];
  for (const id of recipes) await store.dispatch(bookmark(id, RECIPE));
  expect(store.getState().collections.bookmarks).toBeUndefined();
  await store.dispatch(getBookmarks());
  await store.dispatch(bookmark('4001', POST));
  await store.dispatch(bookmark('8001', MOVESSA_VIDEO));
  club.answer('GET /posts', { body: { data: [{ id: 4001, _type: 'Post' }] } });
  club.answer('GET /activity-videos', { body: { data: [{ id: '8001', _type: 'ActivityVideoTile' }] } });
  const shown = (tileType?: string) => {
    const { articles, ...rest } = bookmarksOfTypeSelector(store.getState(), {
      ...store.getState().bookmarks,
      tileType,
    });
    return { ids: articles.map(({ id }) => id).join(), ...rest };
  };

  club.forgetRequests();
  await store.dispatch(getBookmarkTiles({}));
  expect(shown()).toEqual({ ids: '8001,4001,3005,3004,3003,3002', hasMore: true, total: 7 });
  await store.dispatch(getBookmarkTiles({ loadMore: true, tileType_: 'Post' }));
  expect(club.requests().map(({ query }) => query)).toEqual([
    { ids: '3005,3004,3003,3002' },
    { ids: '4001' },
    { videoIds: '8001' },
    { ids: '3001' },
  ]);

  await store.dispatch(unbookmark('3003', RECIPE));
  expect(shown('BookmarkRecipeTile')).toEqual({ ids: '3005,3004,3002,3001', hasMore: false, total: 4 });
});

test.each([
  ['public', 0],
  ['private', 1],
] as const)('following a member whose follows are %s', async (_, accessLevel) => {
  const { store, memberId } = await openAppAs('online');
  const profileId = '10001';
  const { community } = club.state;
  community.privacy[profileId] = [{ privacySetting: 3, accessLevel }];
  community.following = { '10003': [profileId] };
  const listed = (list: string) => store.getState().collections[list]?.refs.map((ref) => ref?.id);
  const lists = () => [listed(`memberFollowers[${profileId}]`), listed(`memberFollowing[${memberId}]`)];
  await store.dispatch(getPrivacySettings(true, profileId));
  await store.dispatch(getMemberFollowers(profileId));

  club.answerOnce('POST /profiles/10001/follow', { status: 200 });
  await expect(store.dispatch(followMember({ profileId }))).rejects.toThrow();
  await store.dispatch(followMember({ profileId }));
  expect(lists()).toEqual([accessLevel ? [] : [memberId, '10003'], [profileId]]);
  await store.dispatch(unfollowMember({ profileId }));
  expect(lists()).toEqual([accessLevel ? [] : ['10003'], []]);
  expect(community.following[memberId]).toEqual([]);
});

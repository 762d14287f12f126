import { act, fireEvent, screen } from '@testing-library/react-native';
import { openAppAs, settle } from '@tests/harness';
import { Profiler } from 'react';
import { View } from 'react-native';
import { setEntity } from '@/store/entities/entityActions';
import { type Article, ArticleItem, type ArticleItemProps, StoredArticleItem } from './ArticleItem';
import { PostTile, type PostTileProps } from './posts/PostTile';
import type { CommunityPost } from './posts/records';

const image = { src: 'https://club.test/a.webp' };
const post = { id: 1, _type: 'Post', title: '<b>Soup</b> week', author: { id: 4, userName: 'jo.n' } };
const recipe = { id: 2, _type: 'RecipeTile', title: 'Dhal', image, zets: 1.5 };
const story = { id: 3, _type: 'SuccessStory', title: 'Walking', person: 'Fay', lostWeight: 143 };
const feature = { id: 4, _type: 'FeatureTile', title: 'Sleep' };

const show = async (article: Article, props?: Partial<ArticleItemProps>) => {
  const app = await openAppAs('online');
  await app.render(<ArticleItem article={article} testID="Tile" {...props} />);
  await settle();
  return app.navigation;
};

test.each([
  [post, {}, 'No comments yet', 'goToPage', 'hv.community_detail', 'Community Post'],
  [post, { trending: true }, '<b>Soup</b> week', 'goToPage', 'hv.community_detail', 'Community Post'],
  [recipe, {}, '1½ Kivos', 'goToPage', 'hv.recipes_detail', 'Recipe Detail'],
  [{ ...recipe, zets: 0 }, { quickAction: true }, 'FREE', 'showModal', 'hv.recipes_detail', 'Recipe Detail'],
  [story, {}, '10st 3lbs', 'goToPage', 'hv.success_stories_detail', 'Success Story Detail'],
  [feature, {}, 'Sleep', 'goToPage', 'hv.features_detail', 'Feature Detail'],
] as const)(
  'tile %# shows its facts and opens its screen',
  async (article, props, text, move, screenId, name) => {
    const navigation = await show(article, props);
    await fireEvent.press(screen.getByText(text));
    expect(navigation[move]).toHaveBeenCalledWith(screenId, {
      passProps: expect.objectContaining({
        article,
        ...props,
        recordingScreenName: `${name} - ${article.title}`,
      }),
    });
  },
);

test.each<[string, Article, boolean]>([
  ['no title', { ...recipe, title: '' }, false],
  ['no picture', { ...recipe, image: undefined }, false],
  ['been deleted', { ...post, deletionInfo: {} }, false],
  ['been blocked', { ...post, isBlockedByCurrentUser: true }, false],
  ['a weigh-in', { ...post, _type: undefined, postType: 2 }, false],
  ['only a post type', { ...post, _type: undefined, postType: 1 }, true],
  ['no Zet value', { ...recipe, zets: undefined }, true],
])('an item that has %s', async (_, article, isDrawn) => {
  await show(article);
  expect(screen.queryAllByText(/./).length > 0).toBe(isDrawn);
  expect(screen.queryByText(/NaN/)).toBeNull();
});

test('turning a story’s picture does not open it', async () => {
  const navigation = await show(story);
  await fireEvent.press(screen.getByLabelText('Flip image', { includeHiddenElements: true }));
  expect(navigation.goToPage).not.toHaveBeenCalled();
});

const group = (hasJoined: boolean) => ({ communityGroup: { id: 5, name: 'Walkers', hasJoined } });

test.each<[Partial<CommunityPost>, Partial<PostTileProps>, { pin: boolean; bookmark: boolean }]>([
  [{ isPinned: true }, {}, { pin: true, bookmark: true }],
  [{}, { userIsModerator: true }, { pin: true, bookmark: true }],
  [{ ...group(true), isPinned: true }, { isGroupTile: true }, { pin: false, bookmark: true }],
  [{ ...group(true), isCommunityGroupPinned: true }, { isGroupTile: true }, { pin: true, bookmark: true }],
  [{ ...group(false), isCommunityGroupPinned: true }, { isGroupTile: true }, { pin: false, bookmark: false }],
])('a post with %j and %j has %j', async (fields, props, controls) => {
  const app = await openAppAs('online');
  await app.render(<PostTile data={{ ...post, ...fields }} goToPage={() => {}} {...props} />);
  await settle();
  expect({
    pin: screen.queryByLabelText('This post is pinned') !== null,
    bookmark: screen.queryByLabelText(/bookmark/i) !== null,
  }).toEqual(controls);
});

test('a like draws one tile', async () => {
  const app = await openAppAs('online');
  const ids = [1, 2, 3];
  for (const id of ids) app.store.dispatch(setEntity('post', id, { ...post, id }));
  const drawn = new Set<string>();
  await app.render(
    <View>
      {ids.map((id) => (
        <Profiler key={id} id={String(id)} onRender={(tile) => drawn.add(tile)}>
          <StoredArticleItem type="post" id={id} />
        </Profiler>
      ))}
    </View>,
  );
  await settle();
  drawn.clear();

  await act(() => void app.store.dispatch(setEntity('post', 2, { likesCount: 1999 }, true)));
  expect([...drawn]).toEqual(['2']);
  expect(screen.getByLabelText('1999 likes')).toHaveTextContent(/1K/);
});

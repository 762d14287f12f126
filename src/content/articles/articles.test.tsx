import { act, fireEvent, screen } from '@testing-library/react-native';
import { club, holdTime, openAppAs, phone, settle } from '@tests/harness';
import type { ComponentType } from 'react';
import { changeField } from '@/forms/state/formState';
import { FeaturesDetailContainer } from '../features/FeaturesDetailContainer';
import { FeaturesOverviewContainer } from '../features/FeaturesOverview';
import { getFeaturePage, getFeatureTotalCount } from '../features/featureActions';
import { featuresArticlesSelector, getFeaturesWithQuery, refreshFeatures } from '../features/featureQueries';
import { TermsOfUseContainer } from '../staticPages/StaticContentContainer';
import { SuccessStoriesDetailContainer } from '../stories/SuccessStoriesDetailContainer';
import { getAccessibilityHeightLabel, getAccessibilityWeightValue } from '../stories/spokenMeasures';
import { filterCount } from './articleQueries';

const SEARCH = 'GET /features/search';
const searches = () => club.requests(SEARCH).map(({ query }) => query);

test.each([
  [{ query: 'x', sort: '', stories: 5, age: 4 }, 2],
  [{ stories: 0 }, 0],
])('%j counts as %i filters', (query, count) => expect(filterCount(query)).toBe(count));

test.each([
  [143, '10 stone 3 pounds'],
  [13.8, '1 stone'],
  [1, '1 pound'],
  [0, ''],
  ['5ft 6ins', '5 foot 6 inches'],
  ['5ft 1ins', '5 foot 1 inch'],
  ['6ft', '6 foot'],
])('%s is spoken as "%s"', (measure, spoken) => {
  expect(
    typeof measure === 'number' ? getAccessibilityWeightValue(measure) : getAccessibilityHeightLabel(measure),
  ).toBe(spoken);
});

test('further pages go by the stored text, a refresh by the typed one, and a failed refresh keeps the list', async () => {
  const { store } = await openAppAs('group');
  const held = () => featuresArticlesSelector(store.getState()).length;
  await store.dispatch(getFeaturesWithQuery({ query: { sort: '-id' } }));
  store.dispatch(changeField('searchFeatures', 'query', 'picnic'));
  await store.dispatch(getFeaturesWithQuery({ loadMore: true }));
  expect(held()).toBe(16);

  await store.dispatch(refreshFeatures());
  club.answerOnce(SEARCH, { status: 500 });
  expect([await store.dispatch(refreshFeatures()), held()]).toEqual([false, 1]);
  expect(searches().slice(0, 3)).toEqual([
    { sort: '-id', limit: '8', offset: '0' },
    { sort: '-id', limit: '8', offset: '8' },
    { sort: '-id', limit: '8', offset: '0', query: 'picnic' },
  ]);
});

test('what is published between two pages leaves no gap and no double, and the end is asked for once', async () => {
  const app = await openAppAs('group');
  const published = Array.from({ length: 10 }, (_, index) => ({ id: 10 - index }));
  club.answer(SEARCH, ({ query }) => {
    const from = Number(query.offset);
    return {
      status: 200,
      body: { data: published.slice(from, from + 8), pagination: { total: published.length } },
    };
  });
  await app.showScreen(FeaturesOverviewContainer, {});
  published.unshift({ id: 11 });
  for (const event of ['endReached', 'momentumScrollBegin', 'endReached']) {
    fireEvent(screen.getByTestId('FeatureOverviewScrollView'), event);
    await settle();
  }
  expect(featuresArticlesSelector(app.store.getState()).map(({ id }) => Number(id))).toEqual([
    10, 9, 8, 7, 6, 5, 4, 3, 2, 1,
  ]);
  expect(searches()).toHaveLength(2);
});

test('a filter is asked for once, and a late answer to the one before does not take its place', async () => {
  const app = await openAppAs('group');
  const arrive = club.delayOnce(SEARCH);
  await app.showScreen(FeaturesOverviewContainer, {});
  await act(() => void app.store.dispatch(getFeaturesWithQuery({ query: { features: 2 } })));
  await settle();
  await arrive();
  await settle();

  expect(searches()).toHaveLength(2);
  expect(screen.getByText('Is a PX day for you?')).toBeTruthy();
  expect(screen.queryByText('Four pots for dark evenings')).toBeNull();
});

test('a new visit asks anew, though the request of the one before was never answered', async () => {
  const app = await openAppAs('group');
  const pass = holdTime();
  club.answerOnce(SEARCH, 'hangs');
  (await app.showScreen(FeaturesOverviewContainer, {})).unmount();
  pass(1_000);
  await app.showScreen(FeaturesOverviewContainer, {});
  expect(screen.getByText('Four pots for dark evenings')).toBeTruthy();
});

test('so does coming back to a tab, which stays open', async () => {
  const app = await openAppAs('group');
  const pass = holdTime();
  club.answerOnce(SEARCH, 'hangs');
  await app.showScreen(FeaturesOverviewContainer, {});
  pass(10_000);
  app.appear();
  await settle();
  expect(screen.getByText('Four pots for dark evenings')).toBeTruthy();
});

test.each([
  [FeaturesDetailContainer, 'https://halvora.example/features/picnics?from=/features/x#top'],
  [SuccessStoriesDetailContainer, '/success-stories/stan-and-the-dog#top'],
])('an article reached by a link counts its likes: %#', async (Detail, link) => {
  const app = await openAppAs('group');
  club.answerOnce('GET /aggregators/count', { status: 200, body: { data: { likes: 700 } } });
  await app.showScreen(Detail, { article: { link } });
  const like = screen.getByTestId('LikeInteraction');
  expect(like).toHaveTextContent(/700/);

  await fireEvent.press(like);
  await settle();
  expect(like).toHaveTextContent(/701/);
});

test('a story of which little is told shows the rest', async () => {
  const app = await openAppAs('group');
  const untold = { age: '', height: 0, image: { alt: 'Ann' }, startWeight: 0 };
  const data = { id: 1, person: 'Ann', currentWeight: '143', ...untold };
  club.answer('GET /success-stories/ann', { body: { data } });
  await app.showScreen(SuccessStoriesDetailContainer, { article: { link: '/success-stories/ann' } });
  await settle();
  expect(screen.getByLabelText('Weight now, 10 stone 3 pounds')).toBeTruthy();
  expect(screen.queryByText(/^(Age|Height|Starting weight)$/)).toBeNull();
});

test.each([
  [FeaturesDetailContainer, '/features/ann', 'Ann'],
  [SuccessStoriesDetailContainer, '/success-stories/ann', 'Ann'],
  [TermsOfUseContainer, '/pages/terms-of-use', 'Terms & conditions'],
])('what has no list of blocks shows the rest: %#', async (Screen, link, shown) => {
  const app = await openAppAs('group');
  const data = { id: 1, title: 'Ann', nestedContent: '' };
  club.answer(`GET ${link}`, { status: 200, body: { data } });
  await app.showScreen(Screen as ComponentType<object>, { article: { link } });
  await settle();
  expect(screen.getByText(shown)).toBeTruthy();
  expect(phone.alerts()).toEqual([]);
});

test.each([
  [FeaturesDetailContainer, { status: 404 }],
  [FeaturesDetailContainer, { status: 500 }],
  [SuccessStoriesDetailContainer, { status: 404 }],
  [SuccessStoriesDetailContainer, { status: 200, body: { data: { id: 1, slug: 'another' } } }],
])('an article that does not come says so, and its screen closes: %#', async (Detail, answer) => {
  const app = await openAppAs('group');
  club.answerOnce('GET /gone', answer);
  await app.showScreen(Detail, { article: { link: '/features/gone/success-stories/gone' } });
  const [alert] = phone.alerts();
  expect(alert?.message).toBe('We’re sorry, this content isn’t available right now');
  alert?.buttons[0]?.onPress?.();
  expect(app.navigation.goBack).toHaveBeenCalledTimes(1);
});

test('the landing page is read once, each time with a first page of features, and their total is kept', async () => {
  const { store } = await openAppAs('group');
  club.answer('GET /features/count', { body: { data: { count: 31 } } });
  await store.dispatch(getFeaturePage());
  await store.dispatch(getFeaturePage());
  await store.dispatch(getFeatureTotalCount());
  expect(club.requests('GET /pages/features').map(({ query }) => query)).toEqual([{ count: '10' }]);
  expect(searches()).toEqual(Array(2).fill({ limit: '8', offset: '0' }));
  expect(store.getState().supplementary.totalFeatures).toBe(31);
});

import { club, openAppAs } from '@tests/harness';
import { activityTypeSchema } from '@/common/diary/records';
import { collectionClearAll, collectionUnshift } from '@/store/collections/collectionActions';
import { communityPostsCollectionId } from '@/store/collections/collectionIds';
import { makeCollectionSelector } from '@/store/collections/collectionSelector';
import { makeCollectionPaginationViewSelector } from '@/store/collections/paginationViews';
import { type Entity, setEntity } from '@/store/entities/entityActions';
import { makeEntitySelector } from '@/store/view/entityView';
import {
  apiGetCollection,
  GET_NEXT,
  type PaginationParams,
  processApiGetCollectionResponse,
} from './apiGetCollection';
import { apiGetEntity } from './apiGetEntity';
import { gatewayIds } from './gatewayIds';
import * as s from './schema';

const KIND = 'plannerActivityType';
const gateway = gatewayIds.GATEWAY_COMMUNITY_AUTH;
const all = Array.from({ length: 5 }, (_, index) => ({ id: index + 1, title: `post ${index + 1}` }));
const POSTS = 'GET /community/v1/';

const create = async () => {
  const { store } = await openAppAs('group', { isTokenOnly: true });
  club.answer(POSTS, ({ query }) => {
    const from = Number(query.sinceId ?? query.offset ?? 0);
    return {
      body: { data: all.slice(from, from + Number(query.limit ?? 99)), pagination: { total: all.length } },
    };
  });
  return store;
};
const queries = () => club.requests(POSTS).map(({ query }) => query);

describe('a list', () => {
  const collectionId = communityPostsCollectionId({});
  const fetchPage = (page: PaginationParams, caching?: false) =>
    apiGetCollection('GET_POSTS', gateway, '/posts', collectionId, page, {
      answer: s.page(s.feed(activityTypeSchema)),
      entityType: KIND,
      requestData: { sort: '-id', limit: 50 },
      updatePaginationView: { target: 'postOverview', extend: true },
      caching,
    });
  const byCursor = { limit: 3, from: { param: 'sinceId', key: 'id' } };
  const readIds = (entities: (Entity<typeof KIND> | null)[]) => entities.map((entity) => entity?.id);

  test('grows page by page, with its window, and skips a page that it holds', async () => {
    const store = await create();
    const view = makeCollectionPaginationViewSelector('postOverview', KIND);
    await store.dispatch(fetchPage({ limit: 2, offset: 0 }));
    await store.dispatch(fetchPage({ limit: 2, offset: GET_NEXT }));
    expect(club.requests('GET /posts?').at(-1)?.query).toEqual({ sort: '-id', limit: '2', offset: '2' });
    expect(readIds(view(store.getState()).entities)).toEqual([1, 2, 3, 4]);
    expect(view(store.getState()).pagination.after).toEqual({ count: 1, atEnd: false });

    const { result, fromCache } = await store.dispatch(fetchPage({ limit: 2, offset: 0 }));
    expect([fromCache, result.data.length, queries().length]).toEqual([true, 4, 2]);
    expect(readIds(view(store.getState()).entities)).toEqual([1, 2]);

    await store.dispatch(fetchPage({ limit: 2, offset: GET_NEXT }));
    expect(readIds(view(store.getState()).entities)).toEqual([1, 2, 3, 4, 5]);
  });

  test('takes an answer that is at hand as if it had been fetched, unless that is malformed', async () => {
    const store = await create();
    const page = { limit: 2, offset: 0 };
    const take = (answer: unknown) =>
      store.dispatch(
        processApiGetCollectionResponse(answer, 'GET_POSTS', gateway, '/posts', collectionId, page, {
          answer: s.page(s.feed(activityTypeSchema)),
          entityType: KIND,
        }),
      );
    take({ data: all.slice(0, 2) });
    expect(() => take({ data: 'none' })).toThrow();
    expect(readIds((await store.dispatch(fetchPage(page))).result.data)).toEqual([1, 2]);
    expect(queries()).toEqual([]);
  });

  test('that comes whole is asked for with the limit that its caller sets', async () => {
    const store = await create();
    await store.dispatch(fetchPage({}));
    expect(queries()).toEqual([{ sort: '-id', limit: '50' }]);
  });

  test('that was never fetched is asked for, although a new item has been put in front', async () => {
    const store = await create();
    store.dispatch(collectionUnshift(collectionId, { type: KIND, id: 1 }));
    for (const page of [{ limit: 2, offset: 0 }, {}]) {
      expect((await store.dispatch(fetchPage(page))).fromCache).toBe(false);
      store.dispatch(collectionClearAll(collectionId));
      store.dispatch(collectionUnshift(collectionId, { type: KIND, id: 1 }));
    }
  });

  test('read anew from its start forgets what stood behind the first page', async () => {
    const store = await create();
    await store.dispatch(fetchPage({ limit: 2, offset: 0 }));
    await store.dispatch(fetchPage({ limit: 2, offset: GET_NEXT }));
    club.answer(POSTS, { body: { data: [all[3]], pagination: { total: 1 } } });
    await store.dispatch(fetchPage({ limit: 2, offset: 0 }, false));
    const { entities, pagination } = makeCollectionSelector(KIND)(store.getState(), { collectionId });
    expect([readIds(entities), pagination.total]).toEqual([[4], 1]);
  });

  test('continues after its last item by cursor', async () => {
    const store = await create();
    const page = { limit: 3, from: { param: 'sinceId', key: 'id' } };
    await store.dispatch(fetchPage(page));
    await store.dispatch(fetchPage(page));
    expect(queries().map(({ sinceId }) => sinceId)).toEqual([undefined, '3']);
    const { entities, pagination } = makeCollectionSelector(KIND)(store.getState(), { collectionId });
    expect([readIds(entities), pagination.atEnd]).toEqual([[1, 2, 3, 4, 5], true]);
  });

  test.each<[string, PaginationParams, PaginationParams]>([
    ['offset', { limit: 3, offset: 0 }, { limit: 3, offset: GET_NEXT }],
    ['cursor', byCursor, byCursor],
  ])('paged by %s goes on at the right place after an odd row', async (_paging, firstPage, nextPage) => {
    const store = await create();
    const read = () => makeCollectionSelector(KIND)(store.getState(), { collectionId });
    club.answerOnce(POSTS, { body: { data: [all[0], { id: null }, all[2]], pagination: { total: 5 } } });
    await store.dispatch(fetchPage(firstPage));
    expect(read().pagination.atEnd).toBeFalsy();
    await store.dispatch(fetchPage(nextPage));
    expect(readIds(read().entities.filter(Boolean))).toEqual([1, 3, 4, 5]);
  });

  test.each<[string, PaginationParams, number, number | undefined]>([
    ['none', { limit: 3, offset: 0 }, 0, 0],
    ['none', byCursor, 0, 0],
    ['a few', { limit: 3, offset: 0 }, 2, 2],
    ['a full page', { limit: 3, offset: 0 }, 3, undefined],
    ['those after a linked one', { limit: 3, from: { ...byCursor.from, value: 9 } }, 2, undefined],
  ])('answered with %s and no total, for %j, holds %i of %s', async (_what, page, count, total) => {
    const store = await create();
    club.answer(POSTS, { body: { data: all.slice(0, count) } });
    await store.dispatch(fetchPage(page));
    expect(store.getState().collections[collectionId]?.pagination.total ?? undefined).toBe(total);
  });

  test('stays as it was when the request fails', async () => {
    const store = await create();
    await store.dispatch(fetchPage({}));
    const held = store.getState().collections;
    club.answer(POSTS, 'offline');
    await expect(store.dispatch(fetchPage({}, false))).rejects.toThrow('Network Error');
    expect(store.getState().collections).toBe(held);
  });

  test('is redrawn by its own kind of record only', async () => {
    const store = await create();
    await store.dispatch(fetchPage({}));
    const select = makeCollectionSelector(KIND);
    const read = () => select(store.getState(), { collectionId });
    const first = read();
    store.dispatch(setEntity('searchFood', 1, { id: 1 }));
    expect(read()).toBe(first);
    store.dispatch(setEntity(KIND, 1, { title: 'edited' }, true));
    expect(read().entities[0]).toMatchObject({ id: 1, title: 'edited' });
  });
});

describe('a record', () => {
  const fetchPost = (id: number, caching?: false) =>
    apiGetEntity('GET_POST', gateway, `/posts/${id}`, KIND, id, {
      answer: s.wrapped(activityTypeSchema),
      caching,
      updateEntityView: 'view.pages.communityDetail.post',
    });

  test('is fetched once, merged over the stored one and shown by its page', async () => {
    const store = await create();
    club.answer(POSTS, { body: { data: { id: 3, title: 'whole' } } });
    store.dispatch(setEntity(KIND, 3, { id: 3, favourite: true }));
    expect((await store.dispatch(fetchPost(3))).fromCache).toBe(true);
    expect((await store.dispatch(fetchPost(3, false))).entity).toEqual({ id: 3, title: 'whole' });
    expect(store.getState().entities[KIND]?.['3']).toMatchObject({ favourite: true, title: 'whole' });
    expect(store.getState().view.pages.communityDetail.post.ref).toEqual({ id: 3, type: KIND });
  });

  test('found by something else than its id is shown once it is there', async () => {
    const store = await create();
    club.answer(POSTS, { body: { data: { id: 8, title: 'soup' } } });
    const finder = {
      findEntity: ({ title }: Entity<typeof KIND>) => title === 'soup',
      getId: ({ id }: Entity<typeof KIND>) => id,
    };
    const fetchSoup = () =>
      apiGetEntity('GET', gateway, '/soup', KIND, finder, {
        answer: s.wrapped(activityTypeSchema),
        updateEntityView: 'view.pages.recipeDetail.recipe',
      });
    await store.dispatch(fetchSoup());
    expect((await store.dispatch(fetchSoup())).fromCache).toBe(true);
    expect(store.getState().view.pages.recipeDetail.recipe.ref).toEqual({ id: 8, type: KIND });
    const shownAs = (kind: typeof KIND | 'recipe') =>
      makeEntitySelector(kind)(store.getState(), store.getState().view.pages.recipeDetail.recipe);
    expect([shownAs(KIND), shownAs('recipe')]).toMatchObject([{ title: 'soup' }, undefined]);
  });

  test('an account is never stored under another id', async () => {
    const store = await create();
    expect(() => store.dispatch(setEntity('account', 'a', { id: 'b' }))).toThrow('Strict id check failed');
    store.dispatch(setEntity('account', '7', { id: 7 }));
    expect(store.getState().entities.account?.['7']).toEqual({ id: 7 });
  });
});

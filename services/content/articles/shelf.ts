/*
 * Builds the count, search and detail routes for one folder of articles. A search keeps the
 * articles that pass the chosen filters and match the query, orders them and answers a page of
 * tiles. Like counts are read from the store on each request and added to the tile or the whole
 * article.
 */
import { type Context, Hono } from 'hono';
import type { FilterTree } from '@/common/search/searchFilterDefinitions';
import { likesCountOf } from '../../community/interactions/likes';
import { notFound, page, wholeNumber } from '../../http';
import type { Store } from '../../state';
import type { ShelvedArticle } from './records';

/**
 * Tags become spaces so that the words around them don't run together. Only letters count:
 * `Low-fat 5` gives `low` and `fat`.
 */
const wordsOf = (text: string) =>
  text
    .toLowerCase()
    .replace(/<[^>]*>/g, ' ')
    .match(/\p{L}+/gu) ?? [];

/** Every word asked for must begin a word of the article; those in its headline count most. */
function relevance({ headline, summary }: ShelvedArticle, query: string) {
  const has = (text: string, asked: string) => wordsOf(text).some((word) => word.startsWith(asked));
  // For the headline `Apple pie`, `app pie` scores 2 + 2 = 4. A word found in neither text scores
  // 0 and rules the article out.
  const scores = wordsOf(query).map((asked) => (has(headline, asked) ? 2 : Number(has(summary, asked))));
  return scores.includes(0) ? 0 : scores.reduce((sum, score) => sum + score, 0);
}

/** Of every group with a choice, the article must have one. */
const passes = (c: Context, { filters }: FilterTree, { topics }: ShelvedArticle) =>
  filters.every(({ key, filters: options = [] }) => {
    // Each option is one bit: 5 is 1 + 4 and chooses the options with values 0 and 2. Without the
    // parameter the group doesn't filter.
    const mask = wholeNumber(c.req.query(key), 0);
    return mask === 0 || options.some((option) => mask & (1 << option.value) && topics.includes(option.key));
  });

/** Search, count and detail of one kind of article. They are given newest first. */
export function shelfRoutes(store: Store, folder: string, tree: FilterTree, articles: ShelvedArticle[]) {
  const likes = ({ id }: ShelvedArticle) => ({ likesCount: likesCountOf(store, id) });
  return new Hono()
    .get(`/v2/${folder}/count`, (c) => c.json({ data: { count: articles.length } }))
    .get(`/v2/${folder}/search`, (c) => {
      const query = c.req.query('query')?.trim();
      const found = articles.filter(
        (each) => passes(c, tree, each) && (!query || relevance(each, query) > 0),
      );
      // Sorts the copy that `filter` made, so the shelf keeps its order. The sort is stable and
      // leaves equal scores newest first.
      if (query && !c.req.query('sort')) found.sort((a, b) => relevance(b, query) - relevance(a, query));
      return c.json(
        page(
          c,
          found.map((each) => ({ ...each.tile(c), ...likes(each) })),
          8,
        ),
      );
    })
    .get(`/v2/${folder}/:slug`, (c) => {
      // Reached after `count` and `search`, which are registered earlier, so an article can't use
      // either as its slug.
      const article = articles.find(({ slug }) => slug === c.req.param('slug'));
      return article ? c.json({ data: { ...article.whole(c), ...likes(article) } }) : notFound(c);
    });
}

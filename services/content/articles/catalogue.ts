/*
 * Joins the articles of all kinds into one list and indexes them by id, once, when the module
 * loads. Of two articles with the same id the index would keep only the later.
 */
import { featureArticles } from '../features/records';
import { recipeArticles } from '../recipes/records';
import { storyArticles } from '../stories/records';
import { videoArticles } from '../videos/records';
import type { Article } from './records';

/** A kind of content joins with one line here. */
const articles = [featureArticles, storyArticles, recipeArticles, videoArticles].flat();

const byId = new Map(articles.map((article) => [article.id, article]));

export const articleOf = (id: string) => byId.get(id);

export const articlesOfKind = (kind: Article['kind']) => articles.filter((article) => article.kind === kind);

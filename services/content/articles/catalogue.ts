import { recipeArticles } from '../recipes/records';

/** A kind of content joins with one line here. */
const articles = [recipeArticles].flat();

const byId = new Map(articles.map((article) => [article.id, article]));

export const articleOf = (id: string) => byId.get(id);

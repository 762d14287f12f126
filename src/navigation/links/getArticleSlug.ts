import { webRoutes } from '@/config/webRoutes';

const folders: Partial<Record<string, string>> = {
  [webRoutes.RECIPE_DETAIL]: '/recipes/',
  [webRoutes.SUCCESS_STORY_DETAIL]: '/success-stories/',
  [webRoutes.FEATURE_DETAIL]: '/features/',
};

const BESIDE_PATH = /\/*([?#].*)?$/s;

/** One place in a path, which a slash in it can't make two. */
const asSegment = (text: string) => text.replace(/[/\\]/g, encodeURIComponent);

/** The last segment of a link's path: the id or slug of its subject. */
export const getLinkSubject = (link: string): string => {
  const path = link.replace(BESIDE_PATH, '');
  return asSegment(path.slice(path.lastIndexOf('/') + 1));
};

/** What follows the article's folder in its address, up to a query or an anchor. */
export const getArticleSlug = (routeType: string, url: string): string | undefined => {
  const folder = folders[routeType];
  if (!folder) return undefined;
  const path = url.replace(BESIDE_PATH, '');
  const start = path.lastIndexOf(folder);
  return asSegment(start < 0 ? path : path.slice(start + folder.length));
};

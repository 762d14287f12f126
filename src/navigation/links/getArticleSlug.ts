import { webRoutes } from '@/config/webRoutes';

const folders: Partial<Record<string, string>> = {
  [webRoutes.RECIPE_DETAIL]: '/recipes/',
  [webRoutes.SUCCESS_STORY_DETAIL]: '/success-stories/',
  [webRoutes.FEATURE_DETAIL]: '/features/',
};

/** What follows the article's folder in its address, up to a query or an anchor. */
export const getArticleSlug = (routeType: string, url: string): string | undefined => {
  const folder = folders[routeType];
  if (!folder) return undefined;
  const path = url.replace(/[?#].*/s, '');
  const start = path.lastIndexOf(folder);
  return start < 0 ? path : path.slice(start + folder.length);
};

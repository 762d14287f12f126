import { webRoutes } from '@/config/webRoutes';

const folders: Partial<Record<string, string>> = {
  [webRoutes.RECIPE_DETAIL]: '/recipes/',
  [webRoutes.SUCCESS_STORY_DETAIL]: '/success-stories/',
  [webRoutes.FEATURE_DETAIL]: '/features/',
};

/** What follows the article's folder in its address. */
export const getArticleSlug = (routeType: string, url: string): string | undefined => {
  const folder = folders[routeType];
  if (!folder) return undefined;
  const start = url.lastIndexOf(folder);
  return start < 0 ? url : url.slice(start + folder.length);
};

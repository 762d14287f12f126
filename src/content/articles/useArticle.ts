import { useEffect } from 'react';
import { getLikesForArticle } from '@/common/interactions/interactionActions';
import { getArticleSlug } from '@/navigation/links/getArticleSlug';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { getEntity } from '@/store/entities/entitiesReducer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { useNotAvailableAlert } from '@/ui/dialogs/useNotAvailableAlert';
import { useLoad } from '@/ui/loading/useLoad';
import { usePageData } from './usePageData';

/** A tile's record, or just a link. */
export type ArticleScreenProps = { article: { link?: string } };

type Article = { id: string; slug?: string; title?: string; likesCount?: number };

type ArticleKind<Item> = {
  route: string;
  getDetail: (slug: string) => AppThunk<Promise<{ entity: Item } | true | undefined>>;
  /** Where its likes are counted. */
  likedAs: 'successStory' | 'feature';
  category: string;
};

/** Loads the article behind a link, with its likes; one that doesn't come closes the screen. */
export const useArticle = <Item extends Article>(
  { route, getDetail, likedAs, category }: ArticleKind<Item>,
  link = '',
) => {
  const dispatch = useAppDispatch();
  const { goBack } = useLocaleAndNavigation();
  const slug = getArticleSlug(route, link) ?? '';
  const recordOf = (result: { entity: Item } | true | undefined) =>
    typeof result === 'object' && (result.entity.slug ?? slug) === slug ? result.entity : undefined;

  const load = useLoad(() => getDetail(slug), [slug], { failsIf: (result) => !recordOf(result) });
  useNotAvailableAlert(load.status === 'failed', goBack);

  const article = recordOf(load.data);
  const likesCount = useAppSelector(
    ({ entities }) => article && getEntity(entities, likedAs, article.id)?.likesCount,
  );
  useEffect(() => {
    if (article) void dispatch(getLikesForArticle(likedAs, article.id));
  }, [dispatch, article, likedAs]);
  usePageData(article && category, article?.title);

  return { article, likesCount: likesCount ?? article?.likesCount, isOffline: load.status === 'offline' };
};

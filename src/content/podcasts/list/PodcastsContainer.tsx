import { useState } from 'react';
import { AppRecordingScreenNames } from '@/analytics/recordingScreenNames';
import { screenIds } from '@/config/screenIds';
import { getMessage } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { makeCollectionSelector } from '@/store/collections/collectionSelector';
import { entityTypes } from '@/store/entities/entityTypes';
import { useAppSelector } from '@/store/hooks';
import { ArticleList } from '@/ui/lists/ArticleList';
import { isSkeletonItem } from '@/ui/lists/createSkeletonItems';
import { useLoad } from '@/ui/loading/useLoad';
import { testIds } from '@/ui/testIds';
import { PodcastCard, PodcastSkeleton } from '../PodcastCard';
import { clearPodcastCollection, episodeListId, getFilteredPodcasts } from '../podcastActions';
import type { PodcastCategory, PodcastEpisode } from '../records';
import { Podcasts } from './Podcasts';

const FIRST_SKELETONS = 6;

const EpisodeList = ({ category, skeletonCount }: { category: PodcastCategory; skeletonCount: number }) => {
  const { goToPage } = useLocaleAndNavigation();
  const [selectList] = useState(() => makeCollectionSelector(entityTypes.PODCAST));
  const list = useAppSelector((state) => selectList(state, { collectionId: episodeListId(category) }));
  const hasMore = list.entities.length < (list.pagination.total ?? 0);
  const load = useLoad(
    (isRefresh) => (dispatch) => {
      if (!isRefresh) dispatch(clearPodcastCollection());
      return dispatch(getFilteredPodcasts(category));
    },
    [category],
  );

  const open = ({ id, slug }: PodcastEpisode) =>
    goToPage(screenIds.EPISODE, {
      passProps: {
        episodeSlug: slug,
        id,
        recordingScreenName: `${AppRecordingScreenNames.PODCAST_EPISODE} - ${slug}`,
      },
    });

  return (
    <ArticleList<PodcastEpisode>
      load={load}
      items={list.entities.flatMap((episode) => episode ?? [])}
      pagination={list.pagination}
      loadMore={hasMore ? () => getFilteredPodcasts(category, true) : undefined}
      skeletonPageId={screenIds.PODCAST}
      skeletonCount={skeletonCount}
      emptyTitle={getMessage('podcast.noEpisodes')}
      listTestID={testIds.PODCAST_SCROLL_VIEW}
      renderItem={({ item }) =>
        isSkeletonItem(item) ? (
          <PodcastSkeleton />
        ) : (
          <PodcastCard
            title={item.title}
            releasedDate={item.releasedDate}
            duration={item.duration}
            description={item.description}
            image={item.thumbnail?.src}
            onPressCard={() => open(item)}
            testID={testIds.EPISODE_DETAIL}
          />
        )
      }
    />
  );
};

export const PodcastsContainer = () => {
  const { goToPage } = useLocaleAndNavigation();
  const [{ category, taps }, setChoice] = useState({ category: '' as PodcastCategory, taps: 0 });
  return (
    <Podcasts
      category={category}
      onChooseCategory={(chosen) => setChoice({ category: chosen, taps: taps + 1 })}
      onAbout={() => goToPage(screenIds.ABOUT_PODCAST)}
    >
      {/* Every tap begins a new list, at its top. */}
      <EpisodeList key={taps} category={category} skeletonCount={taps === 0 ? FIRST_SKELETONS : 0} />
    </Podcasts>
  );
};

import { ArticleList, type ArticleListProps } from '@/ui/lists/ArticleList';
import type { MovessaVideo } from '../records';
import type { VideoList } from '../useVideoList';
import { ActivityVideoTile } from './ActivityVideoTile';

type Props = Pick<
  ArticleListProps<MovessaVideo>,
  'listRef' | 'listTestID' | 'emptyTitle' | 'onScrollChange'
> & {
  list: VideoList;
  /** The screen that it fills. */
  pageToPopTo: string;
  tileTestID: string;
  onPress: (video: MovessaVideo) => void;
};

export const VideoTileList = ({ list, pageToPopTo, tileTestID, onPress, ...rest }: Props) => (
  <ArticleList
    {...rest}
    pagesByDrag
    canRefresh={false}
    load={list.load}
    items={list.videos}
    pagination={{ total: list.total }}
    loadMore={list.hasMore ? list.loadMore : undefined}
    skeletonPageId={pageToPopTo}
    skeletonCount={12}
    renderItem={({ item, index }) => (
      <ActivityVideoTile
        data={item}
        tileNumber={index}
        totalLength={list.total ?? list.videos.length}
        pageToPopTo={pageToPopTo}
        testID={`${tileTestID}-${index}`}
        onPress={onPress}
      />
    )}
  />
);

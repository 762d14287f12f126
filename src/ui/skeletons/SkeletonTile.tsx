import { screenIds } from '@/config/screenIds';
import { ColumnSkeleton } from './ColumnSkeleton';
import { CommunitySkeleton } from './CommunitySkeleton';
import { TrendingSkeleton } from './TrendingSkeleton';

/** The grey shape of a page's tiles. Pages that aren't named here draw their own. */
export const SkeletonTile = ({ index = 0, pageId }: { index?: number; pageId?: string }) => {
  switch (pageId) {
    case screenIds.COMMUNITY:
      return <CommunitySkeleton />;
    case screenIds.HOME:
      return <TrendingSkeleton />;
    case screenIds.RECIPES:
    case screenIds.SUCCESS_STORIES:
      return <ColumnSkeleton index={index} pageId={pageId} />;
    default:
      return null;
  }
};

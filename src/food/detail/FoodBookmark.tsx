import { useState } from 'react';
import {
  addBookmarkFood,
  BookmarkResult,
  getBookmarkFood,
  removeBookmarkFood,
} from '@/common/diary/foodBookmarkActions';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { useLoad } from '@/ui/loading/useLoad';
import { useWrite } from '@/ui/loading/useWrite';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import type { DetailItem } from '../detailItem';

/** Keeps a food among the member's bookmarks, or takes it out. */
export const FoodBookmark = ({ food: { portionId = 0 } }: { food: DetailItem }) => {
  const { getMessage } = useLocaleAndNavigation();
  const { status, data } = useLoad(() => getBookmarkFood({ portionId }), [portionId]);
  const [changed, setChanged] = useState<{ id: string | number | null }>();
  /** Null for a food that isn't bookmarked. */
  const bookmarkId = (changed ? changed.id : data) ?? null;

  const toggleBookmark = useWrite(
    () => (bookmarkId ? removeBookmarkFood(bookmarkId, portionId) : addBookmarkFood(portionId)),
    {
      failsIf: ({ status }) =>
        status === BookmarkResult.ADD_BOOKMARK_FAILED || status === BookmarkResult.REMOVE_BOOKMARK_FAILED,
      onDone: ({ id = null }) => setChanged({ id }),
    },
  );

  if (status !== 'loaded') return null;
  return (
    <IconButton
      icon={bookmarkId ? iconNames.BOOKMARK : iconNames.BOOKMARK_OUTLINE}
      iconSize={18}
      iconColor={appTheme.colors.green500}
      accessibilityLabel={getMessage('itemDetail.bookmark')}
      accessibilityState={{ selected: bookmarkId !== null }}
      testID={testIds.BOOKMARK_BUTTON}
      onPress={toggleBookmark.run}
    />
  );
};

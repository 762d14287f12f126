import { useEffect, useState } from 'react';
import {
  addBookmarkFood,
  BookmarkResult,
  getBookmarkFood,
  removeBookmarkFood,
} from '@/common/diary/foodBookmarkActions';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { reportAs } from '@/platform/reporting/reportAs';
import { useAppDispatch } from '@/store/hooks';
import { useOneAtATime } from '@/ui/controls/useOneAtATime';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import type { DetailItem } from '../detailItem';

/** Keeps a food among the member's bookmarks, or takes it out. */
export const FoodBookmark = ({ food: { portionId = 0 } }: { food: DetailItem }) => {
  const dispatch = useAppDispatch();
  const { getMessage } = useLocaleAndNavigation();
  /** Nothing until the service has told; null for a food that isn't bookmarked. */
  const [bookmarkId, setBookmarkId] = useState<string | number | null>();

  useEffect(() => {
    let isWanted = true;
    dispatch(getBookmarkFood({ portionId })).then((id) => {
      if (isWanted) setBookmarkId(id);
    }, reportAs('Error with getBookmarkFood'));
    return () => {
      isWanted = false;
    };
  }, [dispatch, portionId]);

  const toggle = useOneAtATime(async () => {
    const { status, id } = await dispatch(
      bookmarkId ? removeBookmarkFood(bookmarkId) : addBookmarkFood(portionId),
    );
    if (status === BookmarkResult.ADD_BOOKMARK_SUCCESS) setBookmarkId(id);
    if (status === BookmarkResult.REMOVE_BOOKMARK_SUCCESS) setBookmarkId(null);
  });

  if (bookmarkId === undefined) return null;
  return (
    <IconButton
      icon={bookmarkId ? iconNames.BOOKMARK : iconNames.BOOKMARK_OUTLINE}
      iconSize={18}
      iconColor={appTheme.colors.green500}
      accessibilityLabel={getMessage('itemDetail.bookmark')}
      accessibilityState={{ selected: bookmarkId !== null }}
      testID={testIds.BOOKMARK_BUTTON}
      onPress={toggle}
    />
  );
};

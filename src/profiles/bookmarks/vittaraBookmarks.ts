import { createSelector } from 'reselect';
import type { BookmarkTileRecord } from '@/common/interactions/records';
import { imageShape } from '@/common/search/records';
import { getStaticContent, pageSelector } from '@/common/search/staticContentActions';
import { screenIds } from '@/config/screenIds';
import * as s from '@/gateway/schema';
import { randomUUID } from '@/platform/uuid';
import type { RootState } from '@/store/types';
import { type IconName, iconNames } from '@/ui/icons/iconNames';
import { VITTARA_TILE } from './bookmarkTabs';

const PAGE_SLUG = 'vittara-bookmarks-page';

const entrySchema = s.record(
  {},
  { id: s.id, title: s.text, link: s.text, _type: s.text, image: imageShape, page: s.text },
);
type VittaraBookmarkEntry = s.Infer<typeof entrySchema>;

declare module '@/ui/inspiration/dailyInspiration' {
  interface PageRecord {
    bookmarks?: VittaraBookmarkEntry[];
  }
}

/** A row of the list: the member's bookmark, or one that the club gives to everybody. */
export type BookmarkArticle = Omit<BookmarkTileRecord, '_type'> & {
  _type?: string;
  icon?: IconName;
  page?: string;
};

const icon = iconNames.APP_PLANNER_ICON;

const fixedEntries: BookmarkArticle[] = [
  { id: 'foodGuides', title: 'Food guides', _type: VITTARA_TILE, icon, page: screenIds.FOOD_GUIDES_INTRO },
  {
    id: 'vittaraEssentials',
    title: 'Vittara essentials',
    _type: VITTARA_TILE,
    icon,
    page: screenIds.STEPS_TO_SUCCESS,
  },
];

export const fetchVittaraBookmarksData = () =>
  getStaticContent(PAGE_SLUG, false, undefined, s.record({}, { bookmarks: s.feed(entrySchema) }));

/** The page's entries get ids of their own, as the member may have bookmarked the same article. */
export const vittaraBookmarksSelector = createSelector(
  [(state: RootState) => pageSelector(state, PAGE_SLUG)?.bookmarks],
  (entries = []): BookmarkArticle[] => [
    ...fixedEntries,
    ...entries
      .filter(({ link, title }) => link && title)
      .map((entry) => ({ ...entry, id: randomUUID(), icon })),
  ],
);

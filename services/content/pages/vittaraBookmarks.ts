import { Hono } from 'hono';
import { screenIds } from '@/config/screenIds';
import type { VittaraBookmarkEntry } from '@/profiles/bookmarks/vittaraBookmarks';

/** What the club puts among every member's bookmarks. */
const bookmarks: VittaraBookmarkEntry[] = [
  {
    id: 'getting-started',
    _type: 'VittaraBookmark',
    title: 'Your first steps with Vittara',
    link: '/steps-to-success',
    page: screenIds.STEPS_TO_SUCCESS,
  },
];

export const vittaraBookmarkRoutes = new Hono().get('/v2/pages/vittara-bookmarks-page', (c) =>
  c.json({ data: { bookmarks } }),
);

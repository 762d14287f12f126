/*
 * Answers video searches, lists of ids and single videos from the records in memory, each turned
 * into the app's form per request. A search narrows by bit masks and words, then sets the order,
 * and paging comes last.
 */
import { type Context, Hono } from 'hono';
import { CoolDownType } from '@/activity/videos/videoFlags';
import { notFound, page, wholeNumber } from '../../http';
import { hubPage } from './hub';
import { type Video, videoAnswer, videoOf, videos } from './records';

const RELATED = 4;
/**
 * Each name is both a query parameter and a bit mask on the video.
 */
const groups = ['activityType', 'movessaLevel', 'segmentDuration'] as const;

/** Any ticked choice of a group will do, and every group must be met. Cool-downs come only when asked for. */
function search(c: Context) {
  const maskOf = (group: (typeof groups)[number]) => wholeNumber(c.req.query(group), 0);
  const words = (c.req.query('query') ?? '').toLowerCase().split(/\s+/).filter(Boolean);
  const isAskedFor = ({ activityType }: Video) =>
    activityType !== CoolDownType || maskOf('activityType') > 0 || words.length > 0;
  // A mask of 0 sets no limit. A video with 4 meets a ticked 6, as 4 & 6 is 4, but not 3, as 4 & 3
  // is 0.
  const found = videos.filter(
    (video) =>
      isAskedFor(video) &&
      groups.every((group) => maskOf(group) === 0 || (video[group] & maskOf(group)) > 0) &&
      words.every((word) => `${video.title} ${video.description}`.toLowerCase().includes(word)),
  );
  // `reverse` works in place, here on the array that `filter` made and not on the shared `videos`.
  return c.req.query('sort')?.startsWith('-') ? found : found.reverse();
}

const relatedTo = (video: Video) =>
  videos.filter((other) => other !== video && other.activityType & video.activityType).slice(0, RELATED);

/**
 * `search-ids` has to be registered ahead of `:id`, which would otherwise take it for an id.
 */
export const videoRoutes = new Hono()
  .get('/v1/activity-videos', (c) =>
    c.json(
      page(
        c,
        search(c).map((video) => videoAnswer(c, video)),
      ),
    ),
  )
  .get('/v1/activity-videos/search-ids', (c) => {
    // Unknown ids drop out; the rest keep the order of the request.
    const found = (c.req.query('videoIds') ?? '').split(',').flatMap((id) => videoOf(id) ?? []);
    return c.json({ data: found.map((video) => ({ ...videoAnswer(c, video), _type: 'ActivityVideoTile' })) });
  })
  .get('/v1/activity-videos/:id', (c) => {
    const video = videoOf(c.req.param('id'));
    if (!video) return notFound(c);
    const relatedVideos = relatedTo(video).map((other) => videoAnswer(c, other));
    return c.json({ data: { ...videoAnswer(c, video), relatedVideos } });
  })
  .get('/v2/pages/movessa-essentials', (c) => c.json({ data: hubPage(c) }));

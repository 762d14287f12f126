/*
 * Builds the video records once, at load, from the written tuples and offers them by id, as the
 * app's answer and as articles. Ids count down along the list: three entries get the serials 1003,
 * 1002 and 1001, so a new entry at the front leaves the serials behind it as they were.
 */
import type { Context } from 'hono';
import type { MovessaVideo } from '@/activity/videos/records';
import { RelatedEntityKind } from '@/common/interactions/interactionKinds';
import { origin } from '../../http';
import { picturePath } from '../../media/pictures';
import { videoIdOf } from '../../video/clips';
import type { Article } from '../articles/records';
import { writtenVideos } from './writing';

/** Keeps their ids clear of other content's. */
const FIRST_SERIAL = 1001;

/** Newest first. */
export const videos = writtenVideos.map(
  (
    [title, clip, activityType, movessaLevel, segmentDuration, equipmentRequired, longDescription],
    index,
  ) => ({
    id: videoIdOf(clip, FIRST_SERIAL + writtenVideos.length - 1 - index),
    title,
    description: longDescription.slice(0, longDescription.indexOf('.') + 1),
    longDescription,
    equipmentRequired,
    activityType,
    movessaLevel,
    segmentDuration,
    picture: picturePath(`video-${clip}`),
  }),
);
export type Video = (typeof videos)[number];

export const videoOf = (id: string) => videos.find((video) => video.id === id);

/**
 * `picture` is a bare path, so it is taken out of the record and sent under `media`, with the
 * request's origin in front.
 */
export const videoAnswer = (c: Context, { picture, ...video }: Video): MovessaVideo => ({
  ...video,
  media: { content: origin(c) + picture },
});

export const videoArticles = videos.map(
  (video): Article => ({
    id: video.id,
    kind: RelatedEntityKind.MOVESSA_VIDEO,
    earlierLikes: 0,
    // The tile waits for a request, since the picture's address depends on its origin.
    tile: (c) => videoAnswer(c, video),
  }),
);

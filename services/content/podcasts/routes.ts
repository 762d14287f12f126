/*
 * Turns the written podcast episodes into answers for three routes: the list, one episode by its
 * slug, and the page about the podcast. The list is rebuilt from the same source for each request,
 * because release dates hang on the store's clock and addresses on the request's origin. Ids and
 * dates come from an episode's position, so the order of the written list matters.
 */
import { type Context, Hono } from 'hono';
import type { PodcastAboutPage, PodcastEpisode } from '@/content/podcasts/records';
import { notFound, origin, page } from '../../http';
import recordings from '../../media/recordings.json';
import type { Store } from '../../state';
import { paragraphs, picture } from '../articles/blocks';
import { slugOf } from '../slugOf';
import { about, episodes, presenters, topics } from './writing';

/**
 * In milliseconds, to match getTime().
 */
const DAY = 24 * 60 * 60 * 1000;

/**
 * The first episode gets id 7001 and came out 3 days ago, the second 7002 and 10 days ago, the
 * sixteenth 7016 and 108 days ago. A new episode at the top therefore moves the ids of those below
 * it.
 */
const episodesFor = (c: Context, now: Date) =>
  episodes.map(([title, topic, duration, image, recording, description], index) => {
    // Episodes that share a recording get the same podcastUrl. Where the transcript is undefined,
    // JSON leaves the key out.
    const { path, transcript } = recordings.episodes[recording];
    return {
      id: 7001 + index,
      slug: slugOf(title),
      title,
      category: topics[topic],
      description: paragraphs(description),
      thumbnail: picture(c, image),
      releasedDate: new Date(now.getTime() - (3 + 7 * index) * DAY).toISOString(),
      duration,
      podcastUrl: origin(c) + path,
      // Only the episode that a recording was made for has its words.
      transcript: image === `podcast-${recording}` ? paragraphs(transcript) : undefined,
    } satisfies PodcastEpisode & { category: number };
  });

/**
 * Taking the store rather than a time lets the handlers ask for the time at each request.
 */
export const podcastRoutes = (store: Store) =>
  new Hono()
    .get('/v2/member-podcasts', (c) => {
      // Compared as text, so '0' is a real choice and finds topic 0, while a missing or empty
      // category lists everything. An unknown number gives an empty page, not an error.
      const wanted = c.req.query('category');
      return c.json(
        page(
          c,
          episodesFor(c, store.now()).filter(({ category }) => !wanted || String(category) === wanted),
        ),
      );
    })
    .get('/v2/member-podcasts/:slug', (c) => {
      // Slugs are made from titles, so a new title also changes the address here.
      const data = episodesFor(c, store.now()).find(({ slug }) => slug === c.req.param('slug'));
      return data ? c.json({ data }) : notFound(c);
    })
    .get('/v2/pages/member-podcast', (c) => {
      // A presenter's own episode is found by slug and sent as a list, which is empty when no
      // title gives that slug.
      const data: PodcastAboutPage = {
        description: paragraphs(...about),
        presenters: presenters.map(({ name, episode, words }, index) => ({
          id: index + 1,
          presenterName: name,
          presenterSlug: episode,
          description: paragraphs(words),
          image: picture(c, `member-${name.toLowerCase()}`),
          presenterPodcast: episodesFor(c, store.now()).filter(({ slug }) => slug === episode),
        })),
      };
      return c.json({ data });
    });

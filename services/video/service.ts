import { Hono } from 'hono';
import { done, notFound, origin, refuse } from '../http';
import type { Store } from '../state';
import { clipOf } from './clips';

const KEPT_BEACONS = 1000;
/** The platform lists its adaptive streams first. The stand-in has none to play. */
const STREAMS = ['v3.m3u8', 'v4.m3u8', 'v5.m3u8', 'live.mpd', 'on-demand.mpd'];

/** The outside video platform: its playback API and its collector of beacons. */
export const videoService = (store: Store) =>
  new Hono()
    .use(async (c, next) =>
      /;pk=\S/.test(c.req.header('Accept') ?? '') ? next() : refuse(c, 401, 'policy-key', 'No policy key'),
    )
    .get('/accounts/:account/videos/:id', (c) => {
      const id = c.req.param('id');
      const clip = clipOf(id);
      if (!clip) return notFound(c);
      const paths = [...STREAMS.map((stream) => `/video/streams/${id}/${stream}`), clip.path];
      return c.json({
        id,
        duration: clip.durationMs,
        sources: paths.map((path) => ({ src: origin(c) + path })),
      });
    })
    .post('/tracker', (c) => {
      const { video } = store.state;
      video.beacons = [...video.beacons, c.req.query()].slice(-KEPT_BEACONS);
      return done(c);
    });

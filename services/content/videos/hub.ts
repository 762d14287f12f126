/*
 * Builds the activity hub page: an introduction, blocks of links with pictures, and a few videos
 * from the shared list. It is put together per request, because picture addresses start with the
 * request's origin. Blocks carry a mark that says which clients they are meant for, and the page
 * sends them all without filtering.
 */
import type { Context } from 'hono';
import type { HubPage } from '@/activity/videos/records';
import { origin } from '../../http';
import { picturePath } from '../../media/pictures';
import { videoAnswer, videos } from './records';

/**
 * Bits, so that they can be combined: APP | WEB is 3, which means both. A third client would need
 * 4, because 3 is already taken by the pair.
 */
const [APP, WEB] = [1, 2];

export function hubPage(c: Context): HubPage {
  // The cut is a query that is added to the address as it stands, so it must bring its own
  // question mark. Left out, it adds nothing.
  const image = (name: string, cut = '') => ({ src: origin(c) + picturePath(name) + cut });
  // Found by its exact title, so the link below keeps working when ids change, but renaming the
  // video means changing the title here too.
  const wakeUp = videos.find(({ title }) => title === 'Good morning wake-up');
  // The featured videos are the first five in the list, so reordering the records changes the hub.
  // With fewer than five, slice gives what there is.
  return {
    introText:
      '<h2>Welcome to Movessa</h2><p>Moving more needn’t mean a gym. Start with five minutes of something you enjoy, put it in your planner, and build up at your own pace.</p>',
    featureBlocks: [
      {
        title: 'Start where you are',
        body: '<p>New to all this, or back after a break? Five gentle minutes count, and you can do them in your slippers.</p>',
        link: `/activity-videos/${wakeUp?.id}`,
        footerCtaText: 'Try it now',
        ctaText: 'Try the wake-up video',
        image: image('video-warm-up', '?width=264&height=360'),
        clientDisplayType: APP | WEB,
      },
      {
        title: 'A chart for the fridge',
        body: '<p>Print a week of boxes to tick.</p>',
        link: '/downloads/activity-chart',
        footerCtaText: 'Print it',
        ctaText: 'Print the chart',
        image: image('post-medal'),
        clientDisplayType: WEB,
      },
      {
        title: 'Make it a habit',
        body: '<p>The activity that lasts is the kind that fits into your day. Here’s how members find room for it.</p>',
        link: '/features/walking-more',
        footerCtaText: 'Read more',
        ctaText: 'Read about habits',
        image: image('video-side-steps', '?width=117'),
        clientDisplayType: APP,
      },
    ],
    featuredActivityVideos: videos.slice(0, 5).map((video) => videoAnswer(c, video)),
    featuredContent: [
      {
        title: 'Get off one stop early',
        body: '<p>Small ways to walk more without finding any extra time.</p>',
        link: '/features/walking-more',
        image: image('article-walking'),
        clientDisplayType: APP | WEB,
      },
      {
        title: 'Rest is part of the plan',
        body: '<p>Why an early night makes tomorrow’s activity easier.</p>',
        link: '/features/a-better-bedtime',
        image: image('article-sleep'),
        clientDisplayType: APP,
      },
    ],
  };
}

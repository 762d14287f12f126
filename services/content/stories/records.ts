/*
 * Turns the written stories into shelved articles, with a small tile and a whole page made on
 * request. Ids, weight lost and topics are worked out from the story, so they can't drift from it.
 */
import type { Context } from 'hono';
import { RelatedEntityKind } from '@/common/interactions/interactionKinds';
import type { SuccessStory } from '@/common/search/records';
import { paragraphs, picture } from '../articles/blocks';
import type { ShelvedArticle } from '../articles/records';
import { type Story, stories } from './writing';

/**
 * The id of the last story in the list, which is the oldest.
 */
const FIRST_ID = 5001;
/**
 * The index is the age divided by ten, rounded down: 19 gives 1 and 57 gives 5. From 60 on there
 * is no entry, and the caller falls back.
 */
const ageBands = ['Under20', 'Under20', 'Twenties', 'Thirties', 'Forties', 'Fifties'];

/**
 * Counts up from the end: of twelve stories, the first gets 5012.
 */
const idOf = (story: Story) => String(FIRST_ID + stories.length - 1 - stories.indexOf(story));
const lossOf = ({ pounds: [start, now] }: Story) => start - now;
/**
 * A loss of 43 gives LessThan50lb. Exactly 25 also lands there, as the bands exclude their upper
 * end.
 */
const lossBand = (pounds: number) =>
  pounds >= 100 ? 'MoreThan100lb' : `LessThan${(Math.floor(pounds / 25) + 1) * 25}lb`;

const tile = (c: Context, story: Story): SuccessStory => {
  const { slug, title, person, age, height, pounds } = story;
  return {
    id: idOf(story),
    _type: 'SuccessStoryTile',
    link: `/success-stories/${slug}`,
    slug,
    title,
    person,
    age,
    height,
    startWeight: pounds[0],
    currentWeight: pounds[1],
    lostWeight: lossOf(story),
    image: picture(c, `now-${person.toLowerCase()}`),
    oldImage: picture(c, `then-${person.toLowerCase()}`),
  };
};

/**
 * At most two, in list order, and possibly none.
 */
const relatedTo = (story: Story) =>
  stories.filter((other) => other !== story && other.theme === story.theme).slice(0, 2);

export const storyArticles = stories.map(
  (story): ShelvedArticle => ({
    id: idOf(story),
    kind: RelatedEntityKind.SUCCESS_STORY,
    earlierLikes: story.likes,
    slug: story.slug,
    headline: `${story.person} ${story.title}`,
    summary: story.standfirst,
    topics: [
      story.theme,
      story.gender,
      lossBand(lossOf(story)),
      ageBands[Math.floor(story.age / 10)] ?? 'SixtiesAndMore',
    ],
    tile: (c) => tile(c, story),
    whole: (c) => ({
      ...tile(c, story),
      _type: 'SuccessStory',
      description: paragraphs(story.standfirst),
      nestedContent: story.body.map((block) => block(c)),
      related: relatedTo(story).map((other) => tile(c, other)),
    }),
  }),
);

/*
 * Serves the fixed list of tags for community posts, including the one marked for moderators.
 */
import { Hono } from 'hono';
import type { PostTag } from '@/common/tiles/posts/records';

/**
 * Ids 1 to 7 come from the position, so add titles after the last one, and move the fixed 8 first.
 */
export const postTags: PostTag[] = [
  ...[
    'Food ideas',
    'Motivation',
    'Getting active',
    'Then and now',
    'Small victories',
    'Help, please',
    'Family',
  ].map((title, index) => ({ id: index + 1, title, moderatorOnly: false })),
  { id: 8, title: 'From the team', moderatorOnly: true },
];

export const postTagRoutes = new Hono().get('/v2/community-post-tags', (c) => c.json({ data: postTags }));

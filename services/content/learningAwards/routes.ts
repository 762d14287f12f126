/*
 * Serves the lesson's award: its picture as an inline SVG, the record that points to that picture,
 * and a search that finds the award by module id. `PICTURE_PATH` is both the picture's route and
 * the end of the record's `src`, so the two change together.
 */
import { type Context, Hono } from 'hono';
import type { LearningAward } from '@/common/awards/records';
import { origin } from '../../http';
import { vittaraModuleId } from '../../learning/seed';

const PICTURE_PATH = '/v2/learning-content-awards/vittara-essentials.svg';

const openBook = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">
<circle cx="50" cy="50" r="45" fill="#0A7E76"/><circle cx="50" cy="50" r="38" fill="#0D9C95" stroke="#8FD6D1" stroke-width="2"/>
<path d="M48.5 46c-6-4-13-5-21-4v25c8-1 15 0 21 4zM51.5 46c6-4 13-5 21-4v25c-8-1-15 0-21 4z" fill="#fff"/>
<path d="M50 21l2.9 5.9 6.5 1-4.7 4.6 1.1 6.5-5.8-3.1-5.8 3.1 1.1-6.5-4.7-4.6 6.5-1z" fill="#FFE966"/></svg>`;

/** Pictures are fetched without a token. */
export const learningAwardPictureRoutes = new Hono().get(PICTURE_PATH, (c) =>
  c.body(openBook, 200, { 'Content-Type': 'image/svg+xml' }),
);

export const vittaraAward = (c: Context): LearningAward => ({
  _type: 'LearningContentAward',
  id: 1201,
  name: 'Vittara essentials',
  svg: { src: `${origin(c)}/content${PICTURE_PATH}` },
});

/**
 * `moduleIds` is a comma-separated list whose entries are compared as exact strings. Without it
 * the optional chain gives undefined, and `data` is an empty list.
 */
export const learningAwardRoutes = new Hono().get('/v2/learning-content-awards/search', (c) =>
  c.json({
    data: c.req.query('moduleIds')?.split(',').includes(String(vittaraModuleId)) ? [vittaraAward(c)] : [],
  }),
);

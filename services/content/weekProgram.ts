/*
 * Serves the titles of the programme's weeks, as a list or one by one; a week's id is its place in
 * the list, from 0 to 12.
 */
import { Hono } from 'hono';
import { notFound } from '../http';

const weeks = [
  'Before you begin',
  'Your first week',
  'Planning ahead',
  'Shopping well',
  'Quick dinners',
  'Moving more',
  'Eating out',
  'After a gain',
  'Weekends',
  'Sleep and hunger',
  'Family meals',
  'Habits that stay',
  'Looking back',
].map((title, id) => ({ id, title }));

export const weekProgramRoutes = new Hono()
  .get('/v2/12-week-program', (c) => c.json({ data: weeks }))
  .get('/v2/12-week-program/:week', (c) => {
    // Text that is no number gives NaN, which finds nothing.
    const data = weeks[Number(c.req.param('week'))];
    return data ? c.json({ data }) : notFound(c);
  });

/*
 * Serves the food guides at three depths: an overview page, a guide with its categories, and one
 * category with its foods. The guides are cut once, when their module loads, and the routes here
 * look them up and add what needs a request, such as pictures. A guide's kind leads to its
 * introduction, so guides of one kind share the same words.
 */
import { Hono } from 'hono';
import type { FoodGuide } from '@/learning/foodGuides/records';
import { entryOf, notFound } from '../../http';
import { aside, illustrated, paragraphs, picture, steps } from '../articles/blocks';
import { guides } from './guides';
import { introductions } from './writing';

/**
 * Built once as a list of functions; the route calls each with its own context.
 */
const overviewPage = [
  illustrated(
    'fresh-vegetables',
    'What’s on the menu?',
    'Far more than you might think. These three guides show where everyday foods belong in your plan, with the same values as your Planner.',
  ),
  steps(
    'Make them your own',
    'Open a guide and choose a category.',
    'Tap the foods you enjoy to highlight them.',
    'Look for the yellow marks when you write your shopping list.',
  ),
  aside('Can’t find something?', 'Search for it in your Planner, or scan its barcode.'),
];

/**
 * The bonavits route has to come before the one with :group, which would match the same address.
 * It answers with an introduction and no categories, as guides has no entry under that name, just
 * the three guides that begin with "bonavit-".
 */
export const foodGuideRoutes = new Hono()
  .get('/v2/pages/food-guide-overview-page', (c) =>
    c.json({ data: { slug: 'food-guide-overview-page', content: overviewPage.map((block) => block(c)) } }),
  )
  .get('/v2/food-guides/bonavits', (c) =>
    c.json({ data: { introduction: paragraphs(introductions.bonavits), categories: [] } }),
  )
  .get('/v2/food-guides/:group', (c) => {
    const guide = entryOf(guides, c.req.param('group'));
    if (!guide) return notFound(c);
    // Lists the categories without their foods, tips or description, which come with the request
    // for a single category. The picture's name is turned into an image record here because that
    // takes the context.
    const data: FoodGuide = {
      introduction: paragraphs(introductions[guide.kind]),
      categories: guide.categories.map(({ id, name, slug, picture: image }) => ({
        id,
        name,
        slug,
        categoryImage: picture(c, image),
      })),
    };
    return c.json({ data });
  })
  .get('/v2/food-guides/:group/:category', (c) => {
    const { group, category } = c.req.param();
    // An unknown group and an unknown category both end as undefined, and so as not found. The
    // same goes for an aisle that holds no foods of this guide, since it was left out when the
    // guide was cut.
    const data = entryOf(guides, group)?.categories.find(({ slug }) => slug === category);
    return data ? c.json({ data }) : notFound(c);
  });

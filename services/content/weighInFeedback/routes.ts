import { Hono } from 'hono';
import type { PersonalSupportFeedback } from '@/weighin/records';
import { recipes } from '../../food/recipes';
import { type Env, entryOf, notFound } from '../../http';
import { imageRecord, picturePath } from '../../media/pictures';
import { feedback } from './texts';

export const weighInFeedbackRoutes = new Hono<Env>()
  .get('/v2/weigh-in-responses/:bucket', (c) => {
    const texts = entryOf(feedback, c.req.param('bucket'));
    return texts ? c.json({ data: { heading: texts.heading, textContent: texts.textContent } }) : notFound(c);
  })
  .get('/v2/personalized-support-responses/:bucket', (c) => {
    const statements = entryOf(feedback, c.req.param('bucket'))?.statements.map(
      ({ recipes: slugs, ...statement }) => ({
        ...statement,
        articles: recipes
          .filter(({ record }) => slugs.includes(record.slug))
          .map(({ record }) => ({
            title: record.title,
            link: `/recipes/${record.slug}`,
            image: imageRecord(c, picturePath(record.slug)),
          })),
      }),
    );
    return statements ? c.json({ data: { statements } satisfies PersonalSupportFeedback }) : notFound(c);
  });

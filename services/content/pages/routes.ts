import { Hono } from 'hono';
import { privacyPolicy, termsOfUse } from './legal';

/** Visitors read these before they join. */
export const publicPageRoutes = new Hono()
  .get('/v2/pages/privacy-policy', (c) => c.json({ data: privacyPolicy }))
  .get('/v2/pages/terms-of-use', (c) => c.json({ data: termsOfUse }));

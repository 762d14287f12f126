import { Hono } from 'hono';

export const pageRoutes = new Hono().get('/v2/pages/terms-of-use', (c) =>
  c.json({
    data: {
      pageVersion: 3,
      title: 'Terms of use',
      textContent: '<p>These are the terms of use of the Halvora club.</p>',
    },
  }),
);

import { Hono } from 'hono';

const currentVersion = '1.0.0';

const compareVersions = (a: string, b: string) => a.localeCompare(b, 'en', { numeric: true });

export const versionRoutes = new Hono().get('/v2/api-clients/:clientId', (c) => {
  const isOld = compareVersions(c.req.query('clientVersion') ?? '0', currentVersion) < 0;
  return c.json({
    data: {
      isObsolete: false,
      isSupported: true,
      isUpdateRecommended: isOld,
      storeIdForUpdate: '000000000',
      currentVersion,
    },
  });
});

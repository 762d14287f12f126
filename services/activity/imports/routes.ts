import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import type { ImportedActivity } from '@/wearables/records';
import { type Env, invalid, readBody, refuse } from '../../http';
import type { Store } from '../../state';
import { isImportable } from './importing';
import { ImportStatus } from './seed';

export const importRoutes = (store: Store) =>
  new Hono<Env>()
    .post('/v2/activity-imports', async (c) => {
      const { activities: entries } = await readBody<{
        activities: (ImportedActivity & { profileId: string })[];
      }>(c);
      if (!Array.isArray(entries) || !entries.every(isImportable))
        return invalid(c, 'These activities can’t be imported');
      const profileId = c.get('memberId');
      if (entries.some((entry) => entry.profileId !== profileId)) {
        return refuse(c, 403, 'forbidden', 'Members can only import their own activities');
      }
      const id = randomUUID();
      const createdAt = store.now().getTime();
      store.state.activity.imports.push({ id, profileId, status: ImportStatus.WAITING, createdAt, entries });
      return c.json({ data: { id } }, 202);
    })
    .post('/api/hub/activity-import/negotiate', (c) =>
      c.json({
        negotiateVersion: 1,
        connectionId: randomUUID(),
        connectionToken: randomUUID(),
        availableTransports: [{ transport: 'WebSockets', transferFormats: ['Text'] }],
      }),
    );

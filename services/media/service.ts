import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { Hono } from 'hono';
import { entryOf, notFound } from '../http';
import type { Store } from '../state';

const types: Record<string, string> = {
  webp: 'image/webp',
  png: 'image/png',
  jpg: 'image/jpeg',
  svg: 'image/svg+xml',
};

export function mediaService(store: Store) {
  return (
    new Hono()
      // Width and height queries are accepted; every size gets the one file there is.
      .get('/pictures/:name{[\\w-]+\\.(webp|png|jpg|svg)}', async (c) => {
        const name = c.req.param('name');
        const file = await readFile(join(__dirname, 'pictures', name)).catch(() => undefined);
        if (!file) return notFound(c);
        return c.body(new Uint8Array(file), 200, {
          'Content-Type': types[name.split('.').pop() ?? ''] ?? 'application/octet-stream',
          'Cache-Control': 'max-age=3600',
        });
      })
      .get('/uploads/:name', (c) => {
        const upload = entryOf(store.state.media.uploads, c.req.param('name'));
        if (!upload) return notFound(c);
        return c.body(new Uint8Array(Buffer.from(upload.content, 'base64')), 200, {
          'Content-Type': upload.type,
          'Cache-Control': 'max-age=3600',
        });
      })
  );
}

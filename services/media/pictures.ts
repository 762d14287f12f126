import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { type Context, Hono } from 'hono';
import { entryOf, invalid, notFound, origin } from '../http';
import type { Store } from '../state';

/** Where a picture of `pictures/` is served. The state keeps paths, as clients reach this server by several names. */
export const picturePath = (name: string) => `/pictures/${name}.webp`;

/** A picture as the content's answers carry it. */
export const imageRecord = (c: Context, path: string, alt = '') => ({
  id: path,
  _type: 'Image',
  src: origin(c) + path,
  alt,
});

const longestSide = 4000;

/** Given both sides it is filled and cut; given one it keeps its proportions. */
async function inSizeAsked(c: Context, content: Buffer, type: string) {
  const [width, height] = ['width', 'height'].map((side) => Math.round(Number(c.req.query(side) ?? 0)));
  if (![width, height].every((side = 0) => side >= 0 && side <= longestSide)) {
    return invalid(c, `Width and height must be numbers up to ${longestSide}`);
  }
  const send = (body: Buffer) =>
    c.body(new Uint8Array(body), 200, { 'Content-Type': type, 'Cache-Control': 'max-age=3600' });
  if (!width && !height) return send(content);
  // Loaded late: most tests never ask for a picture.
  const { default: sharp } = await import('sharp');
  const position = c.req.query('anchor') === 'topcenter' ? 'top' : 'centre';
  return sharp(content)
    .rotate()
    .resize(width || undefined, height || undefined, { position })
    .toBuffer()
    .then(send, () => invalid(c, 'This is no picture'));
}

export const pictureRoutes = (store: Store) =>
  new Hono()
    .get('/pictures/:name{[\\w-]+\\.webp}', async (c) => {
      const file = await readFile(join(__dirname, 'pictures', c.req.param('name'))).catch(() => undefined);
      return file ? inSizeAsked(c, file, 'image/webp') : notFound(c);
    })
    .get('/pictures/:name{[\\w-]+\\.svg}', async (c) => {
      const file = await readFile(join(__dirname, 'pictures', c.req.param('name')), 'utf8').catch(
        () => undefined,
      );
      return file ? c.body(file, 200, { 'Content-Type': 'image/svg+xml' }) : notFound(c);
    })
    .get('/uploads/:name', (c) => {
      const upload = entryOf(store.state.media.uploads, c.req.param('name'));
      return upload ? inSizeAsked(c, Buffer.from(upload.content, 'base64'), upload.type) : notFound(c);
    });

import { randomUUID } from 'node:crypto';
import type { Store } from '../state';

/** Keeps a picture sent as Base64 and gives the path it is served at; nothing for what is no such text. */
export function keepUpload(store: Store, sent: unknown) {
  const content = typeof sent === 'string' ? sent.replace(/^data:[^,]*,/, '') : '';
  if (!/^[\w+/\s]+=*\s*$/.test(content)) return undefined;
  const name = randomUUID();
  store.state.media.uploads[name] = {
    type: content.startsWith('iVBOR') ? 'image/png' : 'image/jpeg',
    content,
  };
  return `/uploads/${name}`;
}

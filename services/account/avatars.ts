import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { done, type Env, invalid, readBody } from '../http';
import type { Store } from '../state';
import { notYours, ownAccount } from './lookUp';

export const avatarRoutes = (store: Store) =>
  new Hono<Env>()
    .put('/v1/accounts/:id/avatar', async (c) => {
      const account = ownAccount(store, c);
      if (!account) return notYours(c);
      const { avatar } = await readBody(c);
      const content = typeof avatar === 'string' ? avatar.replace(/^data:[^,]*,/, '') : '';
      const type = content.startsWith('iVBOR') ? 'image/png' : 'image/jpeg';
      if (!/^[\w+/\s]+=*\s*$/.test(content)) {
        return invalid(c, 'The picture is missing', [{ field: 'avatar', code: 'avatar.invalid' }]);
      }
      const name = randomUUID();
      store.state.media.uploads[name] = { type, content };
      account.avatar = `/uploads/${name}`;
      return done(c);
    })
    .delete('/v1/accounts/:id/avatar', (c) => {
      const account = ownAccount(store, c);
      if (!account) return notYours(c);
      account.avatar = null;
      return done(c);
    });

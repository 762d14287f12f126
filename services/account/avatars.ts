import { Hono } from 'hono';
import { done, type Env, invalid, readBody } from '../http';
import { keepUpload } from '../media/uploads';
import type { Store } from '../state';
import { notYours, ownAccount } from './lookUp';

export const avatarRoutes = (store: Store) =>
  new Hono<Env>()
    .put('/v1/accounts/:id/avatar', async (c) => {
      const account = ownAccount(store, c);
      if (!account) return notYours(c);
      const { avatar } = await readBody(c);
      const path = keepUpload(store, avatar);
      if (!path) return invalid(c, 'The picture is missing', [{ field: 'avatar', code: 'avatar.invalid' }]);
      account.avatar = path;
      return done(c);
    })
    .delete('/v1/accounts/:id/avatar', (c) => {
      const account = ownAccount(store, c);
      if (!account) return notYours(c);
      account.avatar = null;
      return done(c);
    });

/*
 * Lists all groups or those a member has joined, and lets members join or leave in their own name.
 */
import { Hono } from 'hono';
import { done, type Env, memberIn, notFound } from '../../http';
import type { Store } from '../../state';
import { notYours, ownProfile } from '../profiles/lookUp';
import { groupAnswer, groupById } from './lookUp';

export const groupRoutes = (store: Store) =>
  new Hono<Env>()
    .get('/v1/community-groups', (c) =>
      c.json({ data: store.state.community.groups.map((group) => groupAnswer(c, group)) }),
    )
    .get('/v1/profiles/:id/community-groups', (c) => {
      // `hasJoined` in these answers still speaks of the signed-in member, not of the one whose
      // groups are listed.
      const joined = store.state.community.groups.filter(({ memberIds }) => memberIds.includes(memberIn(c)));
      return c.json({ data: joined.map((group) => groupAnswer(c, group)) });
    })
    .on(['POST', 'DELETE'], '/v1/profiles/:id/community-groups/:groupId', (c) => {
      if (!ownProfile(store, c)) return notYours(c);
      const group = groupById(store, c.req.param('groupId'));
      if (!group) return notFound(c);
      // Removing the id first serves both methods: joining twice leaves one entry, and leaving a
      // group never joined changes nothing.
      group.memberIds = group.memberIds.filter((id) => id !== c.get('memberId'));
      if (c.req.method === 'POST') group.memberIds.push(c.get('memberId'));
      return done(c);
    });

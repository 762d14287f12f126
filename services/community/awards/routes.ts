/*
 * Lists a member's awards, tells whether one is held and lets members claim a few themselves. Both
 * reads pass through seenBy, so they respect what the owner keeps private. A claim must be for the
 * own profile and a claimable award before grantAward stores it, and grantAward ignores one
 * already held.
 */
import { Hono } from 'hono';
import { AwardMap } from '@/common/awards/awardCatalogue';
import { done, type Env, invalid, notFound, page, readBody } from '../../http';
import type { Store } from '../../state';
import { notYours, ownProfile, profileIn } from '../profiles/lookUp';
import { seenBy } from '../profiles/privacy';
import { grantAward } from './grant';
import type { AwardRecord } from './records';

/** All others are the services' to give. */
const claimable: unknown[] = [AwardMap.VITTARA_AWARD, AwardMap.NAVIGATION_KNOW_HOW];

/**
 * Reversing first puts the later of two awards with the same time in front, as the sort keeps the
 * order of equals. It also makes a copy, so the stored list stays as it is.
 */
const newestFirst = (awards: AwardRecord[]) =>
  awards.toReversed().sort((a, b) => b.createdDateUTC.localeCompare(a.createdDateUTC));

export const awardRoutes = (store: Store) =>
  new Hono<Env>()
    .get('/v1/profiles/:id/awards', (c) => {
      const profile = profileIn(store, c);
      return profile ? c.json(page(c, newestFirst(seenBy(store, c, profile).awards))) : notFound(c);
    })
    .post('/v2/profiles/:id/awards', async (c) => {
      if (!ownProfile(store, c)) return notYours(c);
      const { awardTypeId } = await readBody(c);
      if (!claimable.includes(awardTypeId)) return invalid(c, 'This award can’t be claimed');
      grantAward(store, c.get('memberId'), Number(awardTypeId));
      return done(c);
    })
    // HEAD, which hono hands to the GET route: does the member hold this award?
    .get('/v2/profiles/:id/awards', (c) => {
      const profile = profileIn(store, c);
      const awards = profile ? seenBy(store, c, profile).awards : [];
      return awards.some(({ type }) => String(type.id) === c.req.query('awardTypeId'))
        ? done(c)
        : notFound(c);
    });

import { Hono } from 'hono';
import { idOf } from '../club/members';
import { done, type Env, memberIn, notFound } from '../http';
import { signedIn } from '../identity/tokens';
import type { Store } from '../state';

const flags = ['wearable-applehealth', 'wearable-fitbit', 'wearable-googlefit'];

/** Everybody else is trying the trackers out. */
const leftOut = idOf('CarolCarriesOn');

export const betaFeatureService = (store: Store) =>
  new Hono<Env>().use(signedIn(store)).get('/v1/beta-feature/:id/:flag', (c) => {
    const isOn = flags.includes(c.req.param('flag')) && memberIn(c) !== leftOut;
    return isOn ? done(c) : notFound(c);
  });

/*
 * Builds the actions that carry tracking events to the store. Three of the builders send the facts
 * of the event as payload and the caller's attributes as third argument of createAction, while the
 * last sends tracking data in both places. The payload shapes are merged into the store's Payloads
 * interface under the same constants, so a new action type needs an entry there as well.
 */
import { createAction } from '@/store/actions';
import type { TrackingData } from './tracking';

export const TRACK_LINK = 'trackingActions/TRACK_LINK';
export const TRACK_DOM_EVENT = 'trackingActions/TRACK_DOM_EVENT';
export const TRACK_VIDEO_EVENT = 'trackingActions/TRACK_VIDEO_EVENT';
export const COMMON_TRACK_EVENT = 'trackingActions/COMMON_TRACK_EVENT';

declare module '@/store/actions' {
  interface Payloads {
    [TRACK_LINK]: { href: string };
    [TRACK_DOM_EVENT]: { eventType: string; tagName: string; cid: string | null; className: string };
    [TRACK_VIDEO_EVENT]: { eventType?: string; playerType?: string; video: unknown };
    [COMMON_TRACK_EVENT]: TrackingData;
  }
}

export const trackLink = (attributes: TrackingData | undefined, href: string) =>
  createAction(TRACK_LINK, { href }, attributes);

export const trackDomEvent = (
  attributes: TrackingData,
  eventType: string,
  tagName: string,
  className: string,
  cid: string | null = null,
) => createAction(TRACK_DOM_EVENT, { eventType, tagName, cid, className }, attributes);

export const trackVideoEvent = (
  attributes: TrackingData,
  eventType: string | undefined,
  playerType: string | undefined,
  video: unknown,
) => createAction(TRACK_VIDEO_EVENT, { eventType, playerType, video }, attributes);

/**
 * Here attributes are the payload and meta comes third, the reverse of the builders above. Both
 * are TrackingData, so the compiler won't notice if they are swapped.
 */
export const commonTrackEvent = (meta: TrackingData, attributes: TrackingData) =>
  createAction(COMMON_TRACK_EVENT, attributes, meta);

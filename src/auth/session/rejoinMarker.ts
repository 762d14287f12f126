import * as v from 'valibot';
import { storage } from '@/platform/storage/storage';

const KEY = 'rejoiningMember';

const markerShape = v.object({
  isRejoining: v.boolean(),
  memberLapsedLessThan4Weeks: v.optional(v.boolean(), false),
  memberId: v.optional(v.string()),
});
type RejoinMarker = v.InferOutput<typeof markerShape>;

/** Has the home screen welcome a member back. It outlives a sign-out, so it says whose it is. */
export const writeRejoinMarker = (marker: RejoinMarker): Promise<void> =>
  storage.set(KEY, JSON.stringify(marker));

export const removeRejoinMarker = (): Promise<void> => storage.remove(KEY);

export const readRejoinMarker = async (memberId?: string | null): Promise<RejoinMarker | undefined> => {
  const stored = await storage.get(KEY);
  if (!stored) return undefined;
  const marker = v.parse(markerShape, JSON.parse(stored));
  const isOwn = marker.memberId === undefined || marker.memberId === memberId;
  return marker.isRejoining && isOwn ? marker : undefined;
};

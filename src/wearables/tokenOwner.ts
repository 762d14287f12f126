import { secureStore } from '@/platform/storage/secureStore';

/** The secure store's entries of the trackers that sign in on the web. */
export const tokenEntries = { FITBIT: 'fitbit', GOOGLE: 'google' } as const;

const OWNER = 'trackerTokenOwner';

export const readTokenOwner = () => secureStore.read(OWNER);

/** Tokens outlive a sign-out, for the member who comes back. Anybody else starts without them. */
export const dropOtherMembersTokens = async (memberId: string): Promise<void> => {
  if ((await readTokenOwner()) === memberId) return;
  await Promise.all(Object.values(tokenEntries).map((entry) => secureStore.remove(entry)));
  await secureStore.write(OWNER, memberId);
};

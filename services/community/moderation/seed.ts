import { idOf } from '../../club/members';

export const seedModeration = () => ({
  /** Whom each member has blocked. */
  blockedMembers: { [idOf('GordonKeepsMum')]: [idOf('PostiePhil')] },
});

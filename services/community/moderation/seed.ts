import { idOf } from '../../club/members';

type Report = { memberId: string; subjectId: string; reportReason: number; userDefinedReason?: string };

export const seedModeration = () => ({
  /** Whom each member has blocked. */
  blockedMembers: { [idOf('GordonKeepsMum')]: [idOf('PostiePhil')] },
  /** The posts and comments that each member has blocked. */
  blockedWritings: {} as Record<string, number[]>,
  /** Of posts, comments and members, whose ids never clash. */
  reports: [] as Report[],
});

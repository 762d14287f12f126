import type { ActivityImport } from './activity/imports/seed';
import type { Profile } from './community/profiles/records';

/** What is liked or commented on. Only a post or a comment has an author. */
type Subject = { subjectId: string; subjectKind: number; authorId?: string };

/** The subject of these is the post. A reply names the comment it answers, and who wrote that. */
type InComment = { commentId: string; parentCommentId?: string; repliedToId?: string };

/**
 * What one service tells the others, through `store.happenings.emit`; `memberId` is who did it.
 * A service that cares listens with `store.happenings.on` where it makes its routes.
 */
export type Happenings = {
  /** After every activity that is added, changed, removed or imported, before the answer goes out. */
  activitiesChanged: [{ memberId: string }];
  awarded: [{ memberId: string; awardTypeId: number }];
  commented: [{ memberId: string } & InComment & Subject];
  followed: [{ memberId: string; followedId: string }];
  hubDropped: [];
  importFinished: [ActivityImport];
  liked: [{ memberId: string } & Subject];
  mentioned: [{ memberId: string; mentionedId: string } & Partial<InComment> & Subject];
  pushed: [token: string, message: { title: string; body: string; data: Record<string, string> }];
  registered: [{ memberId: string; measurements: Measurements }];
  restartedJourney: [{ memberId: string }];
};

/** What a new member tells at registration, and the profile keeps. */
type Measurements = Pick<
  Profile,
  'height' | 'currentWeight' | 'dateOfBirth' | 'isPregnant' | 'isBreastfeeding'
>;

import { imageShape } from '@/common/search/records';
import * as s from '@/gateway/schema';
import { servedTileTypes, type TileKey } from './interactionKinds';

const id = s.map(s.id, String);

type LastLike = {
  id: null;
  userId?: string;
  userInfo: { userName?: string; avatarUrl?: string | null; firstName?: string };
};

/** What interactions write into the stored record of their subject. */
export type InteractionMarks = {
  likesCount?: number;
  lastLike?: LastLike | null;
  isPinned?: boolean;
  isCommunityGroupPinned?: boolean;
  favourite?: boolean;
};

/** A line of the member's bookmarks or favourites; the id is the subject's. */
export const markedSubjectSchema = s.record({ id, subjectKind: s.number });
type MarkedSubject = s.Infer<typeof markedSubjectSchema>;

export const bookmarkTileSchema = s.record(
  { id, _type: s.oneOf(...servedTileTypes) },
  {
    title: s.text,
    link: s.text,
    image: imageShape,
    // Of a post:
    author: s.record({}, { userName: s.text }),
    media: s.record({}, { content: s.text }),
    // Of a recipe:
    characteristics: s.vital(s.number),
    servings: s.number,
    zets: s.vital(s.number),
    zetsType: s.text,
    totalTime: s.number,
    isFoodRange: s.flag,
    isGlycara: s.flag,
  },
);
export type BookmarkTileRecord = s.Infer<typeof bookmarkTileSchema>;

export const communityMemberSchema = s.record(
  { profileId: id },
  {
    userName: s.text,
    avatar: s.text,
    /** Whether the signed-in member follows this one. */
    isFollowing: s.flag,
    memberSince: s.text,
    /** There when the account is gone. */
    deletionInfo: s.vital(s.record({})),
  },
);
export type CommunityMember = s.Infer<typeof communityMemberSchema>;

declare module '@/store/entities/entityTypes' {
  interface Entities extends Record<TileKey, BookmarkTileRecord> {
    favourite: MarkedSubject;
    communityMember: CommunityMember;
  }
}

/*
 * Declares the shapes of the records that the services keep and the seeds fill. Several are
 * derived from the app's own types, so a field added there becomes required here and the type
 * checker points out where it isn't filled. The rest are written out by hand.
 */
import type { AccountRecord } from '@/auth/account/accountSelectors';
import type { PrivacySetting as PrivacyChoice, ProfileRecord } from '@/auth/profile/profileActions';
import type { WeighInGoal, WeighInRecord } from '@/weighin/weighInSlice';

/** The fields that the app names in a record, every one of them present. */
type Whole<AppRecord> = Required<{
  /**
   * Mapping a key to `never` removes it. That drops index signatures, where the key is `string`
   * itself, and names that start with an underscore, such as `_type`. Named fields stay and lose
   * their optional mark through `Required`.
   */
  [Field in keyof AppRecord as string extends Field
    ? never
    : Field extends `_${string}`
      ? never
      : Field]: AppRecord[Field];
}>;

/** `avatar` is a path on this server, or null; answers carry the whole address. */
export type Account = Whole<AccountRecord> & { id: string; roles: string[]; emailConfirmed: boolean };

/** What the account service knows of a member but never sends with the account. */
export type AccountSecrets = {
  /**
   * Just the salt and the hash are kept. Seeded members without an email in their seed have none.
   */
  password?: { salt: string; hash: string };
  refusal?: string;
  dateOfBirth?: string;
  securityQuestionId?: number;
  securityAnswer?: string;
  groupId?: number;
  deleteRequestedUTC?: string;
};

export type MembershipCard = { cardNumber: string; pin: string; region: number; accountId?: string };

export type ClubGroup = {
  id: number;
  name: string;
  venue: string;
  town: string;
  day: string;
  time: string;
  consultantName: string;
};

export type AwardRecord = NonNullable<WeighInRecord['awards']>[number] & {
  id: string;
  weightLossAward?: { weightLoss: number; unitOfMeasure: 0 | 1 };
  createdDateUTC: string;
};

/**
 * `skippingReason` is taken out before `Whole` would make it required and then added back as the
 * app declares it, so it may be missing.
 */
export type WeighIn = Whole<Omit<WeighInRecord, 'skippingReason'>> &
  Pick<WeighInRecord, 'skippingReason'> & { id: string; goals: WeighInGoal[]; awards: AwardRecord[] };

export type Journey = {
  id: string;
  startWeight: number;
  /**
   * Null stands for no target, which keeps it apart from a weight of 0.
   */
  targetWeight: number | null;
  currentWeight: number;
  startDateUTC: string;
  startDetailsConfirmed: boolean;
};

export type Profile = Pick<Whole<ProfileRecord>, 'biography' | 'userEvents'> & {
  id: string;
  userName: string;
  /** Absent until one is chosen. */
  coverPhotoId?: string;
  /**
   * Absent from an empty profile, so readers must allow for a member without a journey.
   */
  currentJourney?: Journey;
  /** Newest first. */
  weighIns: WeighIn[];
  /**
   * Seeded with one entry at most, taken from the newest weigh-in.
   */
  commitments: { weight: number }[];
  awards: AwardRecord[];
  diet: number;
  medical: number;
  height: number;
  /**
   * Seeding copies this from the journey. Without one it is the start weight, or 0 if that isn't
   * known either.
   */
  currentWeight: number;
  dateOfBirth: string;
  isPregnant: boolean;
  isBreastfeeding: boolean;
  createdDateUTC: string;
};

export type PrivacySetting = PrivacyChoice & { accessLevel: 0 | 1 };

export type Post = {
  id: number;
  authorId: string;
  title: string;
  text: string;
  tags: number[];
  communityGroupId?: number;
  postType: 1 | 2;
  createdDate: string;
  picture?: string;
  likedBy: string[];
  comments: PostComment[];
};

export type PostComment = {
  id: number;
  authorId: string;
  message: string;
  parentId?: number;
  createdDate: string;
  likedBy: string[];
};

export type CommunityGroup = {
  id: number;
  slug: string;
  name: string;
  description: string;
  category: string;
  memberIds: string[];
};

export type PostTag = { id: number; title: string; moderatorOnly: boolean };

export type ActivityType = {
  id: string;
  title: string;
  description: string;
  categories: number;
  isSystem: boolean;
};

/**
 * Holds the type's title, description and categories beside its id, so an activity can be shown
 * without looking up its type.
 */
export type Activity = {
  id: string;
  profileId: string;
  activityTypeId: string;
  activityTypeTitle: string;
  activityTypeDescription: string;
  activityTypeCategories: number;
  duration: string;
  status: 0 | 1;
  plannedDate: string;
  plannedDateUTC: string;
  isNewActivity: boolean;
  activitySource: number;
  activityMetadata: Record<string, unknown>;
  isSystem: boolean;
  isReadOnly: boolean;
  createdDateUTC: string;
};

/** The account's and the profile's numbers follow the app's own enumerations. */
export const memberType = { online: 0, group: 1 } as const;

/** Bits of `accountState`. A member's type and these flags must agree, or a token renewal signs them out. */
export const accountState = {
  onlineProfileComplete: 1,
  onlineSubscriptionValid: 2,
  groupProfileComplete: 0x10000,
  groupMembershipValid: 0x20000,
} as const;

export type Account = {
  id: string;
  userName: string;
  firstName: string;
  lastName: string;
  email: string;
  emailConfirmed: boolean;
  /** A path on this server, or null; answers carry the whole address. */
  avatar: string | null;
  memberType: 0 | 1;
  accountState: number;
  roles: string[];
  timeZoneId: string;
  weightUnit: 0 | 1;
  heightUnit: 0 | 1;
  pushOptOut: number;
  createdDateUTC: string;
  phoneNumber: string;
  addressLine1: string;
  addressLine2: string;
  addressLine3: string;
  city: string;
  county: string;
  state: string;
  zip: string;
  country: string;
};

/** What the account service knows of a member but never sends with the account. */
export type AccountSecrets = {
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

export type AwardRecord = {
  id: string;
  type: { id: number };
  weightLossAward?: { weightLoss: number; unitOfMeasure: 0 | 1 };
  createdDateUTC: string;
};

export type WeighIn = {
  id: string;
  weight: number | null;
  weighingDateUTC: string;
  weekNumber: number | null;
  emotion: number | null;
  commitment: number | null;
  goals: { text: string; achieved: boolean }[];
  awards: AwardRecord[];
  weightLoss: number;
  bucket: string;
  skippingReason?: number;
};

export type Journey = {
  id: string;
  startWeight: number;
  targetWeight: number | null;
  currentWeight: number;
  startDateUTC: string;
  startDetailsConfirmed: boolean;
};

export type Profile = {
  id: string;
  userName: string;
  biography: string;
  coverPhotoId: string | null;
  currentJourney?: Journey;
  /** Newest first. */
  weighIns: WeighIn[];
  commitments: { weight: number }[];
  userEvents: { userEventType: number }[];
  awards: AwardRecord[];
  diet: number;
  medical: number;
  height: number;
  currentWeight: number;
  dateOfBirth: string;
  isPregnant: boolean;
  isBreastfeeding: boolean;
  createdDateUTC: string;
};

export type PrivacySetting = { privacySetting: number; accessLevel: 0 | 1 };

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

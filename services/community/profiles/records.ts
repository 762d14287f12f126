/*
 * Defines the stored profile and the two starting values that go with it. `emptyProfile` is the
 * base that registration and seeding spread their own data over, so a new required field needs its
 * default there.
 */
import type { MemberProfile, PrivacySetting as PrivacyChoice } from '@/auth/profile/records';
import { clubTimeZone, wallClock } from '../../time';
import type { Whole } from '../../whole';
import type { AwardRecord } from '../awards/records';
import type { Journey } from '../journeys/records';
import type { WeighIn } from '../weighIns/records';

export type Profile = Pick<Whole<MemberProfile>, 'biography' | 'userEvents'> & {
  id: string;
  /** Absent until one is chosen. */
  coverPhotoId?: string;
  /**
   * Absent until a start weight is known; answers to the app turn that into null.
   */
  currentJourney?: Journey;
  /** Newest first. */
  weighIns: WeighIn[];
  commitments: { weight: number }[];
  awards: AwardRecord[];
  /**
   * One bit for each answer given, 0 for none; the same holds for `medical`.
   */
  diet: number;
  medical: number;
  height: number;
  currentWeight: number;
  dateOfBirth: string;
  isPregnant: boolean;
  isBreastfeeding: boolean;
  onExternalScheme: boolean;
  /** 0 is Sunday. */
  weighInDay: number;
  /** The account's; weeks begin by its clocks. */
  timeZoneId: string;
  createdDateUTC: string;
};

export type PrivacySetting = PrivacyChoice & { accessLevel: 0 | 1 };

/** Total loss, weigh-ins, awards and follows, as the app numbers them. */
export const privacySettings = (keptPrivate: number[] = []): PrivacySetting[] =>
  [0, 1, 2, 3].map((privacySetting) => ({
    privacySetting,
    accessLevel: keptPrivate.includes(privacySetting) ? 1 : 0,
  }));

/**
 * Zeros and empty strings mean 'not told yet'. The weigh-in day starts as the weekday of joining
 * by the club's clocks, which can differ from the UTC weekday around midnight.
 */
export const emptyProfile = (id: string, createdDateUTC: string): Profile => ({
  id,
  biography: '',
  weighIns: [],
  commitments: [],
  userEvents: [],
  awards: [],
  diet: 0,
  medical: 0,
  height: 0,
  currentWeight: 0,
  dateOfBirth: '',
  isPregnant: false,
  isBreastfeeding: false,
  onExternalScheme: false,
  weighInDay: wallClock(new Date(createdDateUTC), clubTimeZone).getUTCDay(),
  timeZoneId: clubTimeZone,
  createdDateUTC,
});

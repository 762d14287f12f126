// Weights are kilograms and heights centimetres throughout; only what shows them converts and rounds.
import { UnitSystem } from '@/config/unitSystem';
import * as s from '@/gateway/schema';

/** In the unit that it was earned in, whatever the member has chosen since. */
const weightLossAward = s.record(
  {},
  { weightLoss: s.number, unitOfMeasure: s.oneOf(UnitSystem.IMPERIAL, UnitSystem.METRIC) },
);

export const awardSchema = s.record(
  { id: s.id, type: s.record({ id: s.number }, { weightLossAward }) },
  { weightLossAward, createdDateUTC: s.text },
);
export type AwardRecord = s.Infer<typeof awardSchema>;

export const journeySchema = s.record(
  {
    id: s.id,
    startDateUTC: s.text,
    /** Absent, null or 0: no target. */
    targetWeight: s.vital(s.nullish(s.number)),
  },
  {
    startWeight: s.vital(s.number),
    currentWeight: s.vital(s.number),
    startDetailsConfirmed: s.flag,
  },
);
export type Journey = s.Infer<typeof journeySchema>;

const weighInGoalSchema = s.record({ text: s.text }, { id: s.id, achieved: s.flag });
export type WeighInGoal = s.Infer<typeof weighInGoalSchema>;

export const weighInSchema = s.record(
  {
    id: s.id,
    weight: s.vital(s.orNull(s.number)),
    weekNumber: s.nullish(s.number),
    /** 0 to 4; negative or null means none. */
    emotion: s.nullish(s.number),
    /** 0 means none, too. */
    commitment: s.nullish(s.number),
  },
  {
    weighingDateUTC: s.text,
    goals: s.feed(weighInGoalSchema),
    awards: s.feed(awardSchema),
    /** Since the weigh-in before. */
    weightLoss: s.number,
    /** Chooses the texts of the personal feedback. */
    bucket: s.text,
    /** There on a week that the member skipped. */
    skippingReason: s.textOrNumber,
  },
);
export type WeighInRecord = s.Infer<typeof weighInSchema>;

/** One week of the journey, with or without a weigh-in. */
export const weighInHistoryRowSchema = s.record({
  id: s.id,
  /** Null outside the numbered weeks. */
  weekNumber: s.nullish(s.number),
  weight: s.vital(s.orNull(s.number)),
  weighingDateUTC: s.orNull(s.text),
  startOfUserWeekUtc: s.text,
  endOfUserWeekUtc: s.text,
});
export type WeighInHistoryRow = s.Infer<typeof weighInHistoryRowSchema>;

const weighInSituationSchema = s.record(
  {
    /** Null: no weight is saved for this week yet. False: it is, but the weigh-in isn't finished. */
    isCurrentWeighInFinished: s.vital(s.orNull(s.flag)),
  },
  {
    isWeighInAllowed: s.vital(s.flag),
    nextPossibleWeighInDate: s.text,
    dateOfNextWeighInDay: s.text,
    currentWeightLoss: s.number,
    percentageWeightLoss: s.number,
    nextPossibleAward: s.record({}, { awardTypeCategory: s.textOrNumber, weightLossAward }),
  },
);
export type WeighInSituation = s.Infer<typeof weighInSituationSchema>;

/** What the member means to lose by the next weigh-in. */
export type WeeklyCommitment = number;

const userEventSchema = s.record({}, { userEventType: s.number });

/** Nothing is certain: others see a part of a profile, and a change may be stored before the rest has come. */
export const profileSchema = s.record(
  {},
  {
    id: s.id,
    userName: s.text,
    avatar: s.text,
    currentJourney: s.vital(journeySchema),
    /** Newest first. */
    weighIns: s.list(weighInSchema),
    weighInWeek: s.number,
    /** 0 is Sunday. */
    weighInDay: s.number,
    weighInSituation: s.vital(weighInSituationSchema),
    /** The current one first. */
    commitments: s.list(s.record({}, { weight: s.vital(s.number) })),
    awards: s.feed(awardSchema),
    userEvents: s.feed(userEventSchema),
    featureAccess: s.record({}, { zetsAllowance: s.number }),
    /** Bits, or names with commas between them. */
    diet: s.vital(s.textOrNumber),
    medical: s.vital(s.textOrNumber),
    isPregnant: s.vital(s.flag),
    isBreastfeeding: s.vital(s.flag),
    height: s.vital(s.number),
    /** As given when the profile was built; the journey has the latest. */
    currentWeight: s.number,
    dateOfBirth: s.text,
    createdDateUTC: s.text,
    coverPhotoId: s.id,
    biography: s.text,
    /** By the signed-in member. */
    isFollowing: s.flag,
    /** One of the two has blocked the other. */
    isBlocked: s.vital(s.flag),
    onExternalScheme: s.flag,
    suggestedUsernames: s.feed(s.text),
    isReportedByCurrentUser: s.flag,
  },
);
export type MemberProfile = s.Infer<typeof profileSchema>;

export const privacySettingSchema = s.record({ privacySetting: s.number, accessLevel: s.number });
export type PrivacySetting = s.Infer<typeof privacySettingSchema>;
/** Access level by setting. */
export type PrivacySettings = Record<number, number>;

declare module '@/store/entities/entityTypes' {
  interface Entities {
    profile: MemberProfile;
    journey: Journey;
    weighIn: WeighInRecord;
    userWeighInHistory: WeighInHistoryRow;
    privacySettings: PrivacySettings;
  }
}

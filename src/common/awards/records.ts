import type { AwardRecord } from '@/auth/profile/records';
import * as s from '@/gateway/schema';
import { dynamicAwardType } from './awardCatalogue';

export const learningAwardSchema = s.record(
  { _type: s.oneOf(dynamicAwardType.LearningContentAward), svg: s.record({ src: s.text }) },
  { id: s.id, name: s.text },
);
export type LearningAward = s.Infer<typeof learningAwardSchema>;

/** An award that a member holds. */
export type HeldAward = AwardRecord | LearningAward;

/** Those for learning come by a request of their own, and don't show that the member's list has come. */
export const isLearningAward = (award: HeldAward): award is LearningAward =>
  '_type' in award && award._type === dynamicAwardType.LearningContentAward;

export type WeightLossPart = Partial<NonNullable<AwardRecord['weightLossAward']>>;

export const learningModuleProgressSchema = s.record({
  moduleId: s.id,
  chapters: s.orElse(s.list(s.record({ chapterId: s.number, isComplete: s.flag })), []),
  isComplete: s.vital(s.orElse(s.flag, false)),
});
export type LearningModuleProgress = s.Infer<typeof learningModuleProgressSchema>;

declare module '@/store/entities/entityTypes' {
  interface Entities {
    award: AwardRecord;
  }
}

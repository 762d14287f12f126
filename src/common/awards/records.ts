import type { AwardRecord } from '@/auth/profile/records';
import * as s from '@/gateway/schema';
import { dynamicAwardType } from './awardCatalogue';

export const learningAwardSchema = s.record(
  { _type: s.oneOf(dynamicAwardType.LearningContentAward), name: s.text, svg: s.record({ src: s.text }) },
  { id: s.id },
);
export type LearningAward = s.Infer<typeof learningAwardSchema>;

/** An award that a member holds. */
export type HeldAward = AwardRecord | LearningAward;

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

/*
 * Gives the learning state at its start: one member has finished the module with all four
 * chapters, and new members are made to complete it.
 */
import type { LearningModuleProgress } from '@/common/awards/records';
import { idOf } from '../club/members';

export const vittaraModuleId = 12;

const finished = (): LearningModuleProgress => ({
  moduleId: vittaraModuleId,
  chapters: [1, 2, 3, 4].map((chapterId) => ({ chapterId, isComplete: true })),
  isComplete: true,
});

export const seedLearning = () => ({
  progress: { [idOf('GraceWalksOn')]: [finished()] } as Record<string, LearningModuleProgress[]>,
  isVittaraModuleForced: true,
});

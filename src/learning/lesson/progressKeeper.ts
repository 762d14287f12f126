import { userIdSelector } from '@/auth/account/accountSelectors';
import type { LearningModuleProgress } from '@/common/awards/records';
import type { AppThunk } from '@/store/types';
import type { LearningModule } from './records';
import {
  getProgressForModule,
  getStepsToSuccessPages,
  updateStepsToSuccessProgress,
} from './stepsToSuccessActions';

/** None of its functions rejects. */
export type ProgressKeeper = {
  /** Saves the chapter, after any that are still unsaved. Resolves with nothing when one of them stays so. */
  save: (chapterId: number) => Promise<LearningModuleProgress | undefined>;
  /** Tries the unsaved chapters again, if there are any. */
  catchUp: () => void;
};

export type Lesson = { module: LearningModule; progress?: LearningModuleProgress; keeper: ProgressKeeper };

/** Lets a chapter be sent again: only an answer to a save can say that the module is complete. */
const reopened = (progress: LearningModuleProgress, chapterId: number): LearningModuleProgress => ({
  ...progress,
  chapters: progress.chapters.map((entry) =>
    entry.chapterId === chapterId ? { chapterId, isComplete: false } : entry,
  ),
});

/** A save replaces all that the service holds. So saves go one after another, and never before a good read. */
const keepProgress =
  (slug: string, module: LearningModule, read?: LearningModuleProgress): AppThunk<ProgressKeeper> =>
  (dispatch, getState) => {
    const memberId = userIdSelector(getState());
    let held = read;
    let queue: Promise<unknown> = Promise.resolve();
    const unsaved = new Set<number>();

    const send = async () => {
      for (const chapterId of unsaved) {
        // A save that waited its turn mustn't go to whoever has signed in since.
        if (userIdSelector(getState()) !== memberId) return undefined;
        held ??= await dispatch(getProgressForModule(module.id));
        if (!held) return undefined;
        const mustAsk = chapterId === module.chapters.at(-1)?.id && !held.isComplete;
        const saved = await dispatch(
          updateStepsToSuccessProgress(slug, chapterId, mustAsk ? reopened(held, chapterId) : held),
        );
        if (!saved) return undefined;
        held = saved;
        unsaved.delete(chapterId);
      }
      return held;
    };
    const sendInTurn = () => {
      const turn = queue.then(send);
      queue = turn;
      return turn;
    };

    return {
      save: (chapterId) => {
        unsaved.add(chapterId);
        return sendInTurn();
      },
      catchUp: () => void sendInTurn(),
    };
  };

/** Fails only for want of the module: without its progress, the lesson starts at the first page. */
export const openLesson =
  (slug: string): AppThunk<Promise<Lesson | false>> =>
  async (dispatch) => {
    const module = (await dispatch(getStepsToSuccessPages(slug)))?.entity;
    if (!module) return false;
    const progress = await dispatch(getProgressForModule(module.id));
    return { module, progress, keeper: dispatch(keepProgress(slug, module, progress)) };
  };

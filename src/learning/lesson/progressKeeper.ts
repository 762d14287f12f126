import { userIdSelector } from '@/auth/account/accountSelectors';
import type { LearningModuleProgress } from '@/common/awards/records';
import { doneOrOverdue } from '@/platform/patience';
import { createAction } from '@/store/actions';
import type { AppThunk, RootState } from '@/store/types';
import { withChapterComplete } from './pageList';
import { CHAPTER_FINISHED, CHAPTER_SAVED } from './pendingChapters';
import type { LearningModule } from './records';
import {
  getProgressForModule,
  getStepsToSuccessPages,
  updateStepsToSuccessProgress,
} from './stepsToSuccessActions';

/** None of its functions rejects. */
type ProgressKeeper = {
  /** Saves the chapter, after any that are still unsaved. Resolves with nothing when one of them stays so. */
  save: (chapterId: number) => Promise<LearningModuleProgress | undefined>;
  /** Tries the unsaved chapters again, if there are any. */
  catchUp: () => void;
};

export type Lesson = {
  module: LearningModule;
  /** What the service held at the opening, and what this phone still had to tell it. */
  progress?: LearningModuleProgress;
  /** The last press was made, and its save never got through. */
  isEndPending: boolean;
  keeper: ProgressKeeper;
};

const pendingChapterIds = (state: RootState, slug: string, { chapters }: LearningModule) => {
  const own = state.pendingChapters.filter(
    (each) => each.memberId === userIdSelector(state) && each.slug === slug,
  );
  return chapters.map(({ id }) => id).filter((id) => own.some(({ chapterId }) => chapterId === id));
};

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
    const memberId = userIdSelector(getState()) ?? '';
    // A save that waited its turn mustn't go to whoever has signed in since.
    const hasMemberGone = () => userIdSelector(getState()) !== memberId;
    const note = (type: typeof CHAPTER_FINISHED | typeof CHAPTER_SAVED, chapterId: number) => {
      if (!hasMemberGone()) dispatch(createAction(type, { memberId, slug, chapterId }));
    };
    let held = read;
    let queue: Promise<unknown> = Promise.resolve();
    let turnsBegun = 0;

    const send = async (): Promise<LearningModuleProgress | undefined> => {
      turnsBegun += 1;
      const turn = turnsBegun;
      for (const chapterId of pendingChapterIds(getState(), slug, module)) {
        if (hasMemberGone()) return undefined;
        const before = held ?? (await dispatch(getProgressForModule(module.id)));
        if (!before) return undefined;
        if (turn !== turnsBegun) return inTurn(send);
        const mustAsk = chapterId === module.chapters.at(-1)?.id && !before.isComplete;
        const saved = await dispatch(
          updateStepsToSuccessProgress(slug, chapterId, mustAsk ? reopened(before, chapterId) : before),
        );
        if (!saved) return undefined;
        if (turn !== turnsBegun) return inTurn(repair);
        held = saved;
        note(CHAPTER_SAVED, chapterId);
      }
      return held;
    };

    /** An overtaken save has got through after all, and its shorter list may have replaced a newer one. */
    const repair = () => {
      for (const { chapterId, isComplete } of held?.chapters ?? []) {
        if (isComplete) note(CHAPTER_FINISHED, chapterId);
      }
      held = undefined;
      return send();
    };

    const inTurn = (work: typeof send) => {
      const begun = queue.then(() => ({ outcome: work() }));
      queue = begun.then(({ outcome }) => doneOrOverdue(outcome));
      return begun.then(({ outcome }) => outcome);
    };

    return {
      save: (chapterId) => {
        note(CHAPTER_FINISHED, chapterId);
        return inTurn(send);
      },
      catchUp: () => void inTurn(send),
    };
  };

/** Fails only for want of the module: without its progress, the lesson starts at the first page. */
export const openLesson =
  (slug: string): AppThunk<Promise<Lesson | false>> =>
  async (dispatch, getState) => {
    const module = (await dispatch(getStepsToSuccessPages(slug)))?.entity;
    if (!module) return false;
    const read = await dispatch(getProgressForModule(module.id));
    const pending = pendingChapterIds(getState(), slug, module);
    return {
      module,
      progress: pending.reduce<Lesson['progress']>(
        (progress, chapterId) => withChapterComplete(progress, module, chapterId),
        read,
      ),
      isEndPending: pending.some((id) => id === module.chapters.at(-1)?.id),
      keeper: dispatch(keepProgress(slug, module, read)),
    };
  };

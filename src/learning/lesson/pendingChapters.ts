/*
 * Keeps a list of finished chapters whose save has yet to be confirmed. One action adds a chapter
 * and the other takes it out, both matching on member, slug and chapter id together, so members
 * who share a phone don't clear each other's entries.
 */
import * as v from 'valibot';
import { handleActionsAsync } from '@/store/handleActionsAsync';
import { savedAs } from '@/store/savedSlices';

export const CHAPTER_FINISHED = 'stepsToSuccess/CHAPTER_FINISHED';
export const CHAPTER_SAVED = 'stepsToSuccess/CHAPTER_SAVED';

const chapterShape = v.object({ memberId: v.string(), slug: v.string(), chapterId: v.number() });
type Chapter = v.InferOutput<typeof chapterShape>;

export const savedPendingChapters = savedAs(1, v.array(chapterShape));

declare module '@/store/actions' {
  interface Payloads {
    [CHAPTER_FINISHED]: Chapter;
    [CHAPTER_SAVED]: Chapter;
  }
}

declare module '@/store/rootState' {
  interface RootState {
    /** Finished on this phone, and not yet known to be with the club. */
    pendingChapters: Chapter[];
  }
}

const without = (chapters: Chapter[], { memberId, slug, chapterId }: Chapter) =>
  chapters.filter((each) => each.memberId !== memberId || each.slug !== slug || each.chapterId !== chapterId);

export const pendingChaptersReducer = handleActionsAsync<Chapter[]>(
  {
    // Removing before adding keeps one entry per chapter: finishing chapter 2 twice moves it to
    // the end of the list.
    [CHAPTER_FINISHED]: (state, { payload }) => [...without(state, payload), payload],
    [CHAPTER_SAVED]: (state, { payload }) => without(state, payload),
  },
  [],
);

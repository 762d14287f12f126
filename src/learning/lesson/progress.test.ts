import { club, openAppAs, settle } from '@tests/harness';
import * as v from 'valibot';
import { PATIENCE } from '@/platform/patience';
import { buildPageList, resumeIndex } from './pageList';
import { type Lesson, openLesson } from './progressKeeper';
import { learningModuleSchema, VITTARA_ESSENTIALS } from './records';

const pages = (count: number) => Array.from({ length: count }, () => ({}));
/**
 * Gives 4 + 5 + 6 = 15 chapter pages and two closing ones, 17 in all. The text id '2' is
 * deliberate: the schema must turn it into a number, since chapter ids are compared strictly.
 */
const module = v.parse(learningModuleSchema, {
  id: 7,
  chapters: [
    { id: 1, pages: pages(4) },
    { id: '2', pages: pages(5) },
    { id: 3, pages: pages(6) },
  ],
  moduleEndPage: {},
  furtherInformation: {},
});
/**
 * Ids follow position, so record([true, false]) has chapter 1 done and chapter 2 not. The inner
 * isComplete belongs to the chapter and hides the outer one, which flags the whole module.
 */
const record = (done: boolean[], isComplete = false) => ({
  moduleId: 12,
  chapters: done.map((isComplete, index) => ({ chapterId: index + 1, isComplete })),
  isComplete,
});

test('a chapter is saved on its last page, but the last one on the very last', () => {
  // Chapter 1 ends on page 4 and chapter 2 on 4 + 5 = 9. Chapter 3 ends on 15, but its save is
  // held back past the two closing pages, to 17.
  const saves = buildPageList(module).flatMap(({ savesChapter }, index) =>
    savesChapter ? [[index + 1, savesChapter]] : [],
  );
  expect(saves).toEqual([
    [4, 1],
    [9, 2],
    [17, 3],
  ]);
});

test.each([
  ['nothing read', undefined, 1],
  ['not begun', record([]), 1],
  ['one chapter done', record([true, false, false]), 5],
  ['two done', record([true, true, false]), 10],
  ['a chapter without an entry is not open', record([true]), 1],
  ['all done, but not flagged', record([true, true, true]), 1],
  ['finished', record([true, true, true], true), 1],
])('%s: the lesson resumes where it should', (_case, progress, page) => {
  expect(resumeIndex(progress, module) + 1).toBe(page);
});

describe('saving', () => {
  const READ = 'GET /progress/12';
  const SAVE = 'PUT /progress';

  // The held record has to be in place before openLesson runs, because the lesson reads its
  // progress on opening.
  async function open(held?: ReturnType<typeof record>) {
    const { store, memberId } = await openAppAs('online');
    if (held) club.state.learning.progress[memberId] = [held];
    const { keeper } = (await store.dispatch(openLesson(VITTARA_ESSENTIALS))) as Lesson;
    // Looks at what the service holds, not at the store, and gives undefined as long as nothing
    // has been saved.
    const done = () =>
      club.state.learning.progress[memberId]?.[0]?.chapters.map(({ isComplete }) => isComplete);
    return { store, keeper, done };
  }

  // Each row gives the record held at the opening, the chapter saved, the flags expected
  // afterwards and the number of requests sent.
  test.each([
    ['a first save lists every chapter', undefined, 2, [false, true, false, false], 1],
    ['a chapter without an entry is added', record([true, false]), 3, [true, false, true], 1],
    [
      'a finished chapter is not sent again',
      record([true, false, false, false]),
      1,
      [true, false, false, false],
      0,
    ],
    [
      'but the last is, until the module is complete',
      record([true, true, true, true]),
      4,
      [true, true, true, true],
      1,
    ],
  ])('%s', async (_case, held, chapterId, after, saves) => {
    const { keeper, done } = await open(held);
    await keeper.save(chapterId);
    expect([done(), club.requests(SAVE).length]).toEqual([after, saves]);
  });

  // The save stays pending because there is no record to build on. Once the read works, catchUp
  // adds chapter 1 to the held 2 and 3, which a blind save would have wiped out.
  test('nothing is saved over progress that could not be read', async () => {
    club.answer(READ, { status: 500 });
    const { keeper, done } = await open(record([false, true, true, false]));
    expect(await keeper.save(1)).toBeUndefined();
    expect(club.requests(SAVE)).toEqual([]);

    club.heal();
    keeper.catchUp();
    await settle();
    expect(done()).toEqual([true, true, true, false]);
  });

  test('a save waits for the one before it, and makes up for one that failed', async () => {
    const { keeper, done } = await open();
    club.answerOnce(SAVE, 'offline');
    await keeper.save(1);

    const arrive = club.delayOnce(SAVE);
    const saves = [keeper.save(2), keeper.save(3)];
    await settle();
    // One request is the save that failed and the other is its retry, still held up. Chapters 2
    // and 3 have sent nothing yet.
    expect(club.requests(SAVE)).toHaveLength(2);
    arrive();
    await Promise.all(saves);
    expect(done()).toEqual([true, true, true, false]);
  });

  test('a save that hangs is overtaken, and undoes nothing when it gets through after all', async () => {
    const { store, keeper, done } = await open();
    // Spying on setTimeout lets the test find the timer set for PATIENCE and fire it by hand, so
    // the second save overtakes the first without a real wait.
    const timers = jest.spyOn(globalThis, 'setTimeout');
    let letThrough = () => {};
    club.answerOnce(SAVE, () => new Promise((resolve) => (letThrough = () => resolve(undefined))));
    const [first, second] = [keeper.save(1), keeper.save(2)];
    await settle();
    timers.mock.calls.find(([, delay]) => delay === PATIENCE)?.[0]();
    await second;
    expect(done()).toEqual([true, true, false, false]);

    // The late save carries only chapter 1 and so replaces the newer list. The keeper then has to
    // mark 1 and 2 as finished again and resend them, leaving nothing pending.
    letThrough();
    await first;
    expect([done(), store.getState().pendingChapters]).toEqual([[true, true, false, false], []]);
  });

  // The first row resumes on page 9 because the unsaved chapter 1 already counts as done. The
  // second has its last chapter waiting, which isEndPending reports.
  test.each([
    ['a chapter', undefined, 1, { page: 9, isEndPending: false }, [true, false, false, false]],
    ['the end', record([true, true, true, false]), 4, { isEndPending: true }, [true, true, true, true]],
  ])(
    '%s that could not be saved counts at the next opening',
    async (_case, held, chapterId, opens, after) => {
      const { store, keeper, done } = await open(held);
      club.answerOnce(SAVE, 'offline');
      await keeper.save(chapterId);

      const next = (await store.dispatch(openLesson(VITTARA_ESSENTIALS))) as Lesson;
      expect({ ...next, page: resumeIndex(next.progress, next.module) + 1 }).toMatchObject(opens);
      next.keeper.catchUp();
      await settle();
      expect([done(), store.getState().pendingChapters]).toEqual([after, []]);
    },
  );
});

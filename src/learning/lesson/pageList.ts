import type { LearningModuleProgress } from '@/common/awards/records';
import type { LearningModule, LearningPage } from './records';

export type PageEntry = {
  data?: LearningPage;
  /** The chapter that is saved when the member leaves this page forwards. */
  savesChapter?: number;
};

/** The module's end and the further information, which follow the chapters. */
export const CLOSING_PAGES = 2;

/** The last chapter is saved on the very last page, as that save completes the module. */
export const buildPageList = ({
  chapters,
  moduleEndPage,
  furtherInformation,
  award,
}: LearningModule): PageEntry[] => [
  ...chapters.flatMap(({ id, pages }, chapterIndex) =>
    pages.map((data, index) => ({
      data,
      savesChapter: index === pages.length - 1 && chapterIndex < chapters.length - 1 ? id : undefined,
    })),
  ),
  { data: moduleEndPage && { ...moduleEndPage, award } },
  { data: furtherInformation, savesChapter: chapters.at(-1)?.id },
];

/** A first record lists every chapter. Whether the module is complete stays the service's to say. */
export const withChapterComplete = (
  progress: LearningModuleProgress | undefined,
  module: LearningModule,
  chapterId: number,
): LearningModuleProgress => {
  const before = progress?.chapters.length
    ? progress.chapters
    : module.chapters.map(({ id }) => ({ chapterId: id, isComplete: false }));
  const completed = { chapterId, isComplete: true };
  const chapters = before.some((entry) => entry.chapterId === chapterId)
    ? before.map((entry) => (entry.chapterId === chapterId ? completed : entry))
    : [...before, completed];
  return { moduleId: module.id, chapters, isComplete: progress?.isComplete ?? false };
};

export const getNextIncompleteChapterId = (
  progress: LearningModuleProgress | undefined,
  module: LearningModule,
): number | undefined => {
  if (!progress?.chapters.length) return undefined;
  if (progress.isComplete) return progress.chapters[0]?.chapterId;
  const isOpen = ({ id }: { id: number }) =>
    progress.chapters.some(({ chapterId, isComplete }) => chapterId === id && !isComplete);
  return (module.chapters.find(isOpen) ?? module.chapters[0])?.id;
};

export const resumeIndex = (progress: LearningModuleProgress | undefined, module: LearningModule): number => {
  const chapterId = getNextIncompleteChapterId(progress, module);
  const chaptersBefore = Math.max(
    0,
    module.chapters.findIndex(({ id }) => id === chapterId),
  );
  return module.chapters.slice(0, chaptersBefore).flatMap(({ pages }) => pages).length;
};

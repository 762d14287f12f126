export const seedInteractions = () => ({
  /** By member, newest first. */
  bookmarks: {} as Record<string, { subjectId: string; subjectKind: number }[]>,
});

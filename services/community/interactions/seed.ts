/** By member, newest first. */
type Marks = Record<string, { subjectId: string; subjectKind: number }[]>;

export const seedInteractions = () => ({
  bookmarks: {} as Marks,
  favourites: {} as Marks,
  reads: {} as Marks,
  /** Who likes each article. Posts and comments keep their own `likedBy`. */
  articleLikes: {} as Record<string, string[]>,
});

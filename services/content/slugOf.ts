/**
 * Joins the runs of plain letters and digits with hyphens, so 'Breakfast, sorted' gives
 * breakfast-sorted. An apostrophe or accented letter splits a word, and a title without plain
 * letters or digits gives an empty slug.
 */
export const slugOf = (title: string) => (title.toLowerCase().match(/[a-z0-9]+/g) ?? []).join('-');

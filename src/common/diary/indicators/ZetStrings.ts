/** `zetString` of a food without Zets. */
export const ZetStrings = { FREE: 'FREE' } as const;

/** Costs nothing, so that its amount doesn't matter. */
export const isFree = ({ zetString, zets }: { zetString?: string; zets?: number }): boolean =>
  zetString === ZetStrings.FREE || zets === 0;

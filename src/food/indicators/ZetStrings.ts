/** `zetString` of a food without Zets. */
export const ZetStrings = { FREE: 'FREE' } as const;

const WIDEST_COLUMN = 560;

/** Forms and questions fill a phone, but not a tablet, across which they would be hard to read. */
export const column = { width: '100%', maxWidth: WIDEST_COLUMN, alignSelf: 'center' } as const;

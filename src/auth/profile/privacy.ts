import type { PrivacySettings } from './records';

export const PrivacyType = { TOTAL_WEIGHT_LOSS: 0, WEIGH_INS: 1, AWARDS: 2, FOLLOWS: 3 } as const;
export type PrivacyType = (typeof PrivacyType)[keyof typeof PrivacyType];

export const AccessLevel = { PUBLIC: 0, PRIVATE: 1 } as const;
export type AccessLevel = (typeof AccessLevel)[keyof typeof AccessLevel];

/** What hasn't been loaded counts as private. */
export const isPublic = (settings: PrivacySettings | null | undefined, type: PrivacyType): boolean =>
  settings?.[type] === AccessLevel.PUBLIC;

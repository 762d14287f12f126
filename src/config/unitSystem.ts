/** How a member's weights and heights are shown; imperial where the account doesn't say. */
export const UnitSystem = { IMPERIAL: 0, METRIC: 1 } as const;
export type UnitSystem = (typeof UnitSystem)[keyof typeof UnitSystem];

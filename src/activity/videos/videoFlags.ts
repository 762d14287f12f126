// Bit values: a video may be of several kinds, levels and lengths.

export const ActivityTypes = {
  None: 0,
  Cardio: 1,
  BuildingStrength: 2,
  BalanceFlexibility: 4,
  Dance: 8,
} as const;

export const CoolDownType = 16;

/** Of that kind and no other. */
export const isCoolDown = ({ activityType }: { activityType?: number }) => activityType === CoolDownType;

export const MovessaLevels = { None: 0, GettingStarted: 1, Bronze: 2, Silver: 4, Gold: 8 } as const;

export const VideoDuration = {
  None: 0,
  Duration_5Minutes: 1,
  Duration_10Minutes: 2,
  Duration_15Minutes: 4,
  Duration_30Minutes: 8,
} as const;

export const ActivityTypeLocale = {
  [ActivityTypes.Cardio]: 'movessaVideoFilters.filters.activityType.cardio',
  [ActivityTypes.BuildingStrength]: 'movessaVideoFilters.filters.activityType.buildingStrength',
  [ActivityTypes.BalanceFlexibility]: 'movessaVideoFilters.filters.activityType.balanceAndFlexibility',
  [ActivityTypes.Dance]: 'movessaVideoFilters.filters.activityType.dance',
  [CoolDownType]: 'movessaVideoFilters.filters.activityType.cooldown',
} as const;

export const MovessaIcons = {
  [MovessaLevels.GettingStarted]: { imageName: 'gettingStartedAward', name: 'Getting started' },
  [MovessaLevels.Bronze]: { imageName: 'bronzeAward', name: 'Bronze' },
  [MovessaLevels.Silver]: { imageName: 'silverAward', name: 'Silver' },
  [MovessaLevels.Gold]: { imageName: 'goldAward', name: 'Gold' },
} as const;
export type Level = (typeof MovessaIcons)[keyof typeof MovessaIcons];

export const VideoDurationStrings = {
  [VideoDuration.Duration_5Minutes]: '5',
  [VideoDuration.Duration_10Minutes]: '10',
  [VideoDuration.Duration_15Minutes]: '15',
  [VideoDuration.Duration_30Minutes]: '30',
} as const;

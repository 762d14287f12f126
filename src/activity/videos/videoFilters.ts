import type { MessageKey, PlainMessageKey } from '@/messages/catalogue';
import { countBits } from '@/ui/numbers/bitwiseFilterHelpers';
import { ActivityTypeLocale, ActivityTypes, MovessaLevels, VideoDuration } from './videoFlags';

/** Also the name of the request's field that carries the group's mask. */
export type FilterGroupKey = 'segmentDuration' | 'movessaLevel' | 'activityType';
export type VideoMasks = Record<FilterGroupKey, number>;
export type CheckedFilters = Record<FilterGroupKey, number[]>;

export type FilterGroup = {
  /** Both take COUNT. */
  title: MessageKey;
  titleAccessibility: MessageKey;
  filters: { displayName: PlainMessageKey; value: number }[];
};
export type FilterGroups = Partial<Record<FilterGroupKey, FilterGroup>>;

const TEXTS = 'movessaVideoFilters.filters';
const { Cardio, BuildingStrength, BalanceFlexibility, Dance } = ActivityTypes;

export const MovessaVideos: Record<FilterGroupKey, FilterGroup> = {
  segmentDuration: {
    title: `${TEXTS}.segmentDuration.title`,
    titleAccessibility: `${TEXTS}.segmentDuration.titleAccessibility`,
    filters: [
      { displayName: `${TEXTS}.segmentDuration.5mins`, value: VideoDuration.Duration_5Minutes },
      { displayName: `${TEXTS}.segmentDuration.10mins`, value: VideoDuration.Duration_10Minutes },
      { displayName: `${TEXTS}.segmentDuration.15mins`, value: VideoDuration.Duration_15Minutes },
      { displayName: `${TEXTS}.segmentDuration.30mins`, value: VideoDuration.Duration_30Minutes },
    ],
  },
  movessaLevel: {
    title: `${TEXTS}.movessaLevel.title`,
    titleAccessibility: `${TEXTS}.movessaLevel.titleAccessibility`,
    filters: [
      { displayName: `${TEXTS}.movessaLevel.gettingStarted`, value: MovessaLevels.GettingStarted },
      { displayName: `${TEXTS}.movessaLevel.bronze`, value: MovessaLevels.Bronze },
      { displayName: `${TEXTS}.movessaLevel.silver`, value: MovessaLevels.Silver },
      { displayName: `${TEXTS}.movessaLevel.gold`, value: MovessaLevels.Gold },
    ],
  },
  activityType: {
    title: `${TEXTS}.activityType.title`,
    titleAccessibility: `${TEXTS}.activityType.titleAccessibility`,
    filters: [Cardio, BuildingStrength, BalanceFlexibility, Dance].map((value) => ({
      displayName: ActivityTypeLocale[value],
      value,
    })),
  },
};

export const groupsOf = (groups: FilterGroups) => Object.entries(groups) as [FilterGroupKey, FilterGroup][];

export const NO_FILTERS: VideoMasks = { activityType: 0, movessaLevel: 0, segmentDuration: 0 };

export const toggleFilter = (
  checked: CheckedFilters,
  group: FilterGroupKey,
  value: number,
): CheckedFilters => ({
  ...checked,
  [group]: checked[group].includes(value)
    ? checked[group].filter((other) => other !== value)
    : [...checked[group], value],
});

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

export const masksOf = (checked: CheckedFilters): VideoMasks => ({
  activityType: sum(checked.activityType),
  movessaLevel: sum(checked.movessaLevel),
  segmentDuration: sum(checked.segmentDuration),
});

export const computeInitialFilterCount = (masks: VideoMasks): number =>
  sum(Object.values(masks).map(countBits));

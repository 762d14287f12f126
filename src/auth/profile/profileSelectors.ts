import { createSelector } from 'reselect';
import { userWeighInsCollectionId } from '@/store/collections/collectionIds';
import { makeCollectionSelector } from '@/store/collections/collectionSelector';
import { getEntity } from '@/store/entities/entitiesReducer';
import type { EntityId } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { RootState } from '@/store/types';
import { userIdSelector } from '../account/accountSelectors';
import { hasFlag } from '../account/accountState';
import { dietaryPreferenceFlags, VITTARA_AWARD } from '../account/memberTables';
import type { MemberProfile, PrivacySettings, WeighInRecord } from './records';

/** Whose profile; without an id, the signed-in member's. */
export type Whose = { id?: EntityId };

export const userProfileSelector = (state: RootState, whose?: Whose): MemberProfile | null => {
  const id = userIdSelector(state, whose);
  return (id && getEntity(state.entities, entityTypes.PROFILE, id)) || null;
};

export const getPrivacySelector = (state: RootState, whose?: Whose): PrivacySettings | null => {
  const id = userIdSelector(state, whose);
  return (id && getEntity(state.entities, entityTypes.PRIVACY_SETTINGS, id)) || null;
};

/** Only for plain or stored values, which need no memory to stay the same. */
const fromProfile =
  <T>(read: (profile: MemberProfile) => T) =>
  (state: RootState, whose?: Whose): T =>
    read(userProfileSelector(state, whose) ?? {});

export const getCurrentJourneySelector = fromProfile(({ currentJourney }) => currentJourney);
export const getJourneyIdSelector = fromProfile(({ currentJourney }) => currentJourney?.id);
export const getJourneyStartWeightSelector = fromProfile(({ currentJourney }) => currentJourney?.startWeight);
/** A start weight that isn't told doesn't undo the weeks that were weighed since. */
export const hasJourneyBegun = ({ currentJourney, weighIns = [] }: MemberProfile): boolean =>
  !!currentJourney && (currentJourney.startWeight ?? weighIns.length) > 0;
export const getJourneyTargetWeightSelector = fromProfile(
  ({ currentJourney }) => currentJourney?.targetWeight,
);
export const currentWeightSelector = fromProfile(({ currentJourney }) => currentJourney?.currentWeight);
export const weighInCommitmentSelector = fromProfile(({ commitments }) => commitments?.[0]?.weight);

export const isAtTargetSelector = fromProfile(({ currentJourney: journey }) =>
  journey?.targetWeight && journey.currentWeight ? journey.currentWeight <= journey.targetWeight : false,
);

export const hasVittaraAwardSelector = fromProfile(({ awards = [] }) =>
  awards.some(({ type }) => type.id === VITTARA_AWARD),
);

type Diet = keyof typeof dietaryPreferenceFlags;

const hasDiet = (...wanted: Diet[]) =>
  fromProfile(({ diet = 0 }) => {
    const bits = Number(diet);
    const names = String(diet)
      .toLowerCase()
      .split(/\s*,\s*/);
    return wanted.some((name) =>
      Number.isNaN(bits) ? names.includes(name) : hasFlag(bits, dietaryPreferenceFlags[name]),
    );
  });

export const isVegetarian = hasDiet('vegetarian', 'vegan');
export const isVegan = hasDiet('vegan');
export const isExcludingRedMeat = hasDiet('excluderedmeat');

const selectWeighIns = makeCollectionSelector(entityTypes.WEIGH_IN);
const ownWeighIns = (state: RootState) =>
  selectWeighIns(state, { collectionId: userWeighInsCollectionId({ userId: userIdSelector(state) }) })
    .entities;

/** Always the signed-in member's, newest first; empty until their list has been fetched. */
export const userWeighInsSelector = createSelector([ownWeighIns], (weighIns): WeighInRecord[] =>
  weighIns.filter((weighIn) => weighIn !== null),
);

/** The weight that a weigh-in under way is compared with. */
export const previousWeightSelector = (state: RootState, whose?: Whose): number | null | undefined => {
  const weighed = userWeighInsSelector(state).filter(({ skippingReason }) => skippingReason === undefined);
  return weighed.length > 1 ? weighed[0]?.weight : getJourneyStartWeightSelector(state, whose);
};

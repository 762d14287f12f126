import { getEntity } from '@/store/entities/entitiesReducer';
import type { Entity } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { RootState } from '@/store/types';
import { userIdSelector } from '../account/accountSelectors';

export type MemberProfile = Entity & {
  /** Sent with recipe searches that follow the member's food preferences. */
  diet?: string | number | null;
  /** The plan-day type can't be switched then. */
  isBreastfeeding?: boolean;
};

/** The signed-in member's profile; nothing before it has been loaded. */
export const userProfileSelector = (state: RootState): MemberProfile | undefined => {
  const id = userIdSelector(state);
  return id ? getEntity<MemberProfile>(state.entities, entityTypes.PROFILE, id) : undefined;
};

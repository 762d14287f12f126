import { GET_MEMBER_PASSWORD_VALIDATION_CONFIG } from '@/auth/account/passwordRules';
// Never run: the compiler fails as soon as one of these mistakes compiles.
import { accountSchema } from '@/auth/account/records';
import { type Journey, type MemberProfile, profileSchema } from '@/auth/profile/records';
import { apiGetCollection } from '@/gateway/apiGetCollection';
import { apiGetEntity } from '@/gateway/apiGetEntity';
import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiGet, apiPost } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { makeCollectionSelector } from '@/store/collections/collectionSelector';
import { getEntity } from '@/store/entities/entitiesReducer';
import { setEntity, updateEntities } from '@/store/entities/entityActions';
import type { AppDispatch, RootState } from '@/store/types';

const gateway = gatewayIds.GATEWAY_COMMUNITY_AUTH;
const accounts = s.page(s.feed(accountSchema));

export const mistakes = async (state: RootState, dispatch: AppDispatch, profile: MemberProfile) => [
  // @ts-expect-error a misspelt field
  getEntity(state.entities, 'profile', 1)?.heigth,
  // @ts-expect-error read as another kind's record
  getEntity(state.entities, 'weighIn', 1) satisfies Journey | undefined,
  // @ts-expect-error a list's rows read as another kind's
  makeCollectionSelector('weighIn')(state, { collectionId: '' }).entities[0]?.startWeight,
  // @ts-expect-error written with another kind's record
  setEntity('account', 1, profile),
  // @ts-expect-error a part in place of the whole record
  setEntity('journey', 1, { startWeight: 80 }),
  // @ts-expect-error a misspelt field of a change
  updateEntities('profile', { heigth: 170 }),
  // @ts-expect-error fetched as one kind, stored as another
  apiGetEntity('GET', gateway, '/', 'account', 1, { answer: s.wrapped(profileSchema) }),
  // @ts-expect-error the same for a list
  apiGetCollection('GET', gateway, '/', '', {}, { answer: accounts, entityType: 'profile' }),
  // @ts-expect-error an answer read without a schema
  (await dispatch(apiPost('POST', gateway, '/', null, accepting(201)))).id,
  // @ts-expect-error a reducer reads the answer, which has no schema
  apiGet(GET_MEMBER_PASSWORD_VALIDATION_CONFIG, gateway, '/'),
  // @ts-expect-error an answer's type merely claimed
  apiGet<'GET', { data: Journey }>('GET', gateway, '/'),
];

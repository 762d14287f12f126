import { fieldHandlers, handleActionsAsync } from '@/store/handleActionsAsync';
import {
  type Fields,
  type Migration,
  type MigrationResource,
  type ResourceType,
  ResourceTypeString,
} from './records';

export const GET_MIGRATIONS = 'migrationActions/GET_MIGRATIONS';
export const GET_MIGRATIONS_STATE = 'migrationActions/GET_MIGRATIONS_STATE';
export const GET_VERIFIABLE_RESOURCE = 'migrationActions/GET_VERIFIABLE_RESOURCE';
export const SET_VERIFIABLE_RESOURCE = 'migrationActions/SET_VERIFIABLE_RESOURCE';
export const GET_MIGRATIONS_SUMMARY = 'migrationActions/GET_MIGRATIONS_SUMMARY';

type MigrationSlice = {
  id: Migration['id'] | null;
  userId: Migration['userId'] | null;
  migrationState: number | null;
  summary: Fields | null;
} & Partial<Record<(typeof ResourceTypeString)[ResourceType], MigrationResource | null>>;

declare module '@/store/rootState' {
  interface RootState {
    migration: MigrationSlice;
  }
}

export type Change = { type: ResourceType; data: Fields; updateAtIndex?: string | number; isArray?: boolean };

declare module '@/store/actions' {
  interface Payloads {
    [GET_MIGRATIONS]: Promise<{ data: Migration[] }>;
    [GET_MIGRATIONS_STATE]: Promise<{ data: number }>;
    [GET_VERIFIABLE_RESOURCE]: Promise<MigrationResource>;
    [SET_VERIFIABLE_RESOURCE]: Change;
    [GET_MIGRATIONS_SUMMARY]: Promise<{ data: Fields }>;
  }
}

const changeData = (held: MigrationResource['data'] | undefined, change: Change) => {
  const { data, updateAtIndex, isArray } = change;
  if (updateAtIndex === undefined) return { ...held, ...data };
  if (isArray && Array.isArray(held)) {
    return held.map((item, index) => (index === Number(updateAtIndex) ? { ...item, ...data } : item));
  }
  const previous = (held as Fields | undefined)?.[updateAtIndex];
  return { ...held, [updateAtIndex]: { ...(previous as Fields | undefined), ...data } };
};

const { setData } = fieldHandlers<MigrationSlice>();

export const migrationReducer = handleActionsAsync<MigrationSlice>(
  {
    [GET_MIGRATIONS]: {
      resolved: (state, { payload }) => {
        const [first] = payload.data;
        return first ? { ...state, id: first.id, userId: first.userId, migrationState: first.state } : state;
      },
    },
    [GET_MIGRATIONS_STATE]: setData('migrationState'),
    [GET_VERIFIABLE_RESOURCE]: {
      resolved: (state, { payload }) => ({
        ...state,
        [ResourceTypeString[payload.type]]: { ...payload },
      }),
    },
    [SET_VERIFIABLE_RESOURCE]: (state, { payload }) => {
      const name = ResourceTypeString[payload.type];
      const held = state[name];
      return { ...state, [name]: { ...held, data: changeData(held?.data, payload) } };
    },
    [GET_MIGRATIONS_SUMMARY]: {
      resolved: (state, { payload }) => ({
        ...state,
        summary: { ...payload.data },
      }),
    },
  },
  { id: null, userId: null, migrationState: null, personalDetails: null, addresses: null, summary: null },
);

import * as v from 'valibot';
import { fieldHandlers, handleActionsAsync } from '@/store/handleActionsAsync';
import { savedAs } from '@/store/savedSlices';

export const GET_MIGRATIONS = 'migrationActions/GET_MIGRATIONS';
export const GET_MIGRATIONS_STATE = 'migrationActions/GET_MIGRATIONS_STATE';
export const GET_VERIFIABLE_RESOURCE = 'migrationActions/GET_VERIFIABLE_RESOURCE';
export const SET_VERIFIABLE_RESOURCE = 'migrationActions/SET_VERIFIABLE_RESOURCE';
export const GET_MIGRATIONS_SUMMARY = 'migrationActions/GET_MIGRATIONS_SUMMARY';

type Fields = Record<string | number, unknown>;
/** A kind of records brought over from the member's older account, as the service sends it. */
export type MigrationResource = { type: string; data: Fields | Fields[] };

const stateShape = v.looseObject({
  id: v.nullable(v.string()),
  userId: v.nullable(v.string()),
  migrationState: v.optional(v.unknown()),
  summary: v.nullable(v.record(v.string(), v.unknown())),
});
export type MigrationState = v.InferOutput<typeof stateShape>;
export const savedMigration = savedAs(1, stateShape);

declare module '@/store/rootState' {
  interface RootState {
    migration: MigrationState;
  }
}

type Change = { type: string; data: Fields; updateAtIndex?: string | number; isArray?: boolean };

declare module '@/store/actions' {
  interface Payloads {
    [GET_MIGRATIONS]: Promise<{ data: { id: string; userId: string; state: unknown }[] }>;
    [GET_MIGRATIONS_STATE]: Promise<{ data: unknown }>;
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

const { setData } = fieldHandlers<MigrationState>();

export const migrationReducer = handleActionsAsync<MigrationState>(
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
        [payload.type]: { ...payload },
      }),
    },
    [SET_VERIFIABLE_RESOURCE]: (state, { payload }) => {
      const held = state[payload.type] as MigrationResource | undefined;
      return { ...state, [payload.type]: { ...held, data: changeData(held?.data, payload) } };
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

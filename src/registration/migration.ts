import { fieldHandlers, type Handled, handleActionsAsync } from '@/store/handleActionsAsync';

type Fields = Record<string | number, unknown>;
/** A kind of records brought over from the member's older account, as the service sends it. */
export type MigrationResource = { type: string; data: Fields | Fields[] };

export type MigrationState = {
  id: string | null;
  userId: string | null;
  migrationState?: unknown;
  summary: Fields | null;
  [resource: string]: unknown;
};

declare module '@/store/rootState' {
  interface RootState {
    migration: MigrationState;
  }
}

type Change = { type: string; data: Fields; updateAtIndex?: string | number; isArray?: boolean };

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
    'migrationActions/GET_MIGRATIONS': {
      resolved: (state, { payload }: Handled<{ data: { id: string; userId: string; state: unknown }[] }>) => {
        const [first] = payload.data;
        return first ? { ...state, id: first.id, userId: first.userId, migrationState: first.state } : state;
      },
    },
    'migrationActions/GET_MIGRATIONS_STATE': setData('migrationState'),
    'migrationActions/GET_VERIFIABLE_RESOURCE': {
      resolved: (state, { payload }: Handled<MigrationResource>) => ({
        ...state,
        [payload.type]: { ...payload },
      }),
    },
    'migrationActions/SET_VERIFIABLE_RESOURCE': (state, { payload }: Handled<Change>) => {
      const held = state[payload.type] as MigrationResource | undefined;
      return { ...state, [payload.type]: { ...held, data: changeData(held?.data, payload) } };
    },
    'migrationActions/GET_MIGRATIONS_SUMMARY': {
      resolved: (state, { payload }: Handled<{ data: Fields }>) => ({
        ...state,
        summary: { ...payload.data },
      }),
    },
  },
  { id: null, userId: null, migrationState: null, personalDetails: null, addresses: null, summary: null },
);

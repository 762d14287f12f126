import type { Reducer } from '../types';

export const REGISTER_NON_SERIALIZABLE = 'nonSerializable/REGISTER';
export const CLEAR_NON_SERIALIZABLE = 'nonSerializable/CLEAR';

export type NonSerializableState = { namespaces: Record<string, Record<string, string>> };

const initialState: NonSerializableState = { namespaces: {} };

/** What can't be plain data, such as a pending promise; the store only points here. */
export const nonSerializableMap = new Map<string, unknown>();
let lastId = 0;

export const registerNonSerializable = (key: string, value: unknown, namespace = 'default') => {
  lastId += 1;
  const id = `n${lastId}`;
  nonSerializableMap.set(id, value);
  return { type: REGISTER_NON_SERIALIZABLE, payload: { namespace, key, id } };
};

export const clearNonSerializable = (key: string, namespace = 'default') => ({
  type: CLEAR_NON_SERIALIZABLE,
  payload: { namespace, key },
});

export const nonSerializableReducer: Reducer<NonSerializableState> = (state = initialState, action) => {
  if (action.type === REGISTER_NON_SERIALIZABLE) {
    const { namespace, key, id } = action.payload as { namespace: string; key: string; id: string };
    return {
      namespaces: { ...state.namespaces, [namespace]: { ...state.namespaces[namespace], [key]: id } },
    };
  }
  if (action.type === CLEAR_NON_SERIALIZABLE) {
    const { namespace, key } = action.payload as { namespace: string; key: string };
    const { [key]: id, ...rest } = state.namespaces[namespace] ?? {};
    if (id) nonSerializableMap.delete(id);
    return { namespaces: { ...state.namespaces, [namespace]: rest } };
  }
  return state;
};

export const makeNonSerializableSelector =
  (namespace = 'default') =>
  (state: NonSerializableState, { key }: { key: string }): unknown => {
    const id = state.namespaces[namespace]?.[key];
    return id === undefined ? undefined : nonSerializableMap.get(id);
  };

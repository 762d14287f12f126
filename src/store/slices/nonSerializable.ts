/*
 * Keeps values that can't be plain data outside the state. Registering stores the value in a
 * module-level map under a fresh id and returns an action that carries only that id; the reducer
 * files the id under namespace and key, and the selector follows it back to the value. The map is
 * filled when the creator runs, so the value is in place before the action is dispatched.
 */
import { createAction } from '../actions';
import { handleActionsAsync } from '../handleActionsAsync';

export const REGISTER_NON_SERIALIZABLE = 'nonSerializable/REGISTER';
export const CLEAR_NON_SERIALIZABLE = 'nonSerializable/CLEAR';

export type NonSerializableState = { namespaces: Record<string, Record<string, string>> };

const initialState: NonSerializableState = { namespaces: {} };

declare module '../actions' {
  interface Payloads {
    [REGISTER_NON_SERIALIZABLE]: { namespace: string; key: string; id: string };
    [CLEAR_NON_SERIALIZABLE]: { namespace: string; key: string };
  }
}

/** What can't be plain data, such as a pending promise; the store only points here. */
export const nonSerializableMap = new Map<string, unknown>();
let lastId = 0;

export const registerNonSerializable = (key: string, value: unknown, namespace = 'default') => {
  lastId += 1;
  const id = `n${lastId}`;
  nonSerializableMap.set(id, value);
  return createAction(REGISTER_NON_SERIALIZABLE, { namespace, key, id });
};

export const clearNonSerializable = (key: string, namespace = 'default') =>
  createAction(CLEAR_NON_SERIALIZABLE, { namespace, key });

export const nonSerializableReducer = handleActionsAsync<NonSerializableState>(
  {
    [REGISTER_NON_SERIALIZABLE]: ({ namespaces }, { payload: { namespace, key, id } }) => ({
      namespaces: { ...namespaces, [namespace]: { ...namespaces[namespace], [key]: id } },
    }),
    [CLEAR_NON_SERIALIZABLE]: ({ namespaces }, { payload: { namespace, key } }) => {
      // An unknown namespace counts as empty, so clearing it doesn't throw.
      const { [key]: id, ...rest } = namespaces[namespace] ?? {};
      // The map would otherwise hold the value for good; an unknown key has no id and deletes
      // nothing.
      if (id) nonSerializableMap.delete(id);
      return { namespaces: { ...namespaces, [namespace]: rest } };
    },
  },
  initialState,
);

export const makeNonSerializableSelector =
  (namespace = 'default') =>
  (state: NonSerializableState, { key }: { key: string }): unknown => {
    const id = state.namespaces[namespace]?.[key];
    return id === undefined ? undefined : nonSerializableMap.get(id);
  };

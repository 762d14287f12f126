import type { ActionMeta } from './types';

/**
 * What each action type carries: `undefined` for nothing, a promise of the answer for a request. Whoever
 * defines a type adds it with `declare module './actions'`; a request only if something reads it.
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled where the action types are defined
export interface Payloads {}

export type ActionType = keyof Payloads;

type Carrying<P> = undefined extends P ? { payload?: P } : { payload: P };

/** What may be dispatched: a known type with its own payload. */
export type Action<K extends ActionType = ActionType> = {
  [T in K]: { type: T; meta?: ActionMeta } & Carrying<Payloads[T]>;
}[K];

type Answer<P> = P extends Promise<infer T> ? T : never;
/** What a request resolves to. */
export type AnswerOf<K extends string> = K extends ActionType ? Answer<Payloads[K]> : unknown;

/** The type of a request that resolves to `T`: any text, except a known type that promises something else. */
export type RequestType<K extends string, T> = K &
  (K extends ActionType ? (Promise<T> extends Payloads[K] ? unknown : { carries: Payloads[K] }) : unknown);

/** While a request is pending, or when it has failed, the answer's fields are absent. */
type InAnyPhase<P> = P extends Promise<infer T> ? (unknown extends T ? unknown : Partial<T> | undefined) : P;
/** The payload as someone sees it who doesn't tell a request's phases apart. */
export type PayloadOf<K extends string> = K extends ActionType ? InAnyPhase<Payloads[K]> : unknown;

/** An action as reducers and listeners are handed it. */
export type Handled<P> = { type: string; payload: P; error?: boolean; meta?: ActionMeta };

type PayloadArguments<P, Rest extends unknown[] = []> = undefined extends P
  ? [payload?: P, ...Rest]
  : [payload: P, ...Rest];

export const createAction = <K extends ActionType>(
  type: K,
  ...[payload, meta]: PayloadArguments<Payloads[K], [meta?: ActionMeta]>
) => ({ type, payload, ...(meta && { meta }) }) as Action<K>;

/** The creator whose one argument is the payload. */
export const creatorOf =
  <K extends ActionType>(type: K) =>
  (...[payload]: PayloadArguments<Payloads[K]>) =>
    ({ type, payload }) as Action<K>;

/** For a reducer that routes by `meta` before it looks at the type. */
export const isAction = <K extends ActionType>(
  action: { type: string },
  type: K,
): action is Handled<PayloadOf<K>> & { type: K } => action.type === type;

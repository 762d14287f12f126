import type { NavigationState, PartialState } from '@react-navigation/native';
import type { ScreenOptions, TabButton } from './types';

/** What the container's routes point at: their params hold a key of these tables and nothing else. */
export type Page = {
  componentId: string;
  name: string;
  passProps: Record<string, unknown>;
  options: ScreenOptions;
};

export const pages = new Map<string, Page>();
export const tabSets = new Map<string, readonly TabButton[]>();

let lastKey = 0;
export const addTo = <T>(table: Map<string, T>, value: T): string => {
  lastKey += 1;
  const key = String(lastKey);
  table.set(key, value);
  return key;
};

export type State = NavigationState | PartialState<NavigationState>;
export type Route = State['routes'][number];

export const keyOf = (route: Route): string => (route.params as { table?: string } | undefined)?.table ?? '';

export const current = (state: State): Route => {
  const route = state.routes[state.index ?? state.routes.length - 1];
  if (!route) throw new Error('A navigator always has a route');
  return route;
};

/** The screen the member looks at. */
export const leafOf = (state: State): Route => {
  const route = current(state);
  return route.state ? leafOf(route.state) : route;
};

/** How often "back" can be pressed before the app is left. */
export const stepsBack = (state: State): number => {
  const stack = (route: Route): State | undefined =>
    route.name === 'Tabs' && route.state ? current(route.state).state : route.state;
  return state.routes.reduce((sum, route) => sum + (stack(route)?.index ?? 0), state.routes.length - 1);
};

export type Place = { route: Route; index: number; stack: State; top: Route };

/** A screen by its component id or route key: the top modal first, then the shown tab, then what lies below. */
export const findPage = (root: State, componentId: string): Place | undefined => {
  const searchStack = (stack: State | undefined, top: Route): Place | undefined => {
    const index = stack?.routes.findLastIndex(
      (route) => route.key === componentId || pages.get(keyOf(route))?.componentId === componentId,
    );
    const route = index === undefined ? undefined : stack?.routes[index];
    return stack && route && index !== undefined ? { route, index, stack, top } : undefined;
  };
  for (const top of [...root.routes].reverse()) {
    if (!top.state) continue;
    const shown = top.name === 'Tabs' ? current(top.state) : undefined;
    const stacks = shown
      ? [shown, ...top.state.routes.filter((tab) => tab !== shown)].map((tab) => tab.state)
      : [top.state];
    for (const stack of stacks) {
      const place = searchStack(stack, top);
      if (place) return place;
    }
  }
  return undefined;
};

/** Forgets what no route points at any more. */
export const forgetUnused = (root: State) => {
  const used = new Set<string>();
  const visit = (state: State) => {
    for (const route of state.routes) {
      used.add(keyOf(route));
      if (route.state) visit(route.state);
    }
  };
  visit(root);
  for (const table of [pages, tabSets]) {
    for (const key of table.keys()) if (!used.has(key)) table.delete(key);
  }
};

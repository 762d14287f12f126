import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  type ParamListBase,
  StackActions,
  TabActions,
} from '@react-navigation/native';
import {
  addTo,
  current,
  findPage,
  forgetUnused,
  keyOf,
  leafOf,
  type Page,
  type Place,
  pages,
  type Route,
  type State,
  tabSets,
} from './state';
import type {
  ComponentLayout,
  DefaultOptions,
  LayerEvents,
  NavigationLayer,
  RootLayout,
  ScreenComponent,
  ScreenOptions,
  StackLayout,
} from './types';

export const container = createNavigationContainerRef<ParamListBase>();

const components = new Map<string, ScreenComponent>();
export const componentOf = (name: string): ScreenComponent => {
  const component = components.get(name);
  if (!component) throw new Error(`No screen is registered as "${name}"`);
  return component;
};

let defaults: DefaultOptions = {};
export const getDefaults = (): DefaultOptions => defaults;

type Listeners = { [E in keyof LayerEvents]: Set<(payload: LayerEvents[E]) => void> };
const listeners: Listeners = {
  appLaunched: new Set(),
  appear: new Set(),
  disappear: new Set(),
  tabSelected: new Set(),
  modalDismissed: new Set(),
};
const emit = <E extends keyof LayerEvents>(event: E, payload: LayerEvents[E]) => {
  for (const listener of [...listeners[event]]) listener(payload);
};

// The one screen that is in view. Its own component hears of it by route key, as ids may occur twice.
type Shown = { routeKey: string; componentId: string };
let shown: Shown | undefined;
export const shownComponentId = (): string | undefined => shown?.componentId;
export const isInView = (routeKey: string): boolean => shown?.routeKey === routeKey;
const watchers = new Map<string, Set<(isShown: boolean) => void>>();
export const tell = (screen: Shown, isShown: boolean) => {
  for (const watcher of [...(watchers.get(screen.routeKey) ?? [])]) watcher(isShown);
  emit(isShown ? 'appear' : 'disappear', { componentId: screen.componentId });
};

export const watchShown = (routeKey: string, watcher: (isShown: boolean) => void): (() => void) => {
  const set = watchers.get(routeKey) ?? new Set();
  watchers.set(routeKey, set.add(watcher));
  if (shown?.routeKey === routeKey) watcher(true);
  return () => {
    set.delete(watcher);
    if (set.size === 0) watchers.delete(routeKey);
  };
};

type Snapshot = { modals: { key?: string; componentId: string }[]; tabs?: string; tab?: number };
let before: Snapshot = { modals: [] };

const snapshot = (root: State): Snapshot => {
  const tabs = root.routes.find((route) => route.name === 'Tabs');
  return {
    modals: root.routes
      .filter((route) => route.name === 'Modal')
      .map((route) => ({
        key: route.key,
        componentId: pages.get(route.state?.routes[0] ? keyOf(route.state.routes[0]) : '')?.componentId ?? '',
      })),
    tabs: tabs?.key,
    tab: tabs?.state?.index,
  };
};

let drawn: (() => void)[] = [];

/** Runs each time the container has drawn a new state. */
export const onDrawn = () => {
  const root = container.getRootState();
  if (!root) return;
  const leaf = leafOf(root);
  const page = pages.get(keyOf(leaf));
  const next = page && leaf.key ? { routeKey: leaf.key, componentId: page.componentId } : undefined;
  const last = shown;
  const previous = before;
  before = snapshot(root);
  if (last?.routeKey !== next?.routeKey) {
    shown = next;
    if (last) tell(last, false);
    if (next) tell(next, true);
  }
  for (const modal of [...previous.modals].reverse()) {
    if (!before.modals.some(({ key }) => key === modal.key)) {
      emit('modalDismissed', { componentId: modal.componentId });
    }
  }
  const { tabs, tab } = before;
  if (tabs === previous.tabs && tab !== undefined && previous.tab !== undefined && tab !== previous.tab) {
    emit('tabSelected', { selectedTabIndex: tab, unselectedTabIndex: previous.tab });
  }
  forgetUnused(root);
  const waiting = drawn;
  drawn = [];
  for (const resolve of waiting) resolve();
};

let launch: () => void;
const launched = new Promise<void>((resolve) => {
  launch = resolve;
});
export const onReady = () => {
  launch();
  emit('appLaunched', undefined);
};

let queue: Promise<void> = launched;

/** `plan` looks at the state when its turn has come; without an action there is nothing to change. */
const move = (plan: (root: NavigationState) => NavigationAction | undefined): Promise<void> => {
  const run = queue.then(() => {
    const root = container.getRootState();
    if (!root) throw new Error('The app is not shown');
    const action = plan(root);
    if (!action) return;
    return new Promise<void>((resolve) => {
      drawn.push(resolve);
      container.dispatch(action);
      // What changes nothing is never drawn, and every later move would wait for it.
      if (container.getRootState() === root) resolve();
    });
  });
  queue = run.catch(() => undefined);
  return run;
};

const place = (root: State, componentId: string): Place => {
  const found = findPage(root, componentId);
  if (!found) throw new Error(`No screen "${componentId}" is shown`);
  return found;
};

const pageRoute = ({ component }: ComponentLayout) => {
  componentOf(component.name);
  const page: Page = {
    componentId: component.id ?? component.name,
    name: component.name,
    passProps: component.passProps ?? {},
    options: component.options ?? {},
  };
  return { name: 'Page', params: { table: addTo(pages, page) } };
};

const stackState = ({ stack }: StackLayout) => ({ routes: stack.children.map(pageRoute) });

const rootRoute = (layout: RootLayout) => {
  if ('component' in layout) return { name: 'Stack', state: { routes: [pageRoute(layout)] } };
  if ('stack' in layout) return { name: 'Stack', state: stackState(layout) };
  const { children } = layout.bottomTabs;
  const buttons = children.map(({ stack }) => stack.bottomTab ?? { text: '', icon: '', testID: '' });
  return {
    name: 'Tabs',
    params: { table: addTo(tabSets, buttons) },
    state: { routes: children.map((child, index) => ({ name: `tab${index}`, state: stackState(child) })) },
  };
};

const mergeDeep = (options: ScreenOptions, more: ScreenOptions): ScreenOptions => ({
  layout: { ...options.layout, ...more.layout },
  bottomTabs: { ...options.bottomTabs, ...more.bottomTabs },
});

const selectTab = (root: NavigationState, index: number): NavigationAction | undefined => {
  const tabs = root.routes.find((route) => route.name === 'Tabs')?.state;
  if (!tabs?.routes[index]) throw new Error(`There is no tab ${index}`);
  return tabs.index === index ? undefined : { ...TabActions.jumpTo(`tab${index}`), target: tabs.key };
};

/** What lies over them stays. By no pop that names a screen, which is how iOS's swipe is told apart. */
const closeScreens = (stack: State, first: number, last = stack.routes.length - 1) => {
  if (first > last) return undefined;
  const routes = stack.routes.filter((_route, index) => index < first || index > last);
  const left = { ...stack, index: routes.length - 1, routes } as NavigationState;
  return { ...CommonActions.reset(left), target: stack.key };
};

export type Overlay = Page & { key: string };
let overlayCount = 0;
let overlays: readonly Overlay[] = [];
const overlayListeners = new Set<() => void>();
export const overlayStore = {
  get: () => overlays,
  subscribe: (listener: () => void) => {
    overlayListeners.add(listener);
    return () => void overlayListeners.delete(listener);
  },
};
const setOverlays = (next: readonly Overlay[]) => {
  overlays = next;
  for (const listener of [...overlayListeners]) listener();
};

export const navigation: NavigationLayer = {
  register: (name, component) => void components.set(name, component),
  setDefaultOptions: (options) => {
    defaults = options;
  },
  setRoot: (layout) =>
    move((root) => ({ ...CommonActions.reset({ index: 0, routes: [rootRoute(layout)] }), target: root.key })),
  push: (componentId, layout) =>
    move((root) => {
      const { stack } = place(root, componentId);
      const { name, params } = pageRoute(layout);
      return { ...StackActions.push(name, params), target: stack.key };
    }),
  pop: (componentId) =>
    move((root) => {
      const { stack, index } = place(root, componentId);
      if (index === 0) throw new Error(`"${componentId}" is its stack's first screen`);
      return closeScreens(stack, index, index);
    }),
  popTo: (componentId, from = '') =>
    move((root) => {
      const { stack, index } = place(root, componentId);
      const caller = findPage(root, from);
      const isAbove = caller?.stack === stack && caller.index > index;
      return closeScreens(stack, index + 1, isAbove ? caller.index : undefined);
    }),
  popToRoot: (componentId) => move((root) => closeScreens(place(root, componentId).stack, 1)),
  showModal: (layout) =>
    move((root) => {
      const modal = { name: 'Modal', state: stackState(layout) };
      const state = { ...root, index: root.routes.length, routes: [...root.routes, modal] };
      return { ...CommonActions.reset(state), target: root.key };
    }),
  dismissModal: (componentId) =>
    move((root) => {
      const { top } = place(root, componentId);
      if (top.name !== 'Modal') throw new Error(`"${componentId}" is not in a modal`);
      return { ...StackActions.pop(1), source: top.key, target: root.key };
    }),
  dismissAllModals: () =>
    move((root) => (root.routes.length > 1 ? { ...StackActions.popToTop(), target: root.key } : undefined)),
  mergeOptions: (componentId, options) =>
    move((root) => {
      const tab = options.bottomTabs?.currentTabIndex;
      if (tab !== undefined) return selectTab(root, tab);
      const { route, stack } = place(root, componentId);
      const page = pages.get(keyOf(route));
      if (!page) return undefined;
      const table = addTo(pages, { ...page, options: mergeDeep(page.options, options) });
      return { ...CommonActions.setParams({ table }), source: route.key, target: stack.key };
    }),
  showOverlay: async ({ component }) => {
    componentOf(component.name);
    const componentId = component.id ?? component.name;
    const { name, passProps = {}, options = {} } = component;
    overlayCount += 1;
    const overlay = { key: `overlay${overlayCount}`, componentId, name, passProps, options };
    // Shown again, an overlay starts anew with its new properties.
    setOverlays([...overlays.filter((other) => other.componentId !== componentId), overlay]);
  },
  dismissOverlay: async (componentId) => {
    if (!overlays.some((overlay) => overlay.componentId === componentId)) {
      throw new Error(`No overlay "${componentId}" is shown`);
    }
    setOverlays(overlays.filter((overlay) => overlay.componentId !== componentId));
  },
  on: (event, listener) => {
    listeners[event].add(listener);
    return { remove: () => void listeners[event].delete(listener) };
  },
};

/** A tap on the tab bar; on the selected tab it leads back to that tab's first screen. */
export const pressTab = (index: number): Promise<void> =>
  move((root) => {
    const change = selectTab(root, index);
    if (change) return change;
    const tabs = root.routes.find((route) => route.name === 'Tabs')?.state;
    const stack = tabs && (current(tabs) as Route).state;
    return stack?.index ? { ...StackActions.popToTop(), target: stack.key } : undefined;
  });

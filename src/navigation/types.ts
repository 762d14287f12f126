import type { ComponentType, ReactNode } from 'react';

type Orientation = 'portrait' | 'landscape' | 'all';

export type ScreenOptions = {
  layout?: {
    /** Turns the screen on Android only; on iOS the app locks the orientation itself. */
    orientation?: Orientation;
    backgroundColor?: string;
  };
  bottomTabs?: {
    visible?: boolean;
    /** Merged into a shown screen, it selects that tab. */
    currentTabIndex?: number;
  };
};

export type ComponentLayout = {
  component: {
    /** The name of this one shown screen; the registered name unless given. */
    id?: string;
    name: string;
    passProps?: Record<string, unknown>;
    options?: ScreenOptions;
  };
};

export type TabButton = { text: string; icon: string; testID: string };

export type StackLayout = { stack: { children: ComponentLayout[]; bottomTab?: TabButton } };
export type TabsLayout = { bottomTabs: { children: StackLayout[] } };
export type RootLayout = ComponentLayout | StackLayout | TabsLayout;

export type TabBarProps = {
  tabs: readonly TabButton[];
  selectedIndex: number;
  onSelect: (index: number) => void;
};

export type DefaultOptions = ScreenOptions & {
  /** Drawn at the foot of every screen of the tabs that doesn't hide it. */
  TabBar?: ComponentType<TabBarProps>;
  /** The bar lies over the screen instead of below it. */
  drawBehindTabs?: boolean;
  /** Takes the place of a screen whose own error handling failed too. */
  renderBrokenScreen?: (componentId: string) => ReactNode;
  onBrokenScreen?: (error: unknown, componentId: string) => void;
};

export type ScreenComponent = ComponentType<{ componentId: string }>;

export type LayerEvents = {
  /** The container is mounted and takes a root. */
  appLaunched: undefined;
  appear: { componentId: string };
  disappear: { componentId: string };
  tabSelected: { selectedTabIndex: number; unselectedTabIndex: number };
  modalDismissed: { componentId: string };
};

export type Subscription = { remove: () => void };

/**
 * Shows registered screens. Moves run one after another; each promise resolves when the change is drawn
 * and rejects when the named screen isn't shown. Where several screens share a component id, the top
 * one is meant; a screen's route key is taken as well, and names no other.
 */
export type NavigationLayer = {
  register: (name: string, component: ScreenComponent) => void;
  setDefaultOptions: (options: DefaultOptions) => void;
  /** Replaces everything shown, modals included. */
  setRoot: (layout: RootLayout) => Promise<void>;
  /** Puts a screen on top of the stack that holds the component. */
  push: (componentId: string, layout: ComponentLayout) => Promise<void>;
  /** Closes this screen only, also when the member has opened others over it. */
  pop: (componentId: string) => Promise<void>;
  /** Closes what lies over the screen; with `from`, only that one and those below it. */
  popTo: (componentId: string, from?: string) => Promise<void>;
  popToRoot: (componentId: string) => Promise<void>;
  showModal: (layout: StackLayout) => Promise<void>;
  /** Closes the modal whose stack holds the component. */
  dismissModal: (componentId: string) => Promise<void>;
  dismissAllModals: () => Promise<void>;
  mergeOptions: (componentId: string, options: ScreenOptions) => Promise<void>;
  /** Overlays lie above everything, modals too, and let touches outside their own views through. */
  showOverlay: (layout: ComponentLayout) => Promise<void>;
  dismissOverlay: (componentId: string) => Promise<void>;
  on: <E extends keyof LayerEvents>(event: E, listener: (payload: LayerEvents[E]) => void) => Subscription;
};

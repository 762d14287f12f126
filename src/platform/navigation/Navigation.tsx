import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  NavigationContainer,
  type ParamListBase,
  type RouteProp,
  useIsFocused,
} from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import {
  Component,
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
  useSyncExternalStore,
} from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { enableScreens } from 'react-native-screens';
import { followBrowserHistory } from './back';
import {
  componentOf,
  container,
  getDefaults,
  type Overlay,
  onDrawn,
  onReady,
  overlayStore,
  pressTab,
  tell,
  watchShown,
} from './layer';
import { keyOf, type Page, pages, tabSets } from './state';
import type { TabButton } from './types';

// Without it, the browser keeps the tabs that aren't selected visible behind the selected one.
if (Platform.OS === 'web') enableScreens(true);

type PageParams = { Page: { table: string } };
type RootParams = { Blank: undefined; Stack: undefined; Tabs: { table: string }; Modal: undefined };

const RootStack = createNativeStackNavigator<RootParams>();
const PageStack = createNativeStackNavigator<PageParams>();
const Tabs = createBottomTabNavigator<ParamListBase>();

type TabPlace = { tabs: readonly TabButton[]; index: number };
const TabContext = createContext<TabPlace | undefined>(undefined);
const RouteKeyContext = createContext('');

/** Tells the screen that holds the caller each time it comes into view. */
export const useAppearance = (onAppear: () => void) => {
  const routeKey = useContext(RouteKeyContext);
  const appeared = useEffectEvent(onAppear);
  useEffect(() => watchShown(routeKey, (isShown) => isShown && appeared()), [routeKey]);
};

/** Whether the screen that holds the caller is the one in view. */
export const useIsInView = (): boolean => {
  const routeKey = useContext(RouteKeyContext);
  const [isInView, setIsInView] = useState(false);
  useEffect(() => watchShown(routeKey, setIsInView), [routeKey]);
  return isInView;
};

/** The last net below a screen: whatever it throws must not take the other screens down. */
class ScreenBoundary extends Component<{ componentId: string; children: ReactNode }, { broken: boolean }> {
  state = { broken: false };

  static getDerivedStateFromError() {
    return { broken: true };
  }

  componentDidCatch(error: unknown) {
    getDefaults().onBrokenScreen?.(error, this.props.componentId);
  }

  render() {
    if (!this.state.broken) return this.props.children;
    return getDefaults().renderBrokenScreen?.(this.props.componentId) ?? null;
  }
}

const Screen = ({ page, routeKey }: { page: Page; routeKey: string }) => {
  const ScreenComponent = componentOf(page.name);
  return (
    <ScreenBoundary componentId={page.componentId}>
      <RouteKeyContext.Provider value={routeKey}>
        <ScreenComponent {...page.passProps} componentId={page.componentId} />
      </RouteKeyContext.Provider>
    </ScreenBoundary>
  );
};

const TabBarOfPage = () => {
  const isFocused = useIsFocused();
  const tab = useContext(TabContext);
  const { TabBar, drawBehindTabs } = getDefaults();
  // The browser keeps hidden tabs in the page, where one bar is enough.
  if (!tab || !TabBar || (Platform.OS === 'web' && !isFocused)) return null;
  return (
    <View style={drawBehindTabs && styles.over}>
      <TabBar tabs={tab.tabs} selectedIndex={tab.index} onSelect={(index) => void pressTab(index)} />
    </View>
  );
};

const PageScreen = ({ route }: { route: RouteProp<PageParams, 'Page'> }) => {
  const page = pages.get(keyOf(route));
  if (!page) return null;
  return (
    <View style={styles.fill}>
      <View style={styles.fill}>
        <Screen page={page} routeKey={route.key} />
      </View>
      {page.options.bottomTabs?.visible !== false && <TabBarOfPage />}
    </View>
  );
};

const orientations = { portrait: 'portrait_up', landscape: 'landscape', all: 'all' } as const;

const pageOptions = ({ route }: { route: RouteProp<PageParams, 'Page'> }): NativeStackNavigationOptions => {
  const { layout } = getDefaults();
  const own = pages.get(keyOf(route))?.options.layout;
  const backgroundColor = own?.backgroundColor ?? layout?.backgroundColor;
  return {
    ...(backgroundColor && { contentStyle: { backgroundColor } }),
    // On iOS the option would overrule the app's own orientation lock. On Android, once one screen
    // has it, all must.
    ...(Platform.OS === 'android' && {
      orientation: orientations[own?.orientation ?? layout?.orientation ?? 'portrait'],
      animation: 'slide_from_right',
    }),
  };
};

const Pages = () => (
  <PageStack.Navigator screenOptions={(props) => ({ headerShown: false, ...pageOptions(props) })}>
    <PageStack.Screen name="Page" component={PageScreen} />
  </PageStack.Navigator>
);

const Blank = () => null;

const TabSetContext = createContext<readonly TabButton[]>([]);

const TabPages = ({ route }: { route: RouteProp<ParamListBase> }) => {
  const tabs = useContext(TabSetContext);
  return (
    <TabContext.Provider value={{ tabs, index: Number(route.name.slice('tab'.length)) }}>
      <Pages />
    </TabContext.Provider>
  );
};

const TabSet = ({ route }: { route: RouteProp<RootParams, 'Tabs'> }) => {
  const tabs = tabSets.get(keyOf(route)) ?? [];
  return (
    <TabSetContext.Provider value={tabs}>
      <Tabs.Navigator
        backBehavior="none"
        tabBar={() => null}
        screenOptions={{ headerShown: false, lazy: false, animation: 'none' }}
      >
        {tabs.map((tab, index) => (
          <Tabs.Screen key={tab.testID || tab.text} name={`tab${index}`} component={TabPages} />
        ))}
      </Tabs.Navigator>
    </TabSetContext.Provider>
  );
};

const OverlayScreen = ({ overlay }: { overlay: Overlay }) => {
  useEffect(() => {
    const shown = { routeKey: overlay.key, componentId: overlay.componentId };
    tell(shown, true);
    return () => tell(shown, false);
  }, [overlay]);
  return (
    <View style={[StyleSheet.absoluteFill, styles.overlay]}>
      <Screen page={overlay} routeKey={overlay.key} />
    </View>
  );
};

const Overlays = () =>
  useSyncExternalStore(overlayStore.subscribe, overlayStore.get).map((overlay) => (
    <OverlayScreen key={overlay.key} overlay={overlay} />
  ));

/** The one place where screens are shown. Everything else goes through `navigation`. */
export const Navigation = () => {
  useEffect(() => {
    const stopFollowing = followBrowserHistory();
    const stopListening = container.addListener('state', onDrawn);
    return () => {
      stopListening();
      stopFollowing();
    };
  }, []);
  return (
    <View style={styles.fill}>
      <NavigationContainer ref={container} onReady={onReady} documentTitle={{ enabled: false }}>
        <RootStack.Navigator screenOptions={{ headerShown: false, animation: 'fade' }}>
          <RootStack.Screen name="Blank" component={Blank} />
          <RootStack.Screen name="Stack" component={Pages} />
          <RootStack.Screen name="Tabs" component={TabSet} />
          <RootStack.Screen
            name="Modal"
            component={Pages}
            // Cards, as full-screen modals of iOS have been seen to leave a black window behind.
            options={{ animation: 'slide_from_bottom', gestureEnabled: false }}
          />
        </RootStack.Navigator>
      </NavigationContainer>
      <Overlays />
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  over: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  overlay: { pointerEvents: 'box-none' },
});

import { type RouteProp, useIsFocused } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Component, createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { enterPage, pageFocusProps } from '@/platform/accessibility/pageFocus';
import { RouteKeyContext } from './appearance';
import { componentOf, getDefaults, pressTab, watchShown } from './layer';
import { SwipeGuard } from './SwipeGuard';
import { createStack } from './stack';
import { keyOf, type Page, pages } from './state';
import { TabBarCoverContext } from './tabBarCover';
import { TabButtonViewsContext } from './tabButtonViews';
import type { TabButton } from './types';

type PageParams = { Page: { table: string } };

const PageStack = createStack<PageParams>();

type TabPlace = { tabs: readonly TabButton[]; index: number };
export const TabContext = createContext<TabPlace | undefined>(undefined);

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

export const Screen = ({ page, routeKey }: { page: Page; routeKey: string }) => {
  const ScreenComponent = componentOf(page.name);
  return (
    <ScreenBoundary componentId={page.componentId}>
      <RouteKeyContext.Provider value={routeKey}>
        <ScreenComponent {...page.passProps} componentId={page.componentId} />
      </RouteKeyContext.Provider>
    </ScreenBoundary>
  );
};

const TabBarOfPage = ({ onCover }: { onCover: (height: number) => void }) => {
  const isFocused = useIsFocused();
  const tab = useContext(TabContext);
  const { TabBar, drawBehindTabs } = getDefaults();
  // The browser keeps hidden tabs in the page, where one bar is enough.
  if (!tab || !TabBar || (Platform.OS === 'web' && !isFocused)) return null;
  return (
    <View
      style={drawBehindTabs && styles.over}
      onLayout={drawBehindTabs ? ({ nativeEvent }) => onCover(nativeEvent.layout.height) : undefined}
    >
      <TabBar tabs={tab.tabs} selectedIndex={tab.index} onSelect={(index) => void pressTab(index)} />
    </View>
  );
};

const PageScreen = ({ route }: { route: RouteProp<PageParams, 'Page'> }) => {
  const page = pages.get(keyOf(route));
  const [cover, setCover] = useState(0);
  const [tabButtonViews] = useState(() => new Map<number, View | null>());
  const whole = useRef<View>(null);
  useEffect(() => watchShown(route.key, (isShown) => isShown && enterPage(whole.current)), [route.key]);
  if (!page) return null;
  const hasTabBar = page.options.bottomTabs?.visible !== false;
  return (
    <View ref={whole} {...pageFocusProps} style={styles.fill}>
      <TabButtonViewsContext.Provider value={tabButtonViews}>
        <View style={styles.fill}>
          <TabBarCoverContext.Provider value={hasTabBar ? cover : 0}>
            <Screen page={page} routeKey={route.key} />
          </TabBarCoverContext.Provider>
        </View>
        {hasTabBar && <TabBarOfPage onCover={setCover} />}
      </TabButtonViewsContext.Provider>
      {Platform.OS === 'ios' && <SwipeGuard routeKey={route.key} />}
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
    // iOS 26 would take a drag of the chart or of a carousel for the way back. The edge still is one.
    fullScreenGestureEnabled: false,
    // On iOS the option would overrule the app's own orientation lock. On Android, once one screen
    // has it, all must.
    ...(Platform.OS === 'android' && {
      orientation: orientations[own?.orientation ?? layout?.orientation ?? 'portrait'],
      animation: 'slide_from_right',
    }),
  };
};

/** One stack of screens. */
export const Pages = () => (
  <PageStack.Navigator screenOptions={(props) => ({ headerShown: false, ...pageOptions(props) })}>
    <PageStack.Screen name="Page" component={PageScreen} />
  </PageStack.Navigator>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  over: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});

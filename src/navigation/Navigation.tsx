import { NavigationContainer } from '@react-navigation/native';
import { useEffect, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { followBrowserHistory, onBack } from './back';
import { container, type Overlay, onDrawn, onReady, overlayStore, tell } from './layer';
import { wayOutOf } from './leaving';
import { Pages, Screen } from './Pages';
import { createStack } from './stack';
import { TabSet } from './TabSet';

type RootParams = { Blank: undefined; Stack: undefined; Tabs: { table: string }; Modal: undefined };

const RootStack = createStack<RootParams>();

const Blank = () => null;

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
    // Asked after what lies over a screen, and before the container would close it.
    const backKey = onBack(() => {
      const wayOut = wayOutOf();
      wayOut?.();
      return wayOut !== undefined;
    });
    return () => {
      backKey.remove();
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
          {/* Asked for when it is first shown: who isn't signed in needs no tabs. */}
          <RootStack.Screen name="Tabs" getComponent={() => TabSet} />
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
  overlay: { pointerEvents: 'box-none' },
});

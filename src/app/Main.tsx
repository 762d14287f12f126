/*
 * Sets the app up once, as the module is first evaluated, and exports the component that draws it.
 * boot() makes the store before React renders anything, so each mount of Main finds the same store
 * and the state in it. Main then wraps the navigation in gestures, safe area, store and keyboard
 * room, with the chat beside the navigation and the picker host outside the keyboard room. The
 * hasWindow flag lives in the module too, and tells the first mount from later ones.
 */
import { useEffect } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import { initialWindowMetrics, type Metrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { CONFIG } from '@/config/buildConfig';
import { kindOf } from '@/gateway/GatewayError';
import { Navigation } from '@/navigation/Navigation';
import { guardAgainstSecondTaps } from '@/platform/controls/secondTapGuard';
import { showInFrame } from '@/platform/display/frame';
import { GestureRoot } from '@/platform/display/GestureRoot';
import { KeyboardRoom } from '@/platform/display/KeyboardRoom';
import { lockToPortrait } from '@/platform/display/orientation';
import { captureErrorReport, startCrashReporter } from '@/platform/reporting/crashReporter';
import { debugLog } from '@/platform/reporting/debugLog';
import { onUnhandledRejection } from '@/platform/reporting/unhandledRejections';
import type { AppStore } from '@/store/buildStore';
import { addError } from '@/store/slices/error';
import { DataPickerHost } from '@/ui/inputs/DataPickerHost';
import { colors } from '@/ui/theme/colors';
import { loadFonts } from '@/ui/theme/loadFonts';
import { registerTrackingListeners } from './analytics/registerTrackingListeners';
import { ChatHost } from './ChatHost';
import { onWindowRenewed } from './onAppLaunched';
import { startApp } from './startApp';
import { createStoreInstance } from './store';

const log = debugLog('main');

/** What nobody handled replaces every screen by the general error screen. */
const reportUnhandled = (store: AppStore) => (event: { reason: unknown }) => {
  const { reason } = event;
  // Rejections of the kind 'stale' end here, with neither an error screen nor a report.
  if (kindOf(reason) === 'stale') return;
  // Anything can be thrown, not just an Error: a rejection with 'x' reads 'x', one without a
  // reason reads 'undefined'.
  const errorMessage = reason instanceof Error ? reason.message : String(reason);
  store.dispatch(
    addError({ errorCode: 'Unhandled Promise Rejection', statusCode: 500, errorMessage: reason }),
  );
  captureErrorReport({ errorMessage, errorObject: reason });
  // Not the reason itself: a service's answer may hang on it, and phones keep their console.
  console.error('[Unhandled Promise Rejection]', errorMessage);
};

/** A browser knows its edges only after the first drawing. Most have none to keep clear of. */
const noEdges: Metrics = {
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
  frame: { x: 0, y: 0, width: 0, height: 0 },
};

const boot = (): AppStore => {
  showInFrame({ backdrop: colors.blush, shadow: colors.shadow });
  // Early, so that they travel while the rest is set up.
  void loadFonts();
  // The callback names store before the assignment is done. It therefore has to run after
  // createStoreInstance has returned; called any earlier, it would find store not yet set.
  const store = createStoreInstance(() => startApp(store), registerTrackingListeners);
  void startCrashReporter(CONFIG.crashReporter?.dsn);
  log('Booting app....');
  lockToPortrait();
  // Comes after the store because the handler dispatches to it.
  onUnhandledRejection(reportUnhandled(store));
  return store;
};

const store = boot();
const tapGuard = guardAgainstSecondTaps();

/**
 * Kept outside the component, since a ref or state would vanish with the tree that is unmounted.
 */
let hasWindow = false;

export const Main = () => {
  useEffect(() => {
    // On the first mount the flag is still false and is merely set. If the tree is mounted again
    // while the JavaScript lives on, as when Android renews the activity, the flag is true and
    // onWindowRenewed runs with the old store.
    if (hasWindow) void onWindowRenewed(store);
    hasWindow = true;
  }, []);
  return (
    <GestureRoot {...tapGuard} style={styles.root}>
      <StatusBar barStyle="dark-content" />
      <SafeAreaProvider initialMetrics={initialWindowMetrics ?? noEdges}>
        <Provider store={store as unknown as Store}>
          <KeyboardRoom>
            <Navigation />
            <ChatHost />
          </KeyboardRoom>
          <DataPickerHost />
        </Provider>
      </SafeAreaProvider>
    </GestureRoot>
  );
};

const styles = StyleSheet.create({ root: { flex: 1 } });

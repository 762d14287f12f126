import { StyleSheet } from 'react-native';

import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { CONFIG } from '../config/buildConfig';
import { captureErrorReport, startCrashReporter } from '../platform/crashReporter';
import { debugLog } from '../platform/debugLog';
import { GestureRoot } from '../platform/GestureRoot';
import { Navigation } from '../platform/navigation/Navigation';
import { lockToPortrait } from '../platform/orientation';
import { onUnhandledRejection } from '../platform/unhandledRejections';
import type { AppStore } from '../store/buildStore';
import { addError } from '../store/slices/error';
import { DataPickerHost } from '../ui/inputs/DataPickerHost';
import { loadFonts } from '../ui/theme/loadFonts';
import { startApp } from './startApp';
import { createStoreInstance } from './store';

const log = debugLog('main');

/** What nobody handled replaces every screen by the general error screen. */
const reportUnhandled = (store: AppStore) => (event: { reason: unknown }) => {
  const { reason } = event;
  const errorMessage = reason instanceof Error ? reason.message : String(reason);
  store.dispatch(
    addError({ errorCode: 'Unhandled Promise Rejection', statusCode: 500, errorMessage: reason }),
  );
  captureErrorReport({ errorMessage, errorObject: reason });
  console.error('[Unhandled Promise Rejection]', reason);
};

const boot = (): AppStore => {
  const store = createStoreInstance(() => startApp(store));
  void startCrashReporter(CONFIG.crashReporter?.dsn);
  log('Booting app....');
  void loadFonts();
  lockToPortrait();
  onUnhandledRejection(reportUnhandled(store));
  return store;
};

const store = boot();

export const Main = () => (
  <GestureRoot style={styles.root}>
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <Provider store={store as unknown as Store}>
        <Navigation />
        <DataPickerHost />
      </Provider>
    </SafeAreaProvider>
  </GestureRoot>
);

const styles = StyleSheet.create({ root: { flex: 1 } });

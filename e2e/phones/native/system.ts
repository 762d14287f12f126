import type { Fake } from '../phone/device';
import { dimensionsOf } from '../phone/models';

const constants = (values: object) => ({ getConstants: () => values });

/** Linked on a phone, with nothing to answer here. */
const silent = [
  'Appearance',
  'Clipboard',
  'DevSettings',
  'ExceptionsManager',
  'FrameRateLogger',
  'KeyboardObserver',
  'ModalManager',
  'NativeReactNativeFeatureFlagsCxx',
  'RNCWebViewModule',
  'RNGestureHandlerModule',
  'RNSModule',
  'RNSVGRenderableModule',
  'RNSVGSvgViewModule',
  'SoundManager',
  'ToastAndroid',
  'Vibration',
];

export default ((host) => {
  const { platform, version, width, height, insets } = host.model;
  const answer = (value: unknown) => (callback: (value: unknown) => void) => callback(value);
  const accessibility = {
    getCurrentVoiceOverState: answer(false),
    getCurrentReduceMotionState: answer(false),
    isTouchExplorationEnabled: answer(false),
    isReduceMotionEnabled: answer(false),
    // Noted on the disk "spoken", by text.
    announceForAccessibilityWithOptions: (text: string) => host.disk('spoken').set(text, 'announced'),
  };
  const shortcut = host.disk('launch').get('shortcut');
  return {
    modules: {
      ...Object.fromEntries(silent.map((name) => [name, {}])),
      PlatformConstants: constants({
        reactNativeVersion: { major: 0, minor: 85, patch: 3 },
        ...(platform === 'ios'
          ? { osVersion: `${version}.0`, systemName: 'iOS', interfaceIdiom: 'phone' }
          : { Version: version, Release: '16', Model: 'Phone', uiMode: 'normal' }),
      }),
      DeviceInfo: { getConstants: () => ({ Dimensions: dimensionsOf(host.model), isEdgeToEdge: true }) },
      RNCSafeAreaContext: constants({
        initialWindowMetrics: { insets, frame: { x: 0, y: 0, width, height } },
      }),
      StatusBarManager: constants({ HEIGHT: insets.top, DEFAULT_BACKGROUND_COLOR: 0 }),
      SourceCode: constants({ scriptURL: 'file:///app/main.jsbundle' }),
      I18nManager: constants({ isRTL: false, localeIdentifier: 'en_GB' }),
      SettingsManager: constants({ settings: {} }),
      AppState: {
        ...constants({ initialAppState: 'active' }),
        getCurrentAppState: answer({ app_state: 'active' }),
      },
      AccessibilityInfo: accessibility,
      AccessibilityManager: accessibility,
      DeviceEventManager: {
        invokeDefaultBackPressHandler: () => {
          host.wish = 'leave';
        },
      },
      NativeMicrotasksCxx: { queueMicrotask: (run: () => void) => void Promise.resolve().then(run) },
      NativeIdleCallbacksCxx: {
        requestIdleCallback: (run: (deadline: object) => void) =>
          host.clock.after(1, () => run({ didTimeout: false, timeRemaining: () => 50 })),
        cancelIdleCallback: (id: number) => host.clock.cancel(id),
      },
    },
    expoModules: {
      ExponentConstants: {
        manifest: host.manifest,
        executionEnvironment: 'bare',
        statusBarHeight: insets.top,
      },
      ExpoApplication: { applicationId: 'org.example.halvora' },
      ExpoAsset: { downloadAsync: async (url: string) => url },
      ExpoStoreReview: { isAvailableAsync: async () => true, requestReview: async () => {} },
      ExpoQuickActions: {
        // It stays the same over a restart.
        initial: shortcut && JSON.parse(shortcut),
        setItems: async (items: object[]) => void host.disk('shortcuts').set('items', JSON.stringify(items)),
      },
    },
  };
}) satisfies Fake;

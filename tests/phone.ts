/*
 * Stands in for the phone's own abilities, as a table of factories that each build a fake module.
 * The mocks made with `fake` share one list of resets, and the fakes for storage and connectivity
 * keep their state in variables of this module, so that tests can steer and read it through
 * `phone`. `resetPhone` has to run before each test: it restores the mocks' behaviour and empties
 * that state.
 */
import type * as Camera from '@/platform/camera/camera';
import type * as CameraAccess from '@/platform/camera/cameraAccess';
import type * as Connectivity from '@/platform/connectivity';
import type * as Tracking from '@/platform/consent/tracking';
import type * as ModalTurns from '@/platform/display/modalTurns';
import type * as Health from '@/platform/health/healthStore';
import type * as Audio from '@/platform/media/audio';
import type * as Video from '@/platform/media/VideoPlayer';
import type * as Capture from '@/platform/photos/captureView';
import type * as Push from '@/platform/push/push';
import type * as CrashReporter from '@/platform/reporting/crashReporter';
import type * as SecureStore from '@/platform/storage/secureStore';
import type * as AppSettings from '@/platform/system/appSettings';
import type * as ExternalLinks from '@/platform/system/externalLinks';
import type * as QuickActions from '@/platform/system/quickActions';
import type * as Restart from '@/platform/system/restart';
import type * as StoreReview from '@/platform/system/storeReview';
import type * as SystemAlert from '@/platform/system/systemAlert';
import type * as Uuid from '@/platform/uuid';

/**
 * Grows as mocks are made. A factory in `fakes` adds its mocks only when it runs, so a module that
 * is loaded late joins the list then.
 */
const resets: (() => void)[] = [];

/** A mock that behaves like this again at the start of every test. */
const fake = <Args extends unknown[], Result>(behaviour: (...args: Args) => Result) => {
  const mock = jest.fn(behaviour);
  // mockReset drops recorded calls and whatever a test made the mock do, but would leave it
  // without the behaviour given here, so that is put back straight after.
  resets.push(() => mock.mockReset().mockImplementation(behaviour));
  return mock;
};
/**
 * A function and not one shared mock: each use gets a mock of its own, whose calls are counted
 * apart.
 */
const nothing = () => fake((..._args: unknown[]) => {});
const done = () => fake(async (..._args: unknown[]) => {});

/**
 * What secureStore holds. It lives outside the factory so that resetPhone can empty it.
 */
const keychain = new Map<string, string>();
const reachabilityListeners = new Set<(reachability: Connectivity.Reachability) => void>();
let reachability: Connectivity.Reachability = true;

/**
 * This mock and the next are made here and not in their factories, because `phone` reads their
 * calls: the app and the tests must hold the same instance.
 */
const systemAlert = fake((_alert: SystemAlert.SystemAlert) => {});
const captureErrorReport = fake((_report: CrashReporter.ErrorReport) => {});

/**
 * What the phone lends, by the path of its module in `src/platform`. Every test finds these in place: steer
 * one with `jest.mocked(theFunction)`. The test of such a module itself says `jest.unmock`.
 */
export const fakes: Record<string, () => object> = {
  'camera/camera': (): Partial<typeof Camera> => ({ BarcodeCamera: fake(() => null as never) }),
  'camera/cameraAccess': (): typeof CameraAccess => ({
    askForCameraAccess: fake(async () => 'granted' as const),
    hasCameraAccess: fake(async () => true),
  }),
  connectivity: (): typeof Connectivity => ({
    configureReachability: nothing(),
    fetchReachability: fake(async () => reachability),
    subscribeReachability: fake((listener) => {
      reachabilityListeners.add(listener);
      // A new subscriber is told the present state at once, before it has its unsubscribe function
      // in hand.
      listener(reachability);
      return () => void reachabilityListeners.delete(listener);
    }),
  }),
  'consent/tracking': (): typeof Tracking => ({
    getTrackingStatus: fake(async () => 'authorized' as const),
    requestTrackingPermission: fake(async () => 'authorized' as const),
  }),
  // Jest's modals never tell that they have gone.
  'display/modalTurns': (): typeof ModalTurns => ({
    ModalLayer: jest.requireActual('react').createContext(undefined),
    // The modal's own wish goes straight through: it is open as soon as its caller says so, with
    // no layer.
    useModalTurn: (isOpen, onDismiss) => ({
      isOpen,
      layer: undefined as never,
      // Can be called even when the caller gave no onDismiss; it then does nothing.
      onDismiss: () => onDismiss?.(),
    }),
  }),
  'health/healthStore': (): typeof Health => ({
    healthStore: {
      requestAccess: done(),
      hasAskedForAccess: fake(async () => true),
      getWorkouts: fake(async () => []),
      getDailySteps: fake(async () => []),
    },
  }),
  'media/audio': (): typeof Audio => ({
    openAudio: fake((_track, onStatus) => {
      // Each opened track has its own status. Time does not move it: the position changes only
      // through seekTo.
      let status = { isPlaying: false, position: 0, duration: 60, hasFailed: false };
      // Merges the change into the last status and reports the whole synchronously. After play and
      // seekTo(30) the listener has been told of position 0 and then 30, both times with isPlaying
      // true and duration 60.
      const change = (changes: Partial<Audio.AudioStatus>) => {
        status = { ...status, ...changes };
        onStatus(status);
      };
      return {
        play: async () => change({ isPlaying: true }),
        pause: () => change({ isPlaying: false }),
        seekTo: async (position) => change({ position }),
        close: jest.fn(),
      };
    }),
  }),
  'media/VideoPlayer': (): typeof Video => ({ VideoPlayer: 'VideoPlayer' as never }),
  'photos/captureView': (): typeof Capture => ({
    captureView: fake(async () => ({ base64: '/9j/AAAA', uri: 'file:///capture.jpg' })),
  }),
  'push/push': (): typeof Push => ({
    requestPermission: fake(async () => false),
    getToken: fake(async () => null),
    getPermissionStatus: fake(async () => 'undetermined' as const),
    onPushOpened: fake(() => ({ remove: () => {} })),
    takeLaunchPush: fake(async () => undefined),
    clearPushToken: done(),
    onTokenRefresh: fake(() => ({ remove: () => {} })),
  }),
  'reporting/crashReporter': (): typeof CrashReporter => ({
    ...jest.requireActual('@/platform/reporting/crashReporter'),
    captureErrorReport,
    addErrorBreadcrumb: nothing(),
  }),
  'storage/secureStore': (): typeof SecureStore => ({
    secureStore: {
      read: fake(async (key: string) => keychain.get(key) ?? null),
      write: fake(async (key: string, value: string) => void keychain.set(key, value)),
      remove: fake(async (key: string) => void keychain.delete(key)),
    },
  }),
  'system/appSettings': (): typeof AppSettings => ({ openAppSettings: done() }),
  'system/externalLinks': (): typeof ExternalLinks => ({
    canOpenLink: fake(async () => true),
    openWithPhone: done(),
    showInAppBrowser: done(),
  }),
  'system/quickActions': (): typeof QuickActions => ({
    setUpQuickActions: nothing(),
    clearQuickActions: nothing(),
    onQuickActionPress: fake(() => ({ remove() {} })),
    getInitialQuickAction: fake(async () => undefined),
    settleInitialQuickAction: done(),
  }),
  'system/restart': (): typeof Restart => ({ restartApp: done() }),
  'system/storeReview': (): typeof StoreReview => ({ requestReview: done() }),
  'system/systemAlert': (): typeof SystemAlert => ({ systemAlert, isAlertOpen: fake(() => false) }),
  // The arrow keeps `crypto` as the receiver of randomUUID, which a bare reference to the method
  // would lose. Values differ from call to call, so a test that needs a known one must set it.
  uuid: (): typeof Uuid => ({ randomUUID: fake(() => crypto.randomUUID()) }),
};

export const phone = {
  /** The system's alerts shown so far. */
  alerts: () => systemAlert.mock.calls.map(([alert]) => alert),
  /** The names of the crash reports made so far. */
  reports: () => captureErrorReport.mock.calls.map(([{ errorMessage }]) => errorMessage),
  setReachability(next: Connectivity.Reachability) {
    // Set before anyone is told, so that a listener that calls fetchReachability reads the new
    // state.
    reachability = next;
    // Goes through a copy, because a listener may subscribe or unsubscribe while it is told. One
    // added meanwhile has already heard the new state on subscribing and is not told twice.
    for (const listener of [...reachabilityListeners]) listener(next);
  },
};

/**
 * Puts the variables back directly, so no listener hears of the return to reachable. Subscribers
 * from an earlier test are dropped; if they unsubscribe later, that removes nothing.
 */
export const resetPhone = () => {
  for (const reset of resets) reset();
  keychain.clear();
  reachabilityListeners.clear();
  reachability = true;
};

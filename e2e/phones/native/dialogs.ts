import type { Alert, Fake, Host } from '../phone/device';
import type { ViewWatcher } from '../phone/renderer';
import { flatten, isModal, raise, type View } from '../phone/views';

type Texts = { title?: string; message?: string };
const androidButtons = ['buttonNeutral', 'buttonNegative', 'buttonPositive'] as const;
type AndroidAlert = Texts & { cancelable: boolean } & Partial<
    Record<(typeof androidButtons)[number], string>
  >;

/** Android's stand in windows of their own, in any order. */
const androidModals: ViewWatcher = {
  onProps: (view, before) => {
    if (view.props.visible !== false && (!before || before.visible === false)) raise(view, 'onShow');
  },
};

const CLOSING_TIME = 400;
const TURNING_TIME = 600;
const GLANCE = 50;

/** Whether no other page or tab covers the one that holds the view. */
const isInWindow = (view: View, root: View): boolean =>
  root.tag === view.tag ||
  root.children
    .filter(
      ({ props }, index) =>
        props.activityState !== 0 && (root.type !== 'RNSScreenStack' || index === root.children.length - 1),
    )
    .some((child) => isInWindow(view, child));

/** What may be drawn, by the lock. The last one lies on the disk "display". */
const sides: Record<number, string> = { 0: 'any', 3: 'portrait', 5: 'landscape' };

/**
 * Each of iOS's is shown by the one that it stands in, or else by the app's window. Whoever still shows or closes
 * one refuses another for good, and whoever is told to close closes only the one that it shows itself. On a covered
 * screen one isn't shown before the screen is back.
 */
function iosModals({ renderer, clock, problems, disk }: Host) {
  /** With those that each stands in, all by tag. */
  const open = new Map<number, { view: View; around: number[] }>();
  /** By tag, those on covered screens. */
  const unseen = new Set<number>();
  let side = 'portrait';
  let turnedAt = Number.NEGATIVE_INFINITY;

  const compareSides = () => {
    for (const { view } of open.values()) {
      const { supportedOrientations = ['portrait'] } = view.props as { supportedOrientations?: string[] };
      if (side !== 'any' && !supportedOrientations.includes(side))
        problems.push(`iOS ends the app: it is locked to ${side}, in which an open modal can't be drawn`);
    }
  };
  const show = (view: View) => {
    if (!isInWindow(view, renderer.root)) {
      unseen.add(view.tag);
      clock.after(GLANCE, () => {
        const left = unseen.delete(view.tag) && renderer.find(view.tag);
        if (left) show(left);
      });
      return;
    }
    const around = flatten(renderer.root)
      .filter((outer) => isModal(outer) && outer.tag !== view.tag && flatten(outer).includes(view))
      .map(({ tag }) => tag);
    if ([...open.keys()].some((tag) => !around.includes(tag)))
      problems.push('iOS refuses a modal: another, which it doesn’t stand in, is open or still closing');
    open.set(view.tag, { view, around });
    raise(view, 'onShow');
    compareSides();
  };
  const close = (view: View) => {
    if (unseen.delete(view.tag)) {
      if (renderer.find(view.tag)) problems.push('iOS tells nothing of a closed modal that it never showed');
      return;
    }
    if ([...open.values()].some(({ around }) => around.includes(view.tag)))
      problems.push('iOS leaves a modal open: it was closed before the one that stands in it had gone');
    clock.after(view.props.animationType === 'none' ? 0 : CLOSING_TIME, () => {
      open.delete(view.tag);
      const left = renderer.find(view.tag);
      if (left) raise(left, 'onDismiss');
    });
  };

  const watcher: ViewWatcher = {
    onProps: (view, before) => {
      const isVisible = view.props.visible !== false;
      const wasVisible = before !== undefined && before.visible !== false;
      if (isVisible && !wasVisible) show(view);
      if (!isVisible && wasVisible) close(view);
    },
    onGone: (view) => {
      if (view.props.visible !== false) close(view);
    },
  };
  const lockAsync = async (lock: number) => {
    if (clock.now - turnedAt < TURNING_TIME && sides[lock] === side)
      problems.push('The app may stand still for good: it is locked again while it turns');
    if (sides[lock] !== side) turnedAt = clock.now;
    side = sides[lock] ?? 'unknown';
    disk('display').set('side', side);
    compareSides();
  };
  return { watcher, lockAsync };
}

export default ((host) => {
  const { alerts, model, problems } = host;
  const closing = (answer: () => void) => () => {
    alerts.pop();
    answer();
  };
  const show = ({ title = '', message = '' }: Texts, buttons: Alert['buttons'], cancel?: () => void) =>
    alerts.push({
      texts: [title, message],
      buttons: buttons.map(({ text, press }) => ({ text, press: closing(press) })),
      cancel: cancel && closing(cancel),
    });

  const ios = iosModals(host);
  const modals = model.platform === 'ios' ? ios.watcher : androidModals;

  return {
    views: { RCTModalHostView: modals, ModalHostView: modals },
    expoModules: { ExpoScreenOrientation: { lockAsync: ios.lockAsync } },
    modules: {
      AlertManager: {
        alertWithArgs: (
          alert: Texts & { buttons: Record<string, string>[] },
          answer: (id: number) => void,
        ) => {
          const buttons = (alert.buttons.length > 0 ? alert.buttons : [{ 0: 'OK' }]).flatMap(Object.entries);
          show(
            alert,
            buttons.map(([id, text]) => ({ text, press: () => answer(Number(id)) })),
          );
        },
      },
      ActionSheetManager: {
        showActionSheetWithOptions: (sheet: Texts & { options: string[] }, answer: (index: number) => void) =>
          show(
            sheet,
            sheet.options.map((text, index) => ({ text, press: () => answer(index) })),
          ),
      },
      DialogManagerAndroid: {
        getConstants: () =>
          Object.fromEntries([...androidButtons, 'buttonClicked', 'dismissed'].map((name) => [name, name])),
        showAlert: (
          alert: AndroidAlert,
          _onError: unknown,
          answer: (action: string, key?: string) => void,
        ) => {
          const buttons = androidButtons.flatMap((key) => {
            const text = alert[key];
            return text ? { text, press: () => answer('buttonClicked', key) } : [];
          });
          if (alerts.length > 0) problems.push('Android closes an alert unanswered, as another one opens');
          show(alert, buttons, alert.cancelable ? () => answer('dismissed') : undefined);
        },
      },
    },
  };
}) satisfies Fake;

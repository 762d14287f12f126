import type { Script } from 'node:vm';
import type { ScreenId } from '@/config/screenIds';
import { problemsOf } from './checks';
import { dragToEnd, fill, pressBackKey, swipeBack, touch } from './gestures';
import { connectionOf } from './native/connection';
import type { Device, Host } from './phone/device';
import type { EventEmitter } from './phone/expoObjects';
import { launch, renewWindow, resizeWindow } from './phone/launch';
import {
  elementProps,
  isButton,
  isDisabled,
  isInput,
  propAround,
  raise,
  screenOf,
  type View,
} from './phone/views';
import {
  around,
  find,
  isInReach,
  lookAt,
  outline,
  readable,
  type Shown,
  type Target,
  within,
} from './screen';

/** Between two of a member's moves: longer than a button ignores a second press. */
const PAUSE = 700;
const DOUBLE_TAP = 250;
/** After a move a screen lets no other through for as long. */
const HEEDED_AGAIN = 2000;
const PATIENCE = 10_000;

const says = (text: string, target: Target) =>
  [target].flat().every((name) => (typeof name === 'string' ? text.includes(name) : name.test(text)));
const quote = (target: Target) => [target].flat().join(' > ');

/** The member's hands and eyes. Each move waits for its target, lets time pass and checks the screen. */
export class Phone {
  readonly steps: string[] = [];
  readonly screensReached = new Set<string>();
  /** For what a road has to arrange in the native half. */
  host: Host;

  constructor(
    device: Device,
    private bundle: Script,
  ) {
    this.host = launch(device, bundle);
  }

  get platform() {
    return this.host.model.platform;
  }

  /** Presses a button, a button's text, or a button of the system's dialog. */
  async press(target: Target) {
    const press = await this.until(`press ${quote(target)}`, (screen) => {
      const alert = this.host.alerts.at(-1);
      if (alert) return alert.buttons.find(({ text }) => says(text, target))?.press;
      const button = this.control(screen, target, isButton);
      return button && (() => touch(this.host, button));
    });
    await press();
    await this.wait();
  }

  /** Presses a button twice, on a phone where the button `brought` up comes to lie under the finger. */
  async doubleTap(target: Target, brought: Target) {
    const first = await this.until(`double tap ${quote(target)}`, (screen) =>
      this.control(screen, target, isButton),
    );
    const { box } = this.host.renderer.placeOf(first);
    await touch(this.host, first);
    await this.host.clock.advance(DOUBLE_TAP);
    const [second] = find(lookAt(this.host), brought);
    if (!second) throw new Error(`${quote(brought)} did not come up in time`);
    await touch(this.host, second.view, box);
    await this.wait();
  }

  /** Puts the text in place of what the field holds. */
  async type(target: Target, text: string) {
    const input = await this.until(`type "${text}" into ${quote(target)}`, (screen) =>
      this.control(screen, target, isInput),
    );
    await fill(this.host, input, text);
    await this.wait();
  }

  /** The keyboard's return key. */
  async submit(target: Target) {
    const input = await this.until(`submit ${quote(target)}`, (screen) =>
      this.control(screen, target, isInput),
    );
    raise(input, 'onSubmitEditing', { text: readable(input) });
    await this.wait();
  }

  /** Does what a native view would, such as a camera's `onBarcodeScanned`, to the first with that handler. */
  async raise(handler: string, event: object, target: Target = []) {
    const { view } = await this.until(`raise ${handler} ${quote(target)}`, (screen) =>
      find(screen, target)
        .flatMap(within)
        .find((shown) => elementProps(shown.view)[handler]),
    );
    raise(view, handler, event);
    await this.wait();
  }

  async scrollToEnd(target: Target) {
    const list = await this.until(`scroll ${quote(target)}`, (screen) =>
      find(screen, target)
        .flatMap(within)
        .find((shown) => elementProps(shown.view).onScroll),
    );
    await dragToEnd(this.host, list);
    await this.wait();
  }

  /** Waits for it, and answers with its text. */
  see(target: Target): Promise<string> {
    return this.until(`see ${quote(target)}`, (screen) => this.read(screen, target));
  }

  async seeNo(target: Target) {
    await this.until(
      `see no ${quote(target)}`,
      (screen) => this.read(screen, target) === undefined || undefined,
    );
  }

  /** Android's back key, or iOS's swipe from the edge. It is a failure if that leads nowhere in the app. */
  async back() {
    if (await this.tryBack()) return;
    throw new Error(this.platform === 'ios' ? 'No screen can be swiped away' : 'The back key left the app');
  }

  async tryBack(): Promise<boolean> {
    this.steps.push('back');
    const isTaken = this.platform === 'ios' ? swipeBack(this.host) : pressBackKey(this.host);
    await this.wait();
    return isTaken;
  }

  /** For a screen that no control leads to: uses a move that the screen in view was given. */
  async open(move: 'goToPage' | 'showModal', id: ScreenId, passProps: object = {}) {
    const show = await this.until(`open ${id}`, (screen) =>
      within(screen)
        .map(({ view }) => propAround(view, move))
        .find((prop) => typeof prop === 'function'),
    );
    show(id, { passProps });
    await this.wait();
  }

  /** Picks one of the icon's shortcuts while the app runs. */
  async pressShortcut(id: string) {
    this.steps.push(`pick the shortcut "${id}"`);
    const { modules } = this.host.global.expo as { modules: Record<string, EventEmitter | undefined> };
    modules.ExpoQuickActions?.emit('onQuickAction', { id });
    await this.wait(HEEDED_AGAIN);
  }

  /** Ends the app and starts it again; what it has saved stays. */
  async relaunch() {
    this.steps.push('relaunch');
    this.host.emit('appStateDidChange', { app_state: 'background' });
    await this.host.clock.advance(PAUSE);
    this.host = launch(this.host, this.bundle);
    await this.wait();
  }

  /** Android: changes the phone's text size, which closes the app's window and opens another. */
  async changeTextSize() {
    this.steps.push('change the text size');
    renewWindow(this.host);
    await this.wait();
  }

  /** Folds or opens the phone, or drags its window's edge. */
  async resize(width: number) {
    this.steps.push(`make the window ${width} wide`);
    resizeWindow(this.host, width);
    await this.wait();
  }

  async setOnline(isOnline: boolean) {
    this.steps.push(isOnline ? 'go online' : 'go offline');
    this.host.isOnline = isOnline;
    this.host.emit('netInfo.networkStatusDidChange', connectionOf(this.host));
    await this.wait();
  }

  async wait(duration = PAUSE) {
    await this.host.clock.advance(duration);
    if (this.host.wish === 'restart') await this.relaunch();
    const screen = lookAt(this.host);
    for (const { view } of within(screen)) {
      const hasWords = view.type === 'RCTText' || Boolean(view.props.accessibilityLabel);
      const id = hasWords && screenOf(view);
      if (id) this.screensReached.add(id);
    }
    const problems = problemsOf(this.host, screen);
    if (problems.length > 0) throw new Error(problems.join('\n'));
  }

  /** What is on the screen, as text. */
  describe(): string {
    const alerts = this.host.alerts.map(
      ({ texts, buttons }) => `alert "${texts.join(' ')}" [${buttons.map(({ text }) => text).join('] [')}]`,
    );
    return [...alerts, ...outline(lookAt(this.host))].join('\n');
  }

  private async until<T>(step: string, look: (screen: Shown) => T | undefined): Promise<T> {
    this.steps.push(step);
    for (let waited = 0; waited < PATIENCE; waited += 250) {
      const found = look(lookAt(this.host));
      if (found !== undefined) return found;
      await this.wait(250);
    }
    throw new Error(`Waited in vain to ${step}`);
  }

  /** The usable control that the target is, lies in, or holds. */
  private control(screen: Shown, target: Target, isKind: (view: View) => boolean): View | undefined {
    if (this.host.alerts.length > 0) return undefined;
    return find(screen, target)
      .flatMap((shown) => [shown, ...within(shown), ...around(shown)].find(({ view }) => isKind(view)) ?? [])
      .find((shown) => !isDisabled(shown.view) && isInReach(screen, shown))?.view;
  }

  private read(screen: Shown, target: Target): string | undefined {
    const inAlert = this.host.alerts.at(-1)?.texts.find((text) => says(text, target));
    const [shown] = find(screen, target);
    return inAlert ?? (shown && readable(shown.view));
  }
}

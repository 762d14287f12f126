import type { Host } from './phone/device';
import type { Box } from './phone/layout';
import { isModal, raise, type View } from './phone/views';
import { lookAt, type Shown, within } from './screen';

const MOMENT = 50;

export async function touch({ renderer, clock }: Host, view: View, at?: Box) {
  renderer.touch(view, 'topTouchStart', at);
  await clock.advance(MOMENT);
  renderer.touch(view, 'topTouchEnd', at);
}

export async function fill({ clock }: Host, input: View, text: string) {
  const { maxLength, mostRecentEventCount } = input.props;
  raise(input, 'onFocus');
  await clock.advance(MOMENT);
  raise(input, 'onChange', {
    text: text.slice(0, Number(maxLength) || undefined),
    eventCount: Number(mostRecentEventCount ?? 0) + 1,
  });
  await clock.advance(MOMENT);
  raise(input, 'onBlur');
}

export async function dragToEnd({ clock }: Host, { view, box, children }: Shown) {
  const contentSize = children.at(-1)?.box ?? box;
  const x = Math.max(contentSize.width - box.width, 0);
  const y = Math.max(contentSize.height - box.height, 0);
  const event = { contentOffset: { x, y }, contentSize, layoutMeasurement: box, velocity: { x: 0, y: 0 } };
  for (const phase of [
    'ScrollBeginDrag',
    'ScrollEndDrag',
    'MomentumScrollBegin',
    'Scroll',
    'MomentumScrollEnd',
  ]) {
    raise(view, `on${phase}`, event);
    await clock.advance(MOMENT);
  }
}

/** False if the key has left the app. */
export function pressBackKey(host: Host): boolean {
  const { view } = lookAt(host);
  const alert = host.alerts.at(-1);
  host.wish = undefined;
  if (alert) alert.cancel?.();
  else if (isModal(view)) raise(view, 'onRequestClose');
  else host.emit('hardwareBackPress');
  return host.wish !== 'leave';
}

/** False if no screen follows the finger. */
export function swipeBack(host: Host): boolean {
  const stack = within(lookAt(host)).findLast(
    ({ view }) => view.type === 'RNSScreenStack' && view.children.length > 1,
  );
  const top = stack?.view.children.at(-1);
  if (!top || top.props.gestureEnabled === false || host.alerts.length > 0) return false;
  raise(top, top.props.preventNativeDismiss ? 'onNativeDismissCancelled' : 'onDismissed', {
    dismissCount: 1,
  });
  return true;
}

import type { Host } from './phone/device';
import type { Box } from './phone/layout';
import {
  flatten,
  isButton,
  isDisabled,
  isInput,
  isModal,
  isRawText,
  isScrollView,
  isText,
  textOf,
  type View,
} from './phone/views';

/** A view that the member can see, or scroll to. */
export type Shown = {
  view: View;
  box: Box;
  parent: Shown | undefined;
  /** The outermost scroll view around it. */
  scroller: Shown | undefined;
  children: Shown[];
};

/** A test id, a spoken label, or a text. In a list, each is looked for inside the one before. */
export type Target = string | RegExp | (string | RegExp)[];

export const within = (shown: Shown): Shown[] => flatten(shown);
export const around = (shown: Shown | undefined): Shown[] => (shown ? [shown, ...around(shown.parent)] : []);
export const holds = (box: Box, x: number, y: number) =>
  x >= box.x && x < box.x + box.width && y >= box.y && y < box.y + box.height;

const overlaps = (a: Box, b: Box) =>
  a.x <= b.x + b.width && b.x <= a.x + a.width && a.y < b.y + b.height && b.y <= a.y + a.height;

const isDrawn = (view: View) =>
  view.props.display !== 'none' &&
  view.props.activityState !== 0 &&
  view.type !== 'RCTInputAccessoryView' &&
  !isRawText(view);

/** What is in view, in the order of drawing: the top screen of each stack, or else the top modal. */
export function lookAt({ renderer }: Host): Shown {
  const window = renderer.placeOf(renderer.root).box;
  const visit = (view: View, parent: Shown | undefined): Shown => {
    const scroller = parent?.scroller ?? (parent && isScrollView(parent.view) ? parent : undefined);
    const { box } = renderer.placeOf(view);
    const shown: Shown = { view, box, parent, scroller: isModal(view) ? undefined : scroller, children: [] };
    const only = view.type === 'RNSScreenStack' ? view.children.length - 1 : renderer.onlyChild.get(view.tag);
    shown.children = view.children
      .filter((_child, index) => index === (only ?? index))
      .filter(isDrawn)
      .sort((a, b) => Number(a.props.zIndex ?? 0) - Number(b.props.zIndex ?? 0))
      .map((child) => visit(child, shown))
      .filter((child) => child.scroller || child.children.length > 0 || overlaps(child.box, window));
    return shown;
  };
  const all = visit(renderer.root, undefined);
  const modal = within(all).findLast(({ view }) => isModal(view));
  return modal ? Object.assign(modal, { parent: undefined }) : all;
}

/** The view that a finger meets at a point. */
function hit(shown: Shown, x: number, y: number): Shown | undefined {
  const { pointerEvents, overflow } = shown.view.props;
  const isInside = holds(shown.box, x, y);
  if (pointerEvents === 'none' || (!isInside && (overflow === 'hidden' || overflow === 'scroll'))) return;
  for (const child of pointerEvents === 'box-only' ? [] : shown.children.toReversed()) {
    const found = hit(child, x, y);
    if (found) return found;
  }
  return isInside && pointerEvents !== 'box-none' ? shown : undefined;
}

/** Whether a finger can get at it; at its scroll view, if it is in one. */
export function isInReach(screen: Shown, shown: Shown): boolean {
  if (around(shown).some(({ view }) => view.props.pointerEvents === 'none')) return false;
  const goal = shown.scroller ?? around(shown).findLast(({ view }) => isText(view)) ?? shown;
  const { x, y, width, height } = goal.box;
  return [0.5, 0.1, 0.9].some((part) =>
    around(hit(screen, x + width * part, y + height * part)).includes(goal),
  );
}

/** Without the icon font's letters. */
export const readable = (view: View) =>
  textOf(view)
    .replace(/\p{Co}/gu, '')
    .replace(/\s+/g, ' ')
    .trim();

/** What a view is called by: its test id, spoken label, placeholder and own text. */
export const namesOf = (view: View): string[] => {
  const { testID, accessibilityLabel, placeholder } = view.props;
  const names = [testID, accessibilityLabel, placeholder, (isText(view) || isInput(view)) && readable(view)];
  return [...new Set(names)].filter((name): name is string => typeof name === 'string' && name !== '');
};

/** Those that have the whole name; without any, those whose words hold it. */
export function find(screen: Shown, target: Target): Shown[] {
  return [target].flat().reduce<Shown[]>(
    (scopes, name) => {
      const all = scopes.flatMap(within);
      const where = (test: (text: string, view: View) => boolean) =>
        all.filter(({ view }) => namesOf(view).some((text) => test(text, view)));
      if (typeof name !== 'string') return where((text) => name.test(text));
      const whole = where((text) => text === name);
      return whole.length > 0
        ? whole
        : where((text, view) => text !== view.props.testID && text.includes(name));
    },
    [screen],
  );
}

/** The screen as lines of text, for whoever reads a failure. */
export function outline(screen: Shown, shown = screen, indent = ''): string[] {
  const { view } = shown;
  const kind = isInput(view) ? 'input' : isButton(view) ? 'button' : '';
  const names = namesOf(view).map((name) => (name === view.props.testID ? `#${name}` : `"${name}"`));
  const state = kind && (isDisabled(view) ? '(disabled)' : !isInReach(screen, shown) && '(covered)');
  const line = [kind, ...names, state].filter(Boolean).join(' ');
  const inner = shown.children.flatMap((child) => outline(screen, child, line ? `${indent}  ` : indent));
  return line ? [indent + line, ...inner] : inner;
}

import type { Host } from './phone/device';
import {
  flatten,
  isButton,
  isInput,
  isRawText,
  isScrollView,
  isText,
  screenOf,
  textOf,
  type View,
} from './phone/views';
import { around, holds, namesOf, readable, type Shown, within } from './screen';

const brokenValue = /\b(undefined|NaN|Invalid Date)\b|\[object Object\]/;
const errorScreen = 'Well, this is embarrassing';

/** Text outside a `Text`, which a browser draws and a phone doesn't. */
const strayTexts = (root: View) =>
  flatten(root)
    .filter((view) => !isText(view) && !isInput(view))
    .flatMap(({ children }) => children.filter(isRawText))
    .map((view) => `Raw text outside a text node in ${screenOf(view)}: "${textOf(view)}"`);

/** A drawing with such a length or path stays empty, or ends the app. */
const brokenLengths = (root: View) =>
  flatten(root).flatMap((view) =>
    Object.entries(view.props)
      .filter(([, value]) => Number.isNaN(value) || (typeof value === 'string' && /\bNaN\b/.test(value)))
      .map(([name]) => `${view.type} in ${screenOf(view)} has no number in "${name}"`),
  );

const badWords = (words: string[]) =>
  words.flatMap((text) => {
    if (text.includes(errorScreen)) return 'The error screen is shown';
    return brokenValue.test(text) ? `A broken value is shown: "${text}"` : [];
  });

/** Where what a button draws is, as the button itself may reach under a bar and pad itself. */
function contentOf(button: Shown) {
  const boxes = within(button).flatMap(({ box, children }) => (children.length === 0 ? box : []));
  const top = Math.min(...boxes.map(({ y }) => y));
  const bottom = Math.max(...boxes.map(({ y, height }) => y + height));
  return { x: button.box.x + button.box.width / 2, y: (top + bottom) / 2, bottom };
}

/** How far the scroll views around it can lift it. */
const liftOf = (shown: Shown) =>
  around(shown)
    .filter(({ view }) => isScrollView(view))
    .reduce((sum, { box, children }) => {
      const content = children.at(-1)?.box ?? box;
      return sum + Math.max(content.height - box.height, 0);
    }, 0);

function hiddenButtons(all: Shown[], { height, insets }: Host['model']) {
  const bar = all.findLast(
    ({ view, box }) => view.props.accessibilityRole === 'tablist' && box.y + box.height >= height - 1,
  );
  const coverOf = (button: Shown) => {
    const { x, y, bottom } = contentOf(button);
    const isBelowBar = bar && all.indexOf(button) < all.indexOf(bar);
    if (isBelowBar && holds(bar.box, x, y - liftOf(button))) return 'the tab bar';
    if (button.scroller || y < 0 || y > height) return undefined;
    if (y < insets.top) return 'the status bar';
    return bottom > height - insets.bottom ? 'the bottom inset' : undefined;
  };
  return all
    .filter(({ view }) => isButton(view))
    .flatMap((button) => {
      const cover = coverOf(button);
      return cover
        ? `The button "${readable(button.view) || namesOf(button.view)[0]}" lies under ${cover}`
        : [];
    });
}

/** Texts that can't be scrolled up from under the system's bar. */
function sunkenTexts(all: Shown[], { height, insets }: Host['model']) {
  const end = height - insets.bottom;
  return all.flatMap((shown) => {
    const bottom = shown.box.y + shown.box.height - liftOf(shown);
    const isSunken = shown.scroller && isText(shown.view) && bottom > end + 1 && bottom <= height;
    return isSunken && readable(shown.view) ? `"${readable(shown.view)}" ends under the bottom inset` : [];
  });
}

/** A row that is dragged sideways may go on beyond the window. */
const isMovable = ({ view, box, children }: Shown) =>
  Boolean(view.props.transform) || (isScrollView(view) && (children.at(-1)?.box.width ?? 0) > box.width);

/** Texts and buttons that the window's sides cut off. */
const cutOff = (all: Shown[], { width }: Host['model']) =>
  all
    .filter(({ view, box }) => (isButton(view) || isText(view)) && (box.x < 0 || box.x + box.width > width))
    .filter((shown) => !around(shown).some(isMovable))
    .map(({ view, box }) => `"${readable(view)}" reaches from ${box.x} to ${box.x + box.width} of ${width}`);

/** All that is wrong now, or has gone wrong since the last look. */
export function problemsOf(host: Host, screen: Shown): string[] {
  const all = within(screen);
  const words = all.flatMap(({ view }) => namesOf(view).filter((name) => name !== view.props.testID));
  const problems = [
    ...host.problems.splice(0),
    ...strayTexts(host.renderer.root),
    ...brokenLengths(host.renderer.root),
    ...badWords([...words, ...host.alerts.flatMap(({ texts }) => texts)]),
    ...hiddenButtons(all, host.model),
    ...cutOff(all, host.model),
    ...sunkenTexts(all, host.model),
  ];
  return [...new Set(problems)];
}

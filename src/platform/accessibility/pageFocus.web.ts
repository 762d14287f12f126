import type { KeyboardEvent } from 'react';
import type { HostInstance, ViewProps } from 'react-native';

const scrollingKeys = ['PageDown', 'PageUp', 'End', 'Home', 'ArrowDown', 'ArrowUp', ' '];

let pageInView: HTMLElement | undefined;
/** For each page what had the focus last: usually what led away from it. */
const openers = new WeakMap<HTMLElement, HTMLElement>();

const focus = (element: HTMLElement) => element.focus({ preventScroll: true });

/**
 * Puts the focus at the top of the page in view, unless it is somewhere in it: a browser leaves it behind with
 * what has gone, and a screen reader, the tab key and the scrolling keys with it.
 */
export const enterPageAnew = (): void => {
  if (!pageInView || pageInView.contains(document.activeElement)) return;
  pageInView.tabIndex = -1;
  pageInView.style.outline = 'none';
  focus(pageInView);
};

/** For a page that comes into view. The focus returns to where it was, but opens no keyboard for a field. */
export const enterPage = (page: HostInstance | null): void => {
  const isFirst = !pageInView;
  pageInView = (page as unknown as HTMLElement | null) ?? undefined;
  // No page has gone that could have taken the focus along, and asking for it lays out a splash in vain.
  if (isFirst) return;
  const opener = pageInView && openers.get(pageInView);
  if (opener && !opener.matches('input, textarea') && !pageInView?.contains(document.activeElement))
    focus(opener);
  enterPageAnew();
};

/** The first that can scroll is the page's own content. */
const scrollerIn = (page: HTMLElement) =>
  [...page.querySelectorAll<HTMLElement>('div')].find(
    (part) => part.scrollHeight > part.clientHeight && /auto|scroll/.test(getComputedStyle(part).overflowY),
  );

export const pageFocusProps = {
  onFocus: ({ target, currentTarget }: { target: HTMLElement; currentTarget: HTMLElement }) => {
    // Dialogs report here, too, but lie elsewhere.
    if (target !== currentTarget && currentTarget.contains(target)) openers.set(currentTarget, target);
  },
  // Keys scroll what holds the focus, never what lies in it.
  onKeyDown: ({ key, target, currentTarget }: KeyboardEvent<HTMLElement>) => {
    const scroller = target === currentTarget && scrollingKeys.includes(key) && scrollerIn(currentTarget);
    if (!scroller) return;
    scroller.tabIndex = -1;
    scroller.style.outline = 'none';
    focus(scroller);
  },
} as unknown as ViewProps;

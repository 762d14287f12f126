const SPACE = ' ';

const keys: Partial<Record<string, string>> = {
  link: 'Enter',
  checkbox: SPACE,
  radio: SPACE,
  spinbutton: SPACE,
  switch: SPACE,
  tab: SPACE,
};

/**
 * The library leaves links to anchors, which ours aren't, and answers the space bar on buttons only. The key's
 * own effect is kept back: it would scroll the page or press the button of a question that opens.
 */
export const pressByKeyboard = (): void =>
  document.addEventListener(
    'keydown',
    (event) => {
      const { target, key, repeat } = event;
      if (!(target instanceof HTMLElement) || target.matches('a, input')) return;
      if (keys[target.getAttribute('role') ?? ''] !== key) return;
      event.preventDefault();
      if (!repeat && target.getAttribute('aria-disabled') !== 'true') target.click();
    },
    true,
  );

/** Runs in the page. React tells its developer tools of every drawing, in a production build too. */
export function watchRedraws() {
  const DID_RENDER = 1;
  globalThis.redrawn = [];
  const visit = (fiber) => {
    const before = fiber.alternate;
    if (fiber.flags & DID_RENDER || (!before && typeof fiber.type === 'function')) {
      let host = fiber;
      while (host && !(host.stateNode instanceof Element)) host = host.child;
      if (host) globalThis.redrawn.push(host.stateNode);
    }
    if (fiber.child === before?.child) return;
    for (let child = fiber.child; child; child = child.sibling) visit(child);
  };
  globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_renderer, root) => globalThis.isWatching && visit(root.current),
  };
}

/** How many of the selector's elements had something drawn again during `act`, and how many components in all. */
export async function countRedraws(page, selector, act) {
  await page.evaluate('isWatching = true; redrawn = []');
  await act();
  await page.waitForTimeout(1000);
  return page.evaluate((wanted) => {
    globalThis.isWatching = false;
    const holders = globalThis.redrawn.map((element) => element.closest(wanted)).filter(Boolean);
    return { count: new Set(holders).size, components: globalThis.redrawn.length };
  }, selector);
}

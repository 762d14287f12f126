import { container } from './layer';
import { findPage, keyOf, pages } from './state';

/** The component ids that a screen can pop back to. */
export const screensBelow = (componentId: string): string[] => {
  const root = container.getRootState();
  const place = root && findPage(root, componentId);
  const routes = place?.stack.routes.slice(0, place.index) ?? [];
  return routes.flatMap((route) => pages.get(keyOf(route))?.componentId ?? []);
};

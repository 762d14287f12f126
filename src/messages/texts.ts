import type { featureAreas } from './featureAreas';
import { type Area, featureAreasAtHand } from './featureTexts';
import { controls } from './texts/controls';
import { general } from './texts/general';
import { shell } from './texts/shell';
import { signIn } from './texts/signIn';

/** All that start-up, the landing page and the error and offline screens may say. */
export const startAreas = [() => shell, () => signIn, () => controls, () => general] as const;

type Merged<Areas extends readonly unknown[], Result = unknown> = Areas extends readonly [
  () => infer Area,
  ...infer Others,
]
  ? Merged<Others, Result & Area>
  : Result;

/** Every text by its key, as the compiler sees it. */
export type Texts = Merged<[...typeof startAreas, ...typeof featureAreas]>;

/** Looks through the areas one by one: merging them, or reading them all, would cost every start-up. */
export function findText(key: string): string | undefined {
  const holds = (area: Area) => Object.hasOwn(area(), key);
  const found: Area | undefined = startAreas.find(holds) ?? featureAreasAtHand().find(holds);
  return found?.()[key];
}

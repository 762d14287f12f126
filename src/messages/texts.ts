import { account } from './texts/account';
import { activity } from './texts/activity';
import { community } from './texts/community';
import { contactUs } from './texts/contactUs';
import { content } from './texts/content';
import { controls } from './texts/controls';
import { food } from './texts/food';
import { general } from './texts/general';
import { home } from './texts/home';
import { learning } from './texts/learning';
import { moderation } from './texts/moderation';
import { movessa } from './texts/movessa';
import { planner } from './texts/planner';
import { profile } from './texts/profile';
import { profileBuilding } from './texts/profileBuilding';
import { progress } from './texts/progress';
import { recipes } from './texts/recipes';
import { registration } from './texts/registration';
import { rejoining } from './texts/rejoining';
import { shell } from './texts/shell';
import { signIn } from './texts/signIn';
import { validation } from './texts/validation';
import { wearables } from './texts/wearables';
import { weighIn } from './texts/weighIn';
import { zetsEstimator } from './texts/zetsEstimator';

/** What the first screens say comes first: an area is read only when those before it lack a key. */
export const areas = [
  () => shell,
  () => signIn,
  () => controls,
  () => general,
  () => account,
  () => activity,
  () => community,
  () => contactUs,
  () => content,
  () => food,
  () => home,
  () => learning,
  () => moderation,
  () => movessa,
  () => planner,
  () => profile,
  () => profileBuilding,
  () => progress,
  () => recipes,
  () => registration,
  () => rejoining,
  () => validation,
  () => wearables,
  () => weighIn,
  () => zetsEstimator,
] as const;

type Merged<Areas extends readonly unknown[], Result = unknown> = Areas extends readonly [
  () => infer Area,
  ...infer Others,
]
  ? Merged<Others, Result & Area>
  : Result;

/** Every text by its key, as the compiler sees it. */
export type Texts = Merged<typeof areas>;

const inTurn: ReadonlyArray<() => Readonly<Record<string, string>>> = areas;

/** Looks through the areas one by one: merging them, or reading them all, would cost every start-up. */
export function findText(key: string): string | undefined {
  return inTurn.find((area) => Object.hasOwn(area(), key))?.()[key];
}

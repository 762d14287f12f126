import { account } from './texts/account';
import { activity } from './texts/activity';
import { community } from './texts/community';
import { contactUs } from './texts/contactUs';
import { content } from './texts/content';
import { food } from './texts/food';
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
import { validation } from './texts/validation';
import { wearables } from './texts/wearables';
import { weighIn } from './texts/weighIn';
import { zetsEstimator } from './texts/zetsEstimator';

/** What the features say. */
export const featureAreas = [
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

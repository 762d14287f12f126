// Never run: the compiler fails here when one of these mistakes is no longer refused.
import { screenIds } from '@/config/screenIds';
import type { ScreenProps } from './localeAndNavigation';
import * as moves from './moves';
import type { FeatureScreens } from './screens';

declare const { goToPage, showModal }: ScreenProps;
declare const either: typeof screenIds.PUBLIC | typeof screenIds.VITTARA_VIEW;
const { VITTARA_VIEW, PLANNER_BANNER, LOGOUT } = screenIds;
const activeDay = '2026-01-05';

goToPage(VITTARA_VIEW, { passProps: { activeDay, uniqueId: '1' } }, false);
// @ts-expect-error no properties
goToPage(VITTARA_VIEW);
// @ts-expect-error a needed property is missing
goToPage(VITTARA_VIEW, { passProps: { items: [] } });
// @ts-expect-error a misspelt property
showModal(VITTARA_VIEW, { passProps: { activeDay, itmes: [] } });
// @ts-expect-error a property for a screen that takes none
showModal(screenIds.PUBLIC, { passProps: { activeDay } });
// @ts-expect-error one of the two needs a day
goToPage(either);
// @ts-expect-error an id without a screen
goToPage(LOGOUT);

export const outsideScreens = () => [
  // @ts-expect-error a property of the wrong type
  moves.goToPage('', VITTARA_VIEW, { passProps: { activeDay: 5 } }),
  // @ts-expect-error a modal without its properties
  moves.showModal(VITTARA_VIEW),
  // @ts-expect-error a root without its properties
  moves.goToSingleScreen(VITTARA_VIEW),
  // @ts-expect-error this root can't be given any
  moves.setNavigationRoot({ page: VITTARA_VIEW }),
  // @ts-expect-error a stack's root without its properties
  moves.setNavigationStackRoot({ page: VITTARA_VIEW }),
  // @ts-expect-error an overlay without its properties
  moves.showOverlay(PLANNER_BANNER),
];

// @ts-expect-error a component that wants more than its screen is opened with
export const greedy: FeatureScreens<'planner'>['PLANNER'] = (_: { activeDay: string }) => null;

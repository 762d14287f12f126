import type { Page } from '@playwright/test';
import { screenIds } from '@/config/screenIds';
import { expect, startAs, test } from './club';

type Moves = { showModal?: (id: string, options: object) => void };
type Fiber = { return?: Fiber; memoizedProps?: { value?: Moves } };

/** By the moves that React's tree hands to the screen of this control, so that the app needs no door for it. */
const openFrom = (page: Page, testId: string, id: string, props: object) =>
  page.getByTestId(testId).evaluate(
    (control, { id, props }) => {
      let fiber: Fiber | undefined = Object.entries(control).find(([key]) =>
        key.startsWith('__reactFiber'),
      )?.[1];
      while (fiber && !fiber.memoizedProps?.value?.showModal) fiber = fiber.return;
      fiber?.memoizedProps?.value?.showModal?.(id, { passProps: props });
    },
    { id, props },
  );

const othersPost = { type: 'post', data: { id: 1 }, authorId: 1, navigationFuncs: {} };

/** No control opens these in a browser. */
const screens = [
  [screenIds.ADD_COMMITMENT, 'online', {}, 'How much weight would you love to lose next week?'],
  [screenIds.APPLE_PERMISSIONS, 'online', {}, 'Connect to Apple Health'],
  [screenIds.COMMUNITY_INTERACTION, 'online', othersPost, 'Report post'],
  [screenIds.INACTIVE_MEMBER, 'online', { title: 'Profile' }, 'This member is no longer available.'],
  [screenIds.ONLINE_PRE_REGISTRATION, 'visitor', {}, 'Nice to meet you!'],
  [screenIds.GROUP_REGISTRATION_CARD_CHECK, 'visitor', {}, 'Group members register here'],
] as const;

for (const [id, who, props, text] of screens) {
  test(`${id} opens by its id`, async ({ page, club }) => {
    if (who === 'visitor') await page.goto(club.app);
    else await startAs(page, club, who);
    await openFrom(page, who === 'visitor' ? 'LoginButton' : 'ProfileAvatar', id, props);
    await expect(page.getByText(text).first()).toBeVisible();
  });
}

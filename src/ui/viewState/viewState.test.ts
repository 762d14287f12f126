import { LOCATION_CHANGE } from '@/store/slices/routeHistory';
import type { StoreAction } from '@/store/types';
import { deepLinksReducer, registerDeepLinks } from './deepLinks';
import { headerReducer, notificationMenuToggle, profileMenuToggle } from './header';

test.each<[string, StoreAction, string[]]>([
  ['its own button', profileMenuToggle(), []],
  ['another menu', notificationMenuToggle(), ['showNotificationDropdown']],
  ['another screen', { type: LOCATION_CHANGE }, []],
])('an open header menu is closed by %s', (_name, action, open) => {
  const opened = headerReducer(undefined, profileMenuToggle());
  expect(opened.showProfileMenu).toBe(true);
  const flags = Object.entries(headerReducer(opened, action));
  expect(flags.filter(([, isOn]) => isOn).map(([name]) => name)).toEqual(open);
});

test("a route's deep links add up", () => {
  const first = deepLinksReducer(undefined, registerDeepLinks({ currentRoute: 'faq', a: 1 }));
  expect(deepLinksReducer(first, registerDeepLinks({ currentRoute: 'faq', b: 2 }))).toEqual({
    faq: { a: 1, b: 2 },
  });
});

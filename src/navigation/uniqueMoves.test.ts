import { screenIds } from '@/config/screenIds';
import { componentIdOf } from './moves';
import { addTo, pages } from './state';
import { navigateToProfileWithUniqueId, uniqueIdFor } from './uniqueMoves';

const { USER_PROFILE } = screenIds;
const show = (uniqueId: string) =>
  addTo(pages, {
    componentId: componentIdOf(USER_PROFILE, uniqueId),
    name: USER_PROFILE,
    passProps: {},
    options: {},
  });

beforeEach(() => {
  pages.clear();
  jest.spyOn(Math, 'random').mockReturnValue(0.99);
});
afterEach(() => jest.restoreAllMocks());

test.each([
  ['the drawn number', ['bob3'], 'ann3'],
  ['the next free one', ['ann3', 'ann1'], 'ann2'],
  ['a higher one when all are shown', ['ann1', 'ann2', 'ann3'], 'ann4'],
])('a unique id ends in %s', (_name, shown, uniqueId) => {
  shown.forEach(show);
  expect(uniqueIdFor(USER_PROFILE, 'ann', 3)).toBe(uniqueId);
});

test("a profile opened from itself gets another id, and the caller's properties win", () => {
  const goToPage = jest.fn();
  show('ann90');
  navigateToProfileWithUniqueId(goToPage, 'ann', { recordingScreenName: 'Own' });
  expect(goToPage).toHaveBeenCalledWith(USER_PROFILE, {
    passProps: { userId: 'ann', uniqueId: 'ann1', recordingScreenName: 'Own' },
  });
});

import { openApp } from '@tests/harness';
import type { DayTotals } from '@/common/diary/records';
import { useAllowanceWarning } from './useAllowanceWarning';
import { checkZetLimit } from './zetAllowance';

test.each([
  [14, 'unmarked', 'added', undefined],
  [15, 'unmarked', 'added', 'warn'],
  [16, 'unmarked', 'added', 'warn'],
  [16, 'unmarked', 'nothing added', undefined],
  [16, 'marked', 'added', undefined],
  [14, 'marked', 'nothing added', 'unmark'],
])('%p of 15 Zets, date %s, %s: %s', (totalZetsForDay, mark, added, step) =>
  expect(
    checkZetLimit({ totalZetsForDay, totalAvailableZets: 15 }, mark === 'marked', added === 'added'),
  ).toBe(step),
);

test('a day that fell below its allowance may be warned of anew', () => {
  const totals = { totalZetsForDay: 14, totalAvailableZets: 15 } as DayTotals;
  const props = {
    activeDay: '2026-12-26',
    dayTotal: totals,
    maxZetWarnings: ['2026-12-26'],
    itemAdded: false,
    resetItemAdded: jest.fn(),
    updateMaxZetModal: jest.fn(),
    removeMaxZetModal: jest.fn(),
  };
  openApp().renderHook(() => useAllowanceWarning(props, true));
  expect(props.removeMaxZetModal).toHaveBeenCalledWith('2026-12-26');
});

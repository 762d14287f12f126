/*
 * Renders the top bar for an addable current week, presses its weigh-in button and checks which
 * modal was asked for, once with and once without pregnancy.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { openApp } from '@tests/harness';
import { screenIds } from '@/config/screenIds';
import { UnitSystem } from '@/config/unitSystem';
import type { Measures } from '../measures';
import { DEFAULT_OBJECT } from '../slots';
import { TopBarContainer } from './TopBarContainer';

test.each([
  [false, screenIds.WEIGH_IN],
  [true, screenIds.PREGNANT_WEIGH_IN],
])('pregnant: %s, the chart leads to %s', (isPregnant, target) => {
  const { navigation } = openApp().render(
    <TopBarContainer
      isPregnant={isPregnant}
      slot={{ ...DEFAULT_OBJECT, isCurrentWeek: true, canAdd: true }}
      weights={{}}
      weightUnit={UnitSystem.IMPERIAL}
      measures={{ topBarHeight: 100, isUpright: true } as Measures}
      onClose={jest.fn()}
    />,
  );
  fireEvent.press(screen.getByText('Weigh in'));
  // Only the screen id, the first argument of the first call, is compared. If no modal was opened,
  // the value is undefined and the comparison fails.
  expect(navigation.showModal.mock.calls[0]?.[0]).toBe(target);
});

import { fireEvent, screen } from '@testing-library/react-native';
import { renderInScreen } from '@tests/harness';
import type { ComponentProps, ReactElement } from 'react';
import { AwardModalCard } from '@/activity/awardCards/AwardModalCard';
import { ModalDatePicker } from '@/ui/inputs/ModalDatePicker';
import { StartDateContainer } from '@/weighin/journey/StartDate';
import { BuildProfileGroupDetails } from './build/steps/BuildProfileGroupDetails';
import { StartDay } from './restart/StartDay';

const evening = new Date(2026, 2, 5, 22);
const morning = new Date(2026, 2, 6, 8);

const sleepWith = (draw: () => ReactElement) => {
  jest.useFakeTimers({ now: evening });
  const { rerender } = renderInScreen(draw());
  jest.setSystemTime(morning);
  rerender(draw());
};
const setFieldValue = jest.fn();
const form = { values: {}, errors: {}, touched: {}, setFieldValue } as never;
const place = { page: 0, amount: 1, isModal: true };
const restart = { variant: 'restart', item: { activityGoalType: 2 } } as ComponentProps<
  typeof AwardModalCard
>;

test.each<[string, () => ReactElement]>([
  ['a new journey', () => <StartDateContainer place={place} handleNext={jest.fn()} />],
  ['a journey’s restart', () => <StartDay form={form} />],
  ['a group’s new member', () => <BuildProfileGroupDetails formState={form} />],
  ['an award', () => <AwardModalCard {...restart} />],
])('%s can begin today on a screen that was opened yesterday', (_what, draw) => {
  sleepWith(draw);
  expect(screen.UNSAFE_getByType(ModalDatePicker).props.maximumDate).toEqual(morning);
});

test('who joined a group “today” didn’t join it on the evening on which she was asked', () => {
  sleepWith(() => <BuildProfileGroupDetails formState={form} />);
  fireEvent.press(screen.getByTestId('GroupDetailsToday'));
  expect(setFieldValue).toHaveBeenCalledWith('dateJoinedGroupUTC', morning.toISOString());
});

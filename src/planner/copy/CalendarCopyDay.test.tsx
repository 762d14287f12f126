import { fireEvent, screen } from '@testing-library/react-native';
import { planDay } from '@tests/diary';
import { club, openAppAs, settle } from '@tests/harness';
import { getUserMealCategories } from '@/common/diary/mealCategoryActions';
import { CalendarCopyDayContainer } from './CalendarCopyDayContainer';

const press = async (text: string, place = 0) => {
  jest.spyOn(performance, 'now').mockReturnValue(performance.now() + 1000);
  fireEvent.press(screen.getAllByText(text)[place] as never);
  await settle();
};

test('a copy that is cancelled before the day has been read replaces nothing, and can be begun again', async () => {
  const { store, memberId, ...app } = await openAppAs('group');
  planDay(memberId, '2024-06-03', ['Apple']);
  await store.dispatch(getUserMealCategories());
  const mealCategories = store.getState().entities.mealCategory as never;
  await app.showScreen(CalendarCopyDayContainer, {
    activeDay: '2024-06-03',
    mealCategories,
    selectDay: jest.fn(),
  });
  await press('12');
  await press('All');

  const arrive = club.delayOnce('GET /days/');
  await press('Copy');
  await press('Copy', 1);
  await press('Cancel');
  arrive();
  await settle();
  expect([club.calls('POST'), app.navigation.goBack.mock.calls]).toEqual([[], []]);

  await press('Copy');
  await press('Copy', 1);
  expect(club.requests('POST /days')).toMatchObject([{ body: { planDate: '2024-06-12' } }]);
  expect(app.navigation.goBack).toHaveBeenCalledTimes(1);
});

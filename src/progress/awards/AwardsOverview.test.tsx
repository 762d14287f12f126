import { screen } from '@testing-library/react-native';
import { club, openAppAs } from '@tests/harness';
import { AwardsPreviewContainer } from '@/common/awards/AwardsPreviewContainer';
import { AwardsOverviewContainer } from './AwardsOverviewContainer';

test.each([
  ['screen', AwardsOverviewContainer, 1],
  ['preview', AwardsPreviewContainer, 0],
])(
  'the %s tells that the awards can’t be read, though one for learning has come',
  async (_, Place, shown) => {
    const app = await openAppAs('group');
    club.answer('GET /profiles/me/awards', { status: 200, body: {} });
    await app.showScreen(Place, {});
    expect(screen.getByText('Try again')).toBeTruthy();
    expect(screen.queryAllByLabelText('Award for Vittara essentials')).toHaveLength(shown);
  },
);

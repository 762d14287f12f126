import { fireEvent, screen } from '@testing-library/react-native';
import { club, openAppAs, settle } from '@tests/harness';
import { getPostsForMember } from '@/community/api/feedActions';
import { type CommunityItemType, getBlockReferences } from '@/community/options/blockReferences';
import { idOf } from '../../../services/club/members';
import { BlockScreenContainer } from './BlockScreenContainer';
import { ReportingAndBlockingContainer } from './ReportingAndBlockingContainer';

const jean = idOf('GentleJean');

const itemOf = (type: CommunityItemType) => {
  const { posts } = club.state.community;
  const writings = type === 'post' ? posts : posts.flatMap(({ comments }) => comments);
  const itemId = type === 'member' ? jean : (writings.find(({ authorId }) => authorId === jean)?.id ?? 0);
  const navigationFuncs = {
    dismissView: jest.fn(),
    successBlock: jest.fn(),
    successBlockAndReportNavigation: jest.fn(),
    cancelBlockAndReportNavigation: jest.fn(),
  };
  return { type, itemId, navigationFuncs };
};

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const confirm = async () => {
  fireEvent.press(screen.getByTestId('ConfirmAlert'));
  await settle();
};

const openReport = async (
  type: CommunityItemType,
  page: 'reportScreen' | 'reportAndBlockScreen' = 'reportScreen',
) => {
  const app = await openAppAs('online');
  const item = itemOf(type);
  await app.showScreen(ReportingAndBlockingContainer, { ...item, pageType: getBlockReferences(type)[page] });
  return item;
};

test.each([
  ['post', 'Other', 1],
  ['post', 'Self-promotion', 6],
  ['reply', 'Incorrect or misleading information', 2],
  ['member', 'Self-promotion', 4],
] as const)('a %s reported for "%s" goes out with code %d', async (type, reason, reportReason) => {
  const { itemId } = await openReport(type);
  fireEvent.press(screen.getByText(reason));
  press('Report');
  await confirm();
  expect(club.state.community.reports).toMatchObject([{ subjectId: String(itemId), reportReason }]);
  expect(screen.getByText(/^Thank you for keeping/)).toBeTruthy();
});

test('a member’s "Other" needs words, which a failure keeps; a failed report blocks nobody', async () => {
  const { navigationFuncs } = await openReport('member', 'reportAndBlockScreen');
  fireEvent.press(screen.getByText('Other'));
  expect(screen.getByTestId('ReportButton')).toBeDisabled();
  press('Cancel');
  expect(navigationFuncs.cancelBlockAndReportNavigation).toHaveBeenCalled();

  fireEvent.changeText(screen.getByLabelText('Tell us more...'), 'Sells pills');
  club.answerOnce('POST /profile-reports', { status: 500 });
  press('Report and block');
  await confirm();
  expect(club.requests('POST').map(({ body }) => body)).toEqual([
    { profileId: jean, reportReason: 255, userDefinedReason: 'Sells pills' },
  ]);
  expect(screen.getByText(/not quite worked/)).toBeTruthy();
  expect(screen.getByDisplayValue('Sells pills')).toBeTruthy();
});

test('when the report goes through and the block fails, only the block is tried again', async () => {
  const { navigationFuncs } = await openReport('post');
  club.answerOnce('POST /blocks', { status: 500 });
  fireEvent.press(screen.getByText('Other'));
  press('Report and block');
  await confirm();
  expect(screen.getByText(/the block didn’t go through/)).toBeTruthy();
  expect(screen.queryByText(/and blocked/)).toBeNull();

  press('Try again');
  await settle();
  expect(screen.getByText('This post has been reported and blocked')).toBeTruthy();
  expect(club.calls('POST').map((call) => /reports|blocks/.exec(call)?.[0])).toEqual([
    'reports',
    'blocks',
    'blocks',
  ]);
  press('OK, thanks');
  expect(navigationFuncs.successBlockAndReportNavigation).toHaveBeenCalled();
});

test('a member is blocked once the service says so, whatever becomes of the reloads', async () => {
  const app = await openAppAs('online');
  await app.store.dispatch(getPostsForMember(jean));
  const herPosts = () => app.store.getState().collections[`memberPosts[${jean}]`]?.refs;
  await app.showScreen(BlockScreenContainer, { ...itemOf('member'), pageType: 'blockMember' });
  const arrive = club.delayOnce('POST /profile-blocks');
  club.answer('GET /bookmarks', { status: 500 });
  press('Block');
  await confirm();
  expect(screen.queryByText('This member has been blocked')).toBeNull();
  expect(herPosts()).not.toEqual([]);

  arrive();
  await settle();
  expect(screen.getByText('This member has been blocked')).toBeTruthy();
  expect(herPosts()).toEqual([]);
});

test('a comment reported before can only be blocked, which leads back to its post', async () => {
  const app = await openAppAs('online');
  const item = itemOf('comment');
  await app.showScreen(BlockScreenContainer, { ...item, pageType: 'blockComment', isReported: true });
  expect(screen.getByRole('button', { name: 'Report and block' })).toBeDisabled();
  press('Block');
  await confirm();
  press('Back to post');
  expect(item.navigationFuncs.successBlock).toHaveBeenCalled();
});

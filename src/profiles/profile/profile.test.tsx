import { fireEvent, screen } from '@testing-library/react-native';
import { club, openAppAs, settle } from '@tests/harness';
import { PrivacyType } from '@/auth/profile/privacy';
import { getMessage } from '@/messages/catalogue';
import { glyphCodes } from '@/ui/icons/glyphs';
import { iconNames } from '@/ui/icons/iconNames';
import { idOf } from '../../../services/club/members';
import type { Journey } from '../../../services/community/journeys/records';
import { privacySettings } from '../../../services/community/profiles/records';
import { ProfilePreviewContainer } from './ProfilePreview';
import { UserProfileContainer } from './UserProfileContainer';

const jean = idOf('GentleJean');

const keepPrivate = (subject: PrivacyType) => {
  club.state.community.privacy[10002] = privacySettings([subject]);
};

const open = async (member: 'group' | 'online', userId?: string, arrange = () => {}) => {
  const app = await openAppAs(member);
  arrange();
  await app.showScreen(UserProfileContainer, { userId });
};

test.each([
  ['online', undefined, { lastWeighIn: true, community: true, follow: false }],
  ['online', jean, { lastWeighIn: false, community: true, follow: true }],
  ['group', undefined, { lastWeighIn: true, community: false, follow: false }],
  ['group', jean, { lastWeighIn: false, community: false, follow: true }],
] as const)('what a member (%s) finds on the profile of %s', async (member, userId, parts) => {
  await open(member, userId);
  expect({
    lastWeighIn: screen.queryByText('Last weigh-in') !== null,
    community: screen.queryByText('Community') !== null,
    follow: screen.queryByTestId('ProfileFollowButton') !== null,
  }).toEqual(parts);
  expect(screen.queryByText(getMessage('startJourney.title'))).toBeNull();
});

test.each([
  ['is gone', () => club.answer('GET /v4/profiles', { status: 404 }), /no longer available/],
  [
    'has blocked the viewer',
    () => Object.assign(club.state.community.blockedMembers, { [jean]: ['10002'] }),
    /no longer available/,
  ],
  ['can’t be read just now', () => club.answer('GET /v4/profiles', { status: 500 }), 'Try again'],
])('a member who %s', async (_name, arrange, text) => {
  await open('online', jean, arrange);
  expect(screen.getByText(text)).toBeTruthy();
});

test('what an account tells of its member takes the place of the year of joining', async () => {
  const details = 'Consultant in Leeds';
  await open('online', jean, () => Object.assign(club.state.account.accounts[jean] ?? {}, { details }));
  expect(screen.getByText(details)).toBeTruthy();
  expect(screen.queryByText(/Member since/)).toBeNull();
});

test.each([
  ['journey', () => undefined, 0],
  ['target', (journey: Journey) => ({ ...journey, targetWeight: 0 }), 1],
])(
  'a member without a %s has a dash for it, and no weights to edit where there are none',
  async (_, change, items) => {
    await open('online', undefined, () => {
      const profile = club.state.community.profiles[10002];
      if (profile?.currentJourney) profile.currentJourney = change(profile.currentJourney);
    });
    expect(screen.getByLabelText('Target weight')).toHaveTextContent('Target–');
    const edits = screen.queryAllByText('Edit your start weight', { includeHiddenElements: true });
    expect(edits).toHaveLength(items);
    expect(screen.queryAllByTestId('ProgressChartPreviewButton')).toHaveLength(items);
  },
);

test.each([
  [{ roles: ['SiteModerator'] }, 1],
  [{ roles: [], userIsModerator: true }, 1],
  [{ roles: [] }, 0],
])('the account %j has %i badges on its picture', async (account, badges) => {
  const badge = String.fromCharCode(glyphCodes[iconNames.LOGO_CLASSIC_MOBILE_LETTERS]);
  await open('online', jean, () => club.answer(`GET /v2/accounts/${jean}`, { body: { data: account } }));
  expect(screen.queryAllByText(badge, { includeHiddenElements: true })).toHaveLength(badges);
});

test('a biography is never markup', async () => {
  const biography = '<a href="https://example.org">Tea</a> & <b>cake</b>';
  await open('online', jean, () => Object.assign(club.state.community.profiles[jean] ?? {}, { biography }));
  expect(screen.getByText(biography)).toBeTruthy();
});

test('a refused follow turns back, and no press overtakes it', async () => {
  await open('online', jean, () => Object.assign(club.state.community.following, { 10002: [] }));
  const button = () => screen.getByTestId('ProfileFollowButton');
  club.answerOnce('POST /follow', { status: 500 });
  fireEvent.press(button());
  fireEvent.press(button());
  expect(button()).toBeChecked();
  await settle();
  expect(button()).not.toBeChecked();
  expect(club.calls('POST')).toHaveLength(1);
});

test.each([
  ['the weight loss', () => keepPrivate(PrivacyType.TOTAL_WEIGHT_LOSS), ['previewAwards']],
  ['the awards', () => keepPrivate(PrivacyType.AWARDS), ['PreviewWeightLossBar']],
  ['all, while nobody knows what is shared', () => club.answer('GET /privacy', { status: 500 }), []],
])('the preview hides %s', async (_name, arrange, shown) => {
  const app = await openAppAs('online');
  arrange();
  await app.showScreen(ProfilePreviewContainer, { userId: '10002' });
  const parts = ['PreviewWeightLossBar', 'previewAwards'];
  expect(parts.filter((part) => screen.queryByTestId(part))).toEqual(shown);
});

test('the preview hides what is private, and follows nobody', async () => {
  const app = await openAppAs('online');
  for (const setting of club.state.community.privacy[10002] ?? []) setting.accessLevel = 1;
  await app.showScreen(ProfilePreviewContainer, { userId: '10002' });
  fireEvent.press(screen.getByTestId('MyFollowersTab'));
  expect(screen.getByText('OwenInTheKitchen hasn’t shared this info.')).toBeTruthy();
  expect(screen.queryByTestId(/FollowerTile|PreviewWeightLossBar|previewAwards/)).toBeNull();

  fireEvent.press(screen.getByTestId('ProfileFollowButton'));
  await settle();
  expect(screen.getByText('This link doesn’t work in preview mode.')).toBeTruthy();
  expect(club.calls('POST')).toEqual([]);
});

test('in the preview a moderator pins and unpins nothing', async () => {
  const app = await openAppAs('moderator@example.org');
  await app.showScreen(ProfilePreviewContainer, { userId: app.memberId });
  fireEvent.press(screen.getAllByLabelText('This post is pinned')[0] as never);
  await settle();
  expect(screen.getByText('This link doesn’t work in preview mode.')).toBeTruthy();
  expect([...club.calls('POST'), ...club.calls('DELETE')]).toEqual([]);
});

import { act, fireEvent, screen } from '@testing-library/react-native';
import { club, holdTime, openApp, openAppAs, phone, type Reply, settle, type TestApp } from '@tests/harness';
import { changeField } from '@/forms/state/formState';
import { openWithPhone } from '@/platform/system/externalLinks';
import { ContactUsContainer } from './ContactUsContainer';
import { extractValueAndTitle } from './contactReasons';

const open = async (app: TestApp, subject = '1') => {
  await app.showScreen(ContactUsContainer, {});
  act(() => void app.store.dispatch(changeField('contactForm', 'reasonForContact', subject)));
};

const send = async (texts: Record<string, string>) => {
  club.answer('POST /contact', { status: 204 });
  for (const [field, text] of Object.entries(texts))
    fireEvent.changeText(screen.getByTestId(`ContactUs${field}`), text);
  fireEvent.press(screen.getByTestId('ContactUsSendButton'));
  await settle();
  return club.requests('POST /contact').map(({ body }) => body);
};

test('only the subjects of this form are offered, in their order', () => {
  const good = { value: 'id-1', title: 'First', displayOrder: 1, formType: 0 };
  const odd = [
    { formType: 1 },
    { formType: '0' },
    { title: ' ' },
    { value: 1 },
    { displayOrder: '1' },
    { displayOrder: Number.NaN },
  ];
  const later = { ...good, title: ' Later', displayOrder: 2, requiresThirdPartyDataSharing: true };
  expect(extractValueAndTitle([later, null, ...odd.map((fault) => ({ ...good, ...fault })), good])).toEqual([
    { value: 'id-1', title: 'First', requiresThirdPartyDataSharing: false },
    { value: 'id-1', title: ' Later', requiresThirdPartyDataSharing: true },
  ]);
});

test.each([
  [{ FullName: ' ' }, 'Full name is required'],
  [{ Email: 'zoë@' }, 'Please provide a valid email without accent characters'],
  [{ Email: 'jo@' }, 'Please enter a valid email address'],
  [{ Postcode: 'A'.repeat(21) }, 'Postcode must be less than 20 characters in length.'],
  [{ Telephone: 'abc ' }, 'Please enter a valid telephone number'],
  [{ Message: '' }, 'Your message cannot be empty'],
])('a visitor who gives %j is told "%s"', async (wrong, told) => {
  await open(openApp());
  const right = {
    FullName: 'Jo',
    Email: 'jo@example.org',
    Postcode: 'A'.repeat(20),
    Telephone: '1',
    Message: 'Hi',
  };
  expect(await send({ ...right, ...wrong })).toEqual([]);
  expect(screen.getByText(told)).toBeTruthy();
  expect(screen.queryByText('Please check your details above.') === null).toBe('Message' in wrong);
});

test.each([
  ['group', 'Grace Holloway', 'APP-GROUP', '11', true],
  ['online', 'Owen Marsh', 'APP-ONLINE', '1', false],
] as const)(
  'the %s member writes under the account’s details',
  async (member, name, reference, subject, isShared) => {
    const app = await openAppAs(member);
    await open(app, subject);
    expect(screen.queryByText(/pass your details/) !== null).toBe(isShared);
    expect(screen.queryByText('Group customer service') !== null).toBe(member === 'group');
    expect(await send({ Message: 'Hello' })).toMatchObject([
      { name, reference, message: 'Hello', contactReasonId: subject, profileId: app.memberId },
    ]);
    expect(screen.getByText('Thank you')).toBeTruthy();
  },
);

test.each<[Reply, string[]]>([
  [{ body: { data: [] } }, ['Failed to get contact reasons']],
  ['hangs', []],
])(
  'without subjects (%j) the telephone still works, and they can be asked for again',
  async (reply, reports) => {
    const pass = holdTime();
    club.answerOnce('GET /contact-reasons', reply);
    await openApp().showScreen(ContactUsContainer, {});
    pass(10_000);
    expect(screen.getByText(/weren't able to load our contact form/)).toBeTruthy();
    expect(phone.reports()).toEqual(reports);

    fireEvent.press(screen.getByText('0808 157 0123'));
    fireEvent.press(screen.getByText('Try again'));
    await settle();
    expect(openWithPhone).toHaveBeenCalledWith('tel:08081570123');
    expect(screen.getByTestId('ChooseDropdownOption')).toBeTruthy();
  },
);

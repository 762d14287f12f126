import {
  convertArrayToBitwise,
  groupOrOnlineSelector,
  memberFlagCheck,
  memberIsAccountType,
} from './accountState';

it.each([
  [0, ['public'], 'public'],
  [3, ['public', 'onlineProfileComplete', 'onlineSubscriptionValid', 'onlineAllSet'], 'online'],
  [4, ['public', 'onlineIsMigrating'], 'online'],
  [65537, ['public', 'onlineProfileComplete', 'groupProfileComplete'], 'public'],
  [131074, ['public', 'onlineSubscriptionValid', 'groupMembershipValid'], 'group'],
  ['131074' as never, ['public', 'onlineSubscriptionValid', 'groupMembershipValid'], 'group'],
])('state %j holds %j and makes a member %s', (state, flags, type) => {
  expect(memberFlagCheck(state)).toEqual(flags);
  expect(groupOrOnlineSelector(state)).toBe(type);
});

it('answers with one type, several, or none', () => {
  expect(memberIsAccountType('groupMembershipValid', 0)).toBe(false);
  expect(memberIsAccountType('public', 0)).toBe('public');
  expect(memberIsAccountType(['onlineAllSet', 'public'], 3)).toEqual(['onlineAllSet', 'public']);
});

it.each([
  [[], 0],
  [[0, 16], 65537],
  [[1, 1], 2],
])('the bits %j make the state %i', (bits, state) => expect(convertArrayToBitwise(bits)).toBe(state));

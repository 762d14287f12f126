import { getRoundedMembersCount } from './getRoundedMembersCount';

test.each([
  [99, '99'],
  [149, '100+'],
  [150, '150+'],
  [999, '950+'],
  [1099, '1k'],
  [12345, '12.3k'],
])('%d members read as %s', (count, text) => expect(getRoundedMembersCount(count)).toBe(text));

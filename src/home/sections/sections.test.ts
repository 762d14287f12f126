import { getMessage } from '@/messages/catalogue';
import type { WeighInFacts } from '@/weighin/weighInStatus';
import { generateTrendingArticles } from './trendingTiles';
import { getWeighInContentData } from './weighInContent';

const open = { weighInDate: '2024-12-24T12:00:00', isCurrentWeighInFinished: null, targetWeight: null };
const begun = { isCurrentWeighInFinished: false, savedWeighIn: { emotion: 0 } };
const nextDay = 'Next weigh-in day is 24/12/2024';

test.each<[string, number, WeighInFacts, string, boolean]>([
  ['no date', 20, { weighInDate: null, isWeighInAllowed: true }, '', false],
  ['due', 25, { isWeighInAllowed: true }, 'Start your weigh-in', true],
  ['the eve', 24, { isWeighInAllowed: true }, 'Your next weigh-in is tomorrow', true],
  ['allowed early', 20, { isWeighInAllowed: true }, nextDay, true],
  ['not yet allowed', 24, { savedWeighIn: { emotion: 1 } }, nextDay, false],
  ['no mood', 20, { ...begun, savedWeighIn: { emotion: null } }, 'Finish your weigh-in', true],
  ['no commitment', 20, begun, 'Set your commitment', true],
  ['not shared', 20, { ...begun, targetWeight: 1 }, 'Finish your weigh-in', true],
  ['finished', 20, { ...begun, isCurrentWeighInFinished: true, isWeighInAllowed: true }, nextDay, false],
])('the weigh-in button: %s', (_, day, facts, text, isAllowed) => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.UTC(2024, 11, day));
  const { label, status } = getWeighInContentData({ ...open, ...facts }, getMessage);
  now.mockRestore();
  expect([label, status.allow]).toEqual([text, isAllowed]);
});

const many = (_type: string, length: number) => Array.from({ length }, (_, id) => ({ id, _type }));
const items = [
  ...many('Post', 2),
  ...many('SuccessStoryTile', 2),
  ...many('RecipeTile', 5),
  ...many('Other', 1),
];

test.each([
  ['online', items, true, 'R1 R3 P1 S1', 'R2 R4 P2'],
  ['in a group', items, false, 'R1 R3 S1', 'R2 R4'],
  ['waiting', [], false, 'R1 R3 F1 F3', 'R2 R4 F2 S1'],
])('what is trending fills two columns in turn: %s', (_, list, isOnlineMember, ...expected) => {
  const columns = Object.values(generateTrendingArticles(list, isOnlineMember));
  expect(columns.map((tiles) => tiles.map(({ testID }) => testID[0] + testID.slice(-1)).join(' '))).toEqual(
    expected,
  );
});

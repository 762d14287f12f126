import { getWeighInStatus, type WeighInFacts, type WeighInStatus } from './weighInStatus';

const now = Date.parse('2024-03-30T12:00:00Z');
const inHours = (hours: number) => new Date(now + hours * 3_600_000).toISOString();
const nothing = { allow: false, resume: false, step: '', finished: false, day: '', custom: null };
const started = { savedWeighIn: { emotion: 2 }, isCurrentWeighInFinished: false };
const finished = { ...started, isCurrentWeighInFinished: true };
const open = { allow: true, resume: true };

test.each<[string, WeighInFacts, Partial<WeighInStatus>]>([
  ['no date', { ...started, weighInDate: '', isWeighInAllowed: true }, {}],
  ['due', { ...started, isCurrentWeighInFinished: null, isWeighInAllowed: true }, { allow: true }],
  ['no mood yet', { ...started, savedWeighIn: { emotion: -1 } }, { ...open, step: 'continue' }],
  [
    'no commitment yet',
    { ...started, savedWeighIn: { emotion: 0 }, targetWeight: null },
    { ...open, step: 'commitment' },
  ],
  ['only unfinished', { ...started, targetWeight: 0 }, open],
  [
    'finished, days ahead',
    { ...finished, weighInDate: inHours(72), nextWeighInDay: inHours(72) },
    { finished: true, day: 'week' },
  ],
  ['finished, though allowed', { ...finished, isWeighInAllowed: true }, { finished: true }],
  ['hours ahead, with no zone written', { weighInDate: '2024-03-31T11:30:00' }, { day: 'tomorrow' }],
  [
    'possible before the day',
    { weighInDate: inHours(30), nextWeighInDay: inHours(10) },
    { custom: 'earlyWeek' },
  ],
  ['no next possible day', { weighInDate: inHours(30) }, { custom: 'earlyWeek' }],
  ['an unreadable date', { weighInDate: 'soon' }, {}],
])('%s', (_case, facts, expected) => {
  expect(getWeighInStatus({ weighInDate: inHours(-2), ...facts }, now)).toEqual({ ...nothing, ...expected });
});

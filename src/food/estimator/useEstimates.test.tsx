import { act } from '@testing-library/react-native';
import { club, openAppAs, type Reply, settle } from '@tests/harness';
import type { NutritionalInfo } from './records';
import { useEstimates } from './useEstimates';

const open = async () => {
  const app = await openAppAs('group');
  const waiting = new Map<number, (reply: Reply) => void>();
  club.answer(
    'GET /Estimate',
    ({ query }) => new Promise((reply) => waiting.set(Number(query.numberOfPortions), reply)),
  );
  const reply = async (portions: number, answer: Reply) => {
    await settle();
    waiting.get(portions)?.(answer);
    await settle();
  };
  const info = { productName: 'Beans', numberOfPortions: 1 } as NutritionalInfo;
  return { reply, ...app.renderHook(() => useEstimates(info)) };
};

const estimate = (zetsPerPortion: number | string | null): Reply => ({ body: { data: { zetsPerPortion } } });

test('a late answer counts for the portions it was asked for', async () => {
  const { reply, result } = await open();
  act(() => result.current.setPortions(2));
  await reply(2, estimate('6.6'));
  expect(result.current).toMatchObject({ zets: 6.6, zetsOfOnePortion: 3.3 });
  await reply(1, estimate(3.5));
  expect(result.current).toMatchObject({ portions: 2, zets: 6.6, zetsOfOnePortion: 3.5 });
});

test('without an answer there is nothing to show or save, until a retry brings one', async () => {
  const { reply, result } = await open();
  expect(result.current).toMatchObject({ zets: undefined, zetsOfOnePortion: undefined });
  await reply(1, { status: 500 });
  expect(result.current).toMatchObject({ zets: null, zetsOfOnePortion: undefined });
  act(() => result.current.load.retry());
  expect(result.current.zets).toBeUndefined();
  await reply(1, estimate(null));
  expect(result.current).toMatchObject({ zets: null, zetsOfOnePortion: undefined });
  act(() => result.current.load.retry());
  await reply(1, estimate(0));
  expect(result.current).toMatchObject({ zets: 0, zetsOfOnePortion: 0 });
});

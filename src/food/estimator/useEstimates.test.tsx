import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { viewReducer } from '@/app/store';
import { gatewayIds } from '@/gateway/gatewayIds';
import { serviceRegistry } from '@/gateway/serviceRegistry';
import { networkReducer } from '@/store/slices/network';
import { createTestStore } from '../../../tests/testStore';
import type { NutritionalInfo } from './records';
import { useEstimates } from './useEstimates';

type Waiting = { answer: (zetsPerPortion: number | string | null) => void; refuse: () => void };

const open = async () => {
  const asked: Record<number, Waiting> = {};
  serviceRegistry.setValue(gatewayIds.GATEWAY_FOOD_AUTH, {
    get: (_path: string, { numberOfPortions }: NutritionalInfo) =>
      new Promise((resolve, reject) => {
        asked[numberOfPortions] = {
          answer: (zetsPerPortion) => resolve({ data: { zetsPerPortion } }),
          refuse: () => reject(new Error('refused')),
        };
      }),
  });
  const store = await createTestStore({ view: viewReducer, network: networkReducer });
  const info = { productName: 'Beans', numberOfPortions: 1 } as NutritionalInfo;
  const { result } = renderHook(() => useEstimates(info), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store as never}>{children}</Provider>
    ),
  });
  return { asked, result };
};

test('a late answer counts for the portions it was asked for', async () => {
  const { asked, result } = await open();
  act(() => result.current.setPortions(2));
  await act(async () => asked[2]?.answer('6.6'));
  expect(result.current).toMatchObject({ zets: 6.6, zetsOfOnePortion: 3.3 });
  await act(async () => asked[1]?.answer(3.5));
  expect(result.current).toMatchObject({ portions: 2, zets: 6.6, zetsOfOnePortion: 3.5 });
});

test('without an answer there is nothing to show or save, until a retry brings one', async () => {
  const { asked, result } = await open();
  expect(result.current).toMatchObject({ zets: undefined, zetsOfOnePortion: undefined });
  await act(async () => asked[1]?.refuse());
  expect(result.current).toMatchObject({ zets: null, zetsOfOnePortion: undefined });
  act(() => result.current.load.retry());
  expect(result.current.zets).toBeUndefined();
  await act(async () => asked[1]?.answer(null));
  expect(result.current).toMatchObject({ zets: null, zetsOfOnePortion: undefined });
  act(() => result.current.load.retry());
  await act(async () => asked[1]?.answer(0));
  expect(result.current).toMatchObject({ zets: 0, zetsOfOnePortion: 0 });
});

/*
 * A page that measures what a store action costs when it doesn't concern the 500 connected rows on
 * screen. The store's callback adds the foods, gives the rows a second to draw, then dispatches
 * the actions in one go. The average time and the number of redraws go into globalThis.bench.
 */
import { registerRootComponent } from 'expo';
import { memo, Profiler } from 'react';
import { Text, View } from 'react-native';
import { Provider, useSelector } from 'react-redux';
import { createStoreInstance } from '@/app/store';
import { hidePassword, showPassword } from '@/forms/state/controlStates';
import { addEntitiesOfType } from '@/store/entities/entityActions';
import type { RootState } from '@/store/types';

const ROWS = 500;
const ACTIONS = 400;
const ids = Array.from({ length: ROWS }, (_, index) => String(index));

/**
 * Each row subscribes to the store twice, so an action makes 1000 selectors run, though their
 * results stay the same.
 */
const Row = memo(({ id }: { id: string }) => {
  const text = useSelector(({ entities }: RootState) => entities.searchFood?.[id]?.displayName);
  const isConnected = useSelector(({ network }: RootState) => network.isConnected);
  return <Text>{isConnected ? text : ''}</Text>;
});

/**
 * Counts the Profiler's reports, not rows: one commit that redraws many rows adds 1.
 */
let draws = 0;
const countDraw = () => {
  draws += 1;
};

/**
 * The work must be synchronous, since the clock stops as soon as it returns.
 */
const timed = (work: () => void) => {
  const begin = performance.now();
  work();
  return performance.now() - begin;
};

/**
 * The callback uses store itself, so it must not run before createStoreInstance has returned.
 */
const store = createStoreInstance(() => {
  const foods = Object.fromEntries(ids.map((id) => [id, { id, displayName: `Food ${id}` }]));
  store.dispatch(addEntitiesOfType(foods, 'searchFood'));
  setTimeout(() => {
    // Forgets the draws that mounting and filling the rows took.
    draws = 0;
    const all = timed(() => {
      for (let count = 0; count < ACTIONS; count++) {
        store.dispatch(count % 2 ? showPassword('form', 'field') : hidePassword('form', 'field'));
      }
    });
    // Set only at the end, so that its presence tells a waiting script that the figures are
    // complete.
    Object.assign(globalThis, { bench: { perAction: all / ACTIONS, draws } });
  }, 1000);
});

registerRootComponent(() => (
  <Provider store={store as never}>
    <Profiler id="rows" onRender={countDraw}>
      <View>
        {ids.map((id) => (
          <Row key={id} id={id} />
        ))}
      </View>
    </Profiler>
  </Provider>
));

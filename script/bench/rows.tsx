import { registerRootComponent } from 'expo';
import { memo, Profiler } from 'react';
import { Text, View } from 'react-native';
import { Provider, useSelector } from 'react-redux';
import { createStoreInstance } from '../../src/app/store';
import { getMessage } from '../../src/messages/catalogue';
import { addEntitiesOfType, type Entity } from '../../src/store/entities/entityActions';
import type { RootState } from '../../src/store/types';

const ROWS = 500;
const ACTIONS = 400;
const ids = Array.from({ length: ROWS }, (_, index) => String(index));

const Row = memo(({ id }: { id: string }) => {
  const text = useSelector(({ entities }: RootState) => entities.post?.[id]?.text as string);
  const isConnected = useSelector(({ network }: RootState) => network.isConnected);
  return <Text>{isConnected ? text : ''}</Text>;
});

let draws = 0;
const countDraw = () => {
  draws += 1;
};

const started = performance.now();
getMessage('general.form.error' as never);
const firstMessage = performance.now() - started;

const store = createStoreInstance(() => {
  const posts = Object.fromEntries(ids.map((id): [string, Entity] => [id, { id, text: `Post ${id}` }]));
  store.dispatch(addEntitiesOfType(posts, 'post'));
  setTimeout(() => {
    draws = 0;
    const begin = performance.now();
    for (let count = 0; count < ACTIONS; count++) {
      store.dispatch({
        type: 'passwordVisibilityActions/SET_PASSWORD_VISIBILITY',
        payload: count % 2 === 0,
        meta: { form: 'f', field: 'p' },
      });
    }
    const perAction = (performance.now() - begin) / ACTIONS;
    Object.assign(globalThis, { bench: { perAction, draws, firstMessage } });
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

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useContext, useEffect, useState } from 'react';
import {
  BackHandler,
  Modal as BareModal,
  DeviceEventEmitter,
  Platform,
  Pressable,
  Text,
  View,
} from 'react-native';
import { Modal } from '@/platform/display/Modal';
import { RouteKeyContext, useAppearance } from './appearance';
import { navigation } from './layer';
import { Navigation } from './Navigation';
import type { ComponentLayout, StackLayout, TabBarProps } from './types';
import { useBackKey } from './useBackKey';

const events: string[] = [];
const takeEvents = () => events.splice(0);

const Page = ({
  componentId,
  isLazy = false,
  isBroken,
}: {
  componentId: string;
  isLazy?: boolean;
  isBroken?: boolean;
}) => {
  const [isVisible, setIsVisible] = useState(!isLazy);
  useAppearance(() => setIsVisible(true));
  useEffect(() => {
    events.push(`mount ${componentId}`);
    return () => void events.push(`unmount ${componentId}`);
  }, [componentId]);
  if (isBroken) throw new Error('broken');
  return <View testID={componentId}>{isVisible && <Text>{`this is ${componentId}`}</Text>}</View>;
};

let closeCard: () => void;
/** A page with a card and a menu that lie open over it. */
const OpenPage = () => {
  const [isOpen, setIsOpen] = useState(true);
  closeCard = () => setIsOpen(false);
  useBackKey(true, () => void events.push('menu closed'));
  return (
    <Modal visible={isOpen} onDismiss={() => events.push('card gone')}>
      <Text>card</Text>
    </Modal>
  );
};

let routeKey = '';
const KeyPage = () => {
  routeKey = useContext(RouteKeyContext);
  return null;
};

const TabBar = ({ tabs, onSelect }: TabBarProps) =>
  tabs.map(({ text }, index) => (
    <Pressable key={text} testID={`tab ${text}`} onPress={() => onSelect(index)} />
  ));

const page = (id: string, passProps = {}, hasTabs = false): ComponentLayout => ({
  component: { id, name: 'page', passProps, options: { bottomTabs: { visible: hasTabs } } },
});
const stack = (id: string): StackLayout => ({ stack: { children: [page(id)] } });
const tabs = (...ids: string[]) => ({
  bottomTabs: {
    children: ids.map((id) => ({
      stack: {
        children: [page(id, { isLazy: true }, true)],
        bottomTab: { text: id, icon: '', testID: id },
      },
    })),
  },
});

const run = (move: Promise<void>) => act(() => move);
const pressBack = () => act(async () => DeviceEventEmitter.emit('hardwareBackPress'));
const exitApp = jest.spyOn(BackHandler, 'exitApp').mockImplementation(() => undefined);

beforeAll(() => {
  navigation.register('page', Page);
  navigation.register('open', OpenPage);
  navigation.register('key', KeyPage);
  navigation.setDefaultOptions({ TabBar, renderBrokenScreen: () => <Text>sorry</Text> });
  navigation.on('appear', ({ componentId }) => events.push(`appear ${componentId}`));
  navigation.on('disappear', ({ componentId }) => events.push(`disappear ${componentId}`));
  navigation.on('tabSelected', (event) => events.push(`tab ${event.selectedTabIndex}`));
  navigation.on('modalDismissed', ({ componentId }) => events.push(`dismissed ${componentId}`));
});

beforeEach(async () => {
  render(<Navigation />);
  await run(navigation.setRoot(tabs('home', 'recipes', 'more')));
  takeEvents();
  exitApp.mockClear();
});

test('tab roots mount together but draw themselves only once they have appeared', async () => {
  expect(screen.getByText('this is home')).toBeTruthy();
  expect(screen.queryByText('this is recipes')).toBeNull();
  expect(screen.getByTestId('recipes', { includeHiddenElements: true })).toBeTruthy();

  const [recipesTab] = screen.getAllByTestId('tab recipes');
  await act(async () => recipesTab && fireEvent.press(recipesTab));
  expect(takeEvents()).toEqual(['disappear home', 'appear recipes', 'tab 1']);
  expect(screen.getByText('this is recipes', { includeHiddenElements: true })).toBeTruthy();

  await run(navigation.mergeOptions('recipes', { bottomTabs: { currentTabIndex: 0 } }));
  expect(takeEvents()).toEqual(['disappear recipes', 'appear home', 'tab 0']);
});

test('screens are pushed on the stack that holds the component, and popped from it', async () => {
  await run(navigation.push('home', page('one')));
  await run(navigation.push('one', page('two')));
  await run(navigation.push('two', page('three')));
  takeEvents();
  await run(navigation.popTo('one'));
  expect(takeEvents()).toEqual(['unmount two', 'unmount three', 'disappear three', 'appear one']);
  await run(navigation.push('recipes', page('elsewhere')));
  expect(takeEvents()).toEqual(['mount elsewhere']);
  await run(navigation.popToRoot('one'));
  expect(takeEvents()).toEqual(['unmount one', 'disappear one', 'appear home']);
});

test.each([
  ['goes alone', () => navigation.pop('two'), ['home', 'one', 'three']],
  [
    'goes with those between it and where it leads back to',
    () => navigation.popTo('home', 'two'),
    ['home', 'three'],
  ],
  [
    'stays, and closes all over it, when it leads back to itself',
    () => navigation.popTo('one', 'one'),
    ['home', 'one'],
  ],
])('a screen that is covered %s', async (_case, move, left) => {
  for (const id of ['one', 'two', 'three']) await run(navigation.push('home', page(id)));
  await run(move());
  const isThere = (id: string) => screen.queryByTestId(id, { includeHiddenElements: true });
  expect(['home', 'one', 'two', 'three'].filter(isThere)).toEqual(left);
});

test('a route key means the lower one of two screens with the same id', async () => {
  await run(navigation.push('home', { component: { name: 'key', id: 'post' } }));
  await run(navigation.showModal(stack('post')));
  await run(navigation.pop(routeKey));
  await run(navigation.dismissModal('post'));
  expect(takeEvents()).toContain('appear home');
});

test('what lies open over a screen counts as closed while another covers it', async () => {
  const card = () => screen.queryByText('card');
  /** iOS and browsers tell of it, whoever closed the modal. */
  const endClosing = () => fireEvent(screen.UNSAFE_getByType(BareModal), 'dismiss');
  await run(navigation.push('home', { component: { name: 'open' } }));
  expect(card()).toBeTruthy();

  await run(navigation.showModal(stack('modal')));
  expect(card()).toBeNull();
  endClosing();
  await run(navigation.dismissModal('modal'));
  expect(card()).toBeTruthy();
  expect(takeEvents()).not.toContain('card gone');

  await run(navigation.push('open', page('one')));
  endClosing();
  act(closeCard);
  expect(takeEvents()).toContain('card gone');
  if (Platform.OS === 'android') {
    await pressBack();
    expect(takeEvents()).toContain('appear open');
    await pressBack();
    expect(takeEvents()).toEqual(['menu closed']);
  }
});

test('modals are stacks of their own, closed by the id of any screen in them', async () => {
  await run(navigation.showModal(stack('first')));
  await run(navigation.push('first', page('inside')));
  await run(navigation.showModal(stack('second')));
  takeEvents();
  await run(navigation.dismissModal('inside'));
  expect(takeEvents()).toEqual(['unmount first', 'unmount inside', 'dismissed first']);
  await run(navigation.showModal(stack('third')));
  takeEvents();
  await run(navigation.dismissAllModals());
  expect(takeEvents().slice(-4)).toEqual([
    'disappear third',
    'appear home',
    'dismissed third',
    'dismissed second',
  ]);
});

test('moves asked for together run one after another', async () => {
  await act(() =>
    Promise.all([
      navigation.push('home', page('one')),
      navigation.push('one', page('two')),
      navigation.showModal(stack('modal')),
      navigation.push('modal', page('inside')),
    ]),
  );
  expect(takeEvents().filter((event) => event.startsWith('appear'))).toEqual([
    'appear one',
    'appear two',
    'appear modal',
    'appear inside',
  ]);
});

test.each([
  ['a screen that is not shown', () => navigation.push('nowhere', page('one'))],
  ['the first screen of a stack', () => navigation.pop('home')],
  ['a screen that is in no modal', () => navigation.dismissModal('home')],
  [
    'a tab that does not exist',
    () => navigation.mergeOptions('home', { bottomTabs: { currentTabIndex: 9 } }),
  ],
  ['a name that nobody registered', () => navigation.setRoot({ component: { name: 'unknown' } })],
])('a move fails for %s, and later ones still run', async (_case, move) => {
  await expect(move()).rejects.toThrow();
  await run(navigation.push('home', page('later')));
  expect(takeEvents()).toContain('appear later');
});

test('a new root takes everything away, and a broken screen only itself', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  await run(navigation.showModal(stack('modal')));
  await run(navigation.setRoot({ component: { name: 'page', id: 'single' } }));
  expect(takeEvents()).toEqual(expect.arrayContaining(['unmount home', 'unmount modal', 'appear single']));
  await run(navigation.push('single', page('bad', { isBroken: true })));
  expect(screen.getByText('sorry')).toBeTruthy();
  await run(navigation.pop('bad'));
  expect(screen.getByText('this is single')).toBeTruthy();
});

test('overlays lie over modals until they are dismissed', async () => {
  await run(navigation.showModal(stack('modal')));
  await run(navigation.showOverlay(page('banner')));
  await run(navigation.dismissAllModals());
  expect(screen.getByText('this is banner')).toBeTruthy();
  await run(navigation.dismissOverlay('banner'));
  expect(screen.queryByText('this is banner')).toBeNull();
  await expect(navigation.dismissOverlay('banner')).rejects.toThrow();
});

(Platform.OS === 'android' ? test : test.skip)(
  'the back key asks the screen first, then pops, closes the modal and leaves the app',
  async () => {
    await run(navigation.push('home', page('one')));
    await run(navigation.showModal(stack('modal')));
    takeEvents();
    const own = BackHandler.addEventListener('hardwareBackPress', () => true);
    await pressBack();
    expect(takeEvents()).toEqual([]);
    own.remove();
    await pressBack();
    expect(takeEvents()).toContain('dismissed modal');
    await pressBack();
    expect(takeEvents()).toContain('appear home');
    expect(exitApp).not.toHaveBeenCalled();
    await pressBack();
    expect(exitApp).toHaveBeenCalledTimes(1);
  },
);

import { act, render, renderHook } from '@testing-library/react-native';
import type { ComponentType, ReactElement, ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { registerTrackingListeners } from '@/app/analytics/registerTrackingListeners';
import { connectServices } from '@/app/connectServices';
import { createStoreInstance } from '@/app/store';
import { signIn } from '@/auth/signIn/signIn';
import { getMessage, hasMessage } from '@/messages/catalogue';
import { tell } from '@/navigation/layer';
import {
  LocaleAndNavigationContext,
  type NavigationContextValue,
  type ScreenProps,
} from '@/navigation/localeAndNavigation';
import { connectionChange } from '@/store/slices/network';
import type { StoreAction } from '@/store/types';
import { club, untilIdle } from './club';
import { credentialsOf, type Member } from './members';
import { phone } from './phone';

export { club, type Reply } from './club';
export { credentialsOf, type Member } from './members';
export { phone } from './phone';
export { GRANT, grantOf, testToken } from './tokens';

const SCREEN = { routeKey: '', componentId: 'test' };

const recordedMoves = (): jest.Mocked<NavigationContextValue> => ({
  goToPage: jest.fn(),
  showModal: jest.fn(),
  switchToTab: jest.fn(),
  goBack: jest.fn(),
  popTo: jest.fn(),
  dismissModal: jest.fn(),
  dismissAllModals: jest.fn(),
  pop: jest.fn().mockResolvedValue(undefined),
  popToRoot: jest.fn().mockResolvedValue(undefined),
  goToTabBarScreen: jest.fn().mockResolvedValue(undefined),
  goToSingleScreen: jest.fn().mockResolvedValue(undefined),
  isTabPage: jest.fn(),
});

/** Waits until the services have answered all that was asked, and what follows from it is drawn. */
export const settle = () => act(untilIdle);

/** From here on time passes only by the function that is returned. The services answer as before. */
export const holdTime = () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  return (time: number) => act(() => jest.advanceTimersByTime(time));
};

/** The app's own store and gateways over the stand-ins, with nobody signed in. Moves are only recorded. */
export const openApp = () => {
  const actions: StoreAction[] = [];
  const navigation = recordedMoves();
  const store = createStoreInstance(
    () => undefined,
    [(addListener) => addListener({}, (action) => actions.push(action)), registerTrackingListeners],
  );
  const helper = connectServices(store, navigation.goToSingleScreen);

  const context = { getMessage, hasMessage, ...navigation };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store as unknown as Store}>
      <LocaleAndNavigationContext value={context}>{children}</LocaleAndNavigationContext>
    </Provider>
  );
  const appear = () => act(() => tell(SCREEN, true));

  return {
    store,
    actions,
    navigation,
    helper,
    /** Draws an element as a screen would hold it. */
    render: (element: ReactElement) => ({ ...render(element, { wrapper }), navigation }),
    renderHook: <Result, Props>(hook: (props: Props) => Result, initialProps?: Props) =>
      renderHook(hook, { wrapper, initialProps }),
    /** Draws a screen with what every screen is given, brings it into view, and waits for its loads. */
    async showScreen<Props>(Screen: ComponentType<Props>, props: Omit<Props, keyof ScreenProps>) {
      const all = { ...props, ...context, componentId: SCREEN.componentId } as unknown as Props & object;
      const shown = render(<Screen {...all} />, { wrapper });
      appear();
      await settle();
      return shown;
    },
    /** The screen comes into view, or back into it. */
    appear,
    setConnected: (isConnected: boolean) =>
      act(() => {
        phone.setReachability(isConnected);
        store.dispatch(connectionChange({ isConnected }));
      }),
  };
};

export type TestApp = ReturnType<typeof openApp>;

/**
 * The app after this member has signed in, which leaves no request, action or move on record. With
 * `isTokenOnly` their account and profile are not read yet.
 */
export const openAppAs = async (member: Member, { isTokenOnly = false } = {}) => {
  const app = openApp();
  const credentials = credentialsOf(member);
  if (isTokenOnly) await app.helper.login(credentials);
  else await app.store.dispatch(signIn(credentials, { getMessage, ...recordedMoves() }));
  await untilIdle();

  const memberId = app.store.getState().authentication.userInfo?.sub;
  if (!memberId) throw new Error(`${credentials.username} could not sign in`);
  club.forgetRequests();
  app.actions.length = 0;
  return { ...app, memberId };
};

/** For a component that needs nothing arranged first. */
export const renderInScreen = (element: ReactElement) => openApp().render(element);

import * as QuickActions from 'expo-quick-actions';
import { debugLog } from '../reporting/debugLog';
import { storage } from '../storage/storage';

type QuickActionType = 'recipe' | 'post';

const log = debugLog('QuickActions');

const searchForRecipe = { id: 'recipe', title: 'Search for a recipe', icon: 'recipe' };
const postMessage = { id: 'post', title: 'Post a message', icon: 'post' };

const HANDLED_KEY = 'handledQuickAction';

/** Each setting marks its actions anew, so that one which started the app is told from the same one later. */
const setItems = (items: QuickActions.Action[]) => {
  const params = { mark: String(Date.now()) };
  QuickActions.setItems(items.map((item) => ({ ...item, params }))).catch((error) =>
    log('Unable to set the quick actions', error),
  );
};

/** The actions that the phone offers on a long press of the app's icon. */
export const setUpQuickActions = (isOnlineMember: boolean): void =>
  setItems(isOnlineMember ? [searchForRecipe, postMessage] : [searchForRecipe]);

export const clearQuickActions = (): void => setItems([]);

/**
 * The action that launched the app, if one did. The phone names it again after each restart, and Android also
 * when the member returns to an app that it had ended.
 */
export const getInitialQuickAction = async (): Promise<QuickActionType | undefined> => {
  const { id, params } = QuickActions.initial ?? {};
  const isHandled = Boolean(params?.mark) && params?.mark === (await storage.get(HANDLED_KEY));
  return isHandled ? undefined : (id as QuickActionType | undefined);
};

/** The action that launched the app isn't named from now on. */
export const settleInitialQuickAction = async (): Promise<void> => {
  const mark = QuickActions.initial?.params?.mark;
  if (mark) await storage.set(HANDLED_KEY, String(mark));
};

/** Tells of each action that the member picks while the app is running. */
export const onQuickActionPress = (listener: (type: string) => void): { remove: () => void } =>
  QuickActions.addListener(({ id }) => listener(id));

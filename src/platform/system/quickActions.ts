import * as QuickActions from 'expo-quick-actions';
import { debugLog } from '../reporting/debugLog';

type QuickActionType = 'recipe' | 'post';

const log = debugLog('QuickActions');

const searchForRecipe = { id: 'recipe', title: 'Search for a recipe', icon: 'recipe' };
const postMessage = { id: 'post', title: 'Post a message', icon: 'post' };

const setItems = (items: QuickActions.Action[]) => {
  QuickActions.setItems(items).catch((error) => log('Unable to set the quick actions', error));
};

/** The actions that the phone offers on a long press of the app's icon. */
export const setUpQuickActions = (isOnlineMember: boolean): void =>
  setItems(isOnlineMember ? [searchForRecipe, postMessage] : [searchForRecipe]);

export const clearQuickActions = (): void => setItems([]);

/** The action that launched the app, if one did. */
export const getInitialQuickAction = async (): Promise<QuickActionType | undefined> =>
  QuickActions.initial?.id as QuickActionType | undefined;

/** Tells of each action that the member picks while the app is running. */
export const onQuickActionPress = (listener: (type: string) => void): { remove: () => void } =>
  QuickActions.addListener(({ id }) => listener(id));

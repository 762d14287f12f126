import { useNavigation, usePreventRemoveContext } from '@react-navigation/native';
import { useEffect, useId, useSyncExternalStore } from 'react';
import { watchWaysOut, wayOutOf } from './leaving';

/**
 * Turns iOS's swipe into the screen's own way out. The library's `usePreventRemove` would also hold up the
 * app's own moves, signing out among them.
 */
export const SwipeGuard = ({ routeKey }: { routeKey: string }) => {
  const id = useId();
  const navigation = useNavigation();
  const { setPreventRemove, notifyPreventRemove } = usePreventRemoveContext();
  const wayOut = useSyncExternalStore(watchWaysOut, () => wayOutOf(routeKey));

  useEffect(() => {
    if (!wayOut) return;
    const holdScreen = (isHeld: boolean) => {
      setPreventRemove(id, routeKey, isHeld);
      notifyPreventRemove();
    };
    holdScreen(true);
    const stopListening = navigation.addListener('beforeRemove', (event) => {
      const { type, source } = event.data.action;
      // Only the native stack names the screen itself as the source.
      if (type !== 'POP' || source !== routeKey) return;
      event.preventDefault();
      wayOut();
    });
    return () => {
      stopListening();
      holdScreen(false);
    };
  }, [id, routeKey, wayOut, navigation, setPreventRemove, notifyPreventRemove]);
  return null;
};

import { createContext, useContext, useEffect, useEffectEvent, useState } from 'react';
import { navigation, shownComponentId, watchShown } from './layer';

/** Names the shown screen that holds a component; two of them may share a component id. */
export const RouteKeyContext = createContext('');

/** Tells the screen that holds the caller each time it comes into view. */
export const useAppearance = (onAppear: () => void) => {
  const routeKey = useContext(RouteKeyContext);
  const appeared = useEffectEvent(onAppear);
  useEffect(() => watchShown(routeKey, (isShown) => isShown && appeared()), [routeKey]);
};

/** Whether the screen that holds the caller is the one in view. */
export const useIsInView = (): boolean => {
  const routeKey = useContext(RouteKeyContext);
  const [isInView, setIsInView] = useState(false);
  useEffect(() => watchShown(routeKey, setIsInView), [routeKey]);
  return isInView;
};

/** For what lies over all screens: tells it that the one it was opened on has left the view. */
export const useScreenLeft = (onLeft: () => void) => {
  const left = useEffectEvent(onLeft);
  useEffect(() => {
    const screen = shownComponentId();
    const subscription = navigation.on('disappear', ({ componentId }) => {
      if (componentId === screen) left();
    });
    return () => subscription.remove();
  }, []);
};

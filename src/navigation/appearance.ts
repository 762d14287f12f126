import { createContext, useContext, useEffect, useEffectEvent, useState } from 'react';
import { watchShown } from './layer';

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

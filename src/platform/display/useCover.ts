import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';
import type { ModalProps } from 'react-native';

/** Whether another screen lies over the caller's own, asked for only while `isOpen`. */
export const useIsCovered = (isOpen: boolean): boolean => {
  // Nothing for what lies over all screens.
  const screen = useContext(NavigationContext);
  const subscribe = (listener: () => void) => {
    if (!isOpen || !screen) return () => undefined;
    const stops = [screen.addListener('focus', listener), screen.addListener('blur', listener)];
    return () => {
      for (const stop of stops) stop();
    };
  };
  return useSyncExternalStore(subscribe, () => isOpen && screen?.isFocused() === false);
};

/**
 * A modal lies over everything, also over a screen that comes to cover its own. It then counts as closed until its
 * screen is back, and whoever opened it is told of neither.
 */
export const useCover = ({ visible = true, onDismiss }: ModalProps) => {
  const isOpen = !useIsCovered(visible) && visible;
  const isUp = useRef(false);
  const wasWanted = useRef(false);
  const tell = useEffectEvent(() => onDismiss?.());
  useEffect(() => {
    if (isOpen) isUp.current = true;
    // Closed while it was covered: it has gone before.
    if (wasWanted.current && !visible && !isUp.current) tell();
    wasWanted.current = visible;
  }, [isOpen, visible]);

  const endClosing = () => {
    isUp.current = false;
    if (!visible) onDismiss?.();
  };
  return { isOpen, onDismiss: endClosing };
};

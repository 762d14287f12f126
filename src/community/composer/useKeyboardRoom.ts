import { useEffect, useRef, useState } from 'react';
import { Keyboard, Platform, type ScrollView } from 'react-native';

const SCROLL_DELAY = 100;

/** Scrolls to `bodyTop` while the body is typed in, and back once the keyboard has gone. */
export const useKeyboardRoom = (bodyTop: number) => {
  const scrollRef = useRef<ScrollView>(null);
  // By the keyboard's own events: with a hardware keyboard a focused input brings none up, and none goes.
  const [keyboardShowing, setKeyboardShowing] = useState(false);

  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', () => setKeyboardShowing(true));
    const hidden = Keyboard.addListener('keyboardDidHide', () => {
      scrollRef.current?.scrollTo({ y: 0 });
      setKeyboardShowing(false);
    });
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);

  const onInputFocus = () => {
    // Browsers bring an input into sight themselves.
    if (Platform.OS !== 'web') setTimeout(() => scrollRef.current?.scrollTo({ y: bodyTop }), SCROLL_DELAY);
  };
  return { scrollRef, keyboardShowing, onInputFocus };
};

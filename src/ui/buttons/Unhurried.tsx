import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';

const DOUBLE_CLICK_TIME = 600;

/** Lets no press through at first: the second half of a double click must not decide what can't be undone. */
export const Unhurried = ({ children }: { children: ReactNode }) => {
  const [takesPresses, setTakesPresses] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setTakesPresses(true), DOUBLE_CLICK_TIME);
    return () => clearTimeout(timer);
  }, []);
  return <View pointerEvents={takesPresses ? 'auto' : 'none'}>{children}</View>;
};

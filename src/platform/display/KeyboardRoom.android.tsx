import { type ReactNode, useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';

/** Android lays its keyboard over the app: this leaves the screens what is still to be seen. */
export const KeyboardRoom = ({ children }: { children: ReactNode }) => {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => setHeight(endCoordinates.height)),
      Keyboard.addListener('keyboardDidHide', () => setHeight(0)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return <View style={{ flex: 1, paddingBottom: height }}>{children}</View>;
};

import { type ReactNode, useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

/** Android lays its keyboard over the app: this leaves the screens what is still to be seen. */
export const KeyboardRoom = ({ children }: { children: ReactNode }) => {
  const insets = useSafeAreaInsets();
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

  // The height leaves out the navigation bar under the keyboard, which screens then needn't keep clear of.
  const isOpen = height > 0;
  return (
    <View style={{ flex: 1, paddingBottom: isOpen ? height + insets.bottom : 0 }}>
      <SafeAreaInsetsContext.Provider value={isOpen ? { ...insets, bottom: 0 } : insets}>
        {children}
      </SafeAreaInsetsContext.Provider>
    </View>
  );
};

import { GestureHandlerRootView } from 'react-native-gesture-handler';

/** Gestures work inside this view only. */
export const GestureRoot = GestureHandlerRootView;

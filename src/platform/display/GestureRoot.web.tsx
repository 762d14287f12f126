import { View } from 'react-native';

/** Browsers need no such root, and are spared loading the gestures before a screen wants them. */
export const GestureRoot = View;

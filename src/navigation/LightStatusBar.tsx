import { StatusBar } from 'react-native';
import { useIsInView } from './appearance';

/** For a screen with a dark top: the clock and icons above it are light while it is in view. */
export const LightStatusBar = () => (useIsInView() ? <StatusBar barStyle="light-content" /> : null);

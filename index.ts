import '@expo/metro-runtime';
import { registerRootComponent } from 'expo';
import { completeSignInWindow } from './src/platform/oauth/signInWindow';

// Loading `Main` starts the app, which a tracker's sign-in window must not do a second time.
if (!completeSignInWindow()) registerRootComponent(require('./src/app/Main').Main);

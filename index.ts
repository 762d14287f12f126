import '@expo/metro-runtime';
import { registerRootComponent } from 'expo';
import { registerPlaybackService } from './src/platform/media/remoteControls';
import { startUnlessSignInWindow } from './src/platform/oauth/signInWindow';

registerPlaybackService(() => require('./src/content/podcasts/playbackService').playbackService);

// Loading `Main` starts the app, which a tracker's sign-in window must not do a second time.
startUnlessSignInWindow(registerRootComponent, () => require('./src/app/Main').Main);

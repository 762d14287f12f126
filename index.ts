import '@expo/metro-runtime';
import { registerRootComponent } from 'expo';
import { registerPlaybackService } from './src/platform/media/remoteControls';
import { completeSignInWindow } from './src/platform/oauth/signInWindow';

registerPlaybackService(() => require('./src/content/podcasts/playbackService').playbackService);

// Loading `Main` starts the app, which a tracker's sign-in window must not do a second time.
if (!completeSignInWindow()) registerRootComponent(require('./src/app/Main').Main);

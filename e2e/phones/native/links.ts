import type { Fake } from '../phone/device';

/**
 * What the app opens outside itself is noted on the disk "opened", by address. A tracker's sign-in page is
 * closed unanswered, unless the disk "sign-in" holds a "decision".
 */
export default ((host) => {
  const { disk } = host;
  const open = (how: string, answer?: object) => async (url: string) => {
    disk('opened').set(url, how);
    return answer;
  };
  /** Where the page sends the member once they have decided. */
  const decide = async (url: string) => {
    const decision = disk('sign-in').get('decision');
    if (!decision || !url.includes('/oauth2/authorize')) return undefined;
    const body = new URLSearchParams({ decision });
    return (await host.club.answer(new Request(url, { method: 'POST', body }))).headers.get('Location');
  };
  /** An iPhone's first browser doesn't come up, as while another closes. It bars all others until it is dismissed. */
  let failure: 'due' | 'barring' | undefined = host.model.platform === 'ios' ? 'due' : undefined;
  const linking = {
    getInitialURL: async () => null,
    canOpenURL: async () => true,
    openURL: open('system'),
    openSettings: async () => {},
  };
  return {
    modules: {
      LinkingManager: linking,
      IntentAndroid: linking,
      ShareModule: { share: async () => ({ action: 'sharedAction' }) },
    },
    expoModules: {
      ExpoLinking: { getLinkingURL: () => null },
      ExpoWebBrowser: {
        // Android has no sign-in session: the answer comes back from the browser as a link.
        openBrowserAsync: async (address: string) => {
          if (failure) {
            const type = failure === 'due' ? 'cancel' : 'locked';
            failure = 'barring';
            return { type };
          }
          const url = await decide(address);
          if (!url) return open('browser', { type: 'cancel' })(address);
          host.clock.after(100, () => host.emit('url', { url }));
          host.clock.after(150, () => host.emit('appStateDidChange', { app_state: 'active' }));
          return { type: 'opened' };
        },
        openAuthSessionAsync: async (address: string) => {
          const url = await decide(address);
          return url ? { type: 'success', url } : open('sign-in', { type: 'cancel' })(address);
        },
        dismissBrowser: async () => {
          failure = undefined;
          return { type: 'dismiss' };
        },
      },
    },
  };
}) satisfies Fake;

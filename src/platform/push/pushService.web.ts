import { CONFIG } from '@/config/buildConfig';
import { randomUUID } from '../uuid';
import type { PushData, PushService } from './pushService';

const TOKEN_KEY = 'pushToken';
const LAUNCH_PARAMETER = 'push';

type PushMessage = { title: string; body?: string; data?: PushData };

/**
 * Browsers get their messages from a stand-in, where the build names one: it sends each as a server event on
 * `<host>/messages/<token>`. An address with `?push=<data as JSON>` is a launch by a tap.
 */
export const pushService: PushService = {
  getToken: async () => (CONFIG.browserPush ? ownToken() : null),
  deleteToken: async () => localStorage.removeItem(TOKEN_KEY),
  onToken: () => () => {},

  onOpened: (listener) => {
    if (!CONFIG.browserPush || !('Notification' in window)) return () => {};
    const messages = new EventSource(`${CONFIG.browserPush.host}/messages/${ownToken()}`);
    messages.onmessage = (event) => {
      const { title, body, data = {} }: PushMessage = JSON.parse(event.data);
      const notification = new Notification(title, { body });
      notification.onclick = () => {
        notification.close();
        window.focus();
        if (messages.readyState !== EventSource.CLOSED) listener(data);
      };
    };
    return () => messages.close();
  },

  takeLaunchPush: async () => {
    const text = launchText;
    launchText = null;
    return CONFIG.browserPush && text ? { data: JSON.parse(text) } : undefined;
  },
};

// From the address as it was opened: navigation may have changed it since.
const [opened] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
let launchText = opened?.type === 'navigate' ? new URL(opened.name).searchParams.get(LAUNCH_PARAMETER) : null;

function ownToken(): string {
  const token = localStorage.getItem(TOKEN_KEY) ?? randomUUID();
  localStorage.setItem(TOKEN_KEY, token);
  return token;
}

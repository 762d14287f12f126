import type { HubConnection as Connection } from '@microsoft/signalr';

export type HubConnection = Pick<
  Connection,
  'start' | 'stop' | 'invoke' | 'on' | 'onclose' | 'onreconnected' | 'state'
>;

/**
 * A connection to a real-time hub, not yet started. It reconnects by itself a few times, after which the hub
 * knows nothing of what was registered before.
 */
export const createHubConnection = async (
  address: string,
  getAccessToken: () => string | Promise<string>,
): Promise<HubConnection> => {
  const { HubConnectionBuilder, LogLevel } = await import('@microsoft/signalr');
  return (
    new HubConnectionBuilder()
      .withUrl(address, { accessTokenFactory: getAccessToken })
      .withAutomaticReconnect()
      // Its log holds the socket's address, and with it the token.
      .configureLogging(LogLevel.None)
      .build()
  );
};

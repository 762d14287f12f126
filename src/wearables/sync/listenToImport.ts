import { CONFIG } from '@/config/buildConfig';
import { awakeTimeout } from '@/platform/awakeTimeout';
import { createHubConnection, type HubConnection } from '@/platform/hubConnection';

/**
 * `…Earlier`: it was over before the app registered. `unexplained`: no success, but no error either.
 * `lost`: the connection broke for good. `unheard`: the hub couldn't be reached, or never told.
 */
export type ImportEnd =
  'succeeded' | 'failed' | 'succeededEarlier' | 'failedEarlier' | 'unexplained' | 'lost' | 'unheard';

const HUB = `${CONFIG.api.activity.host}/api/hub/activity-import`;
const FINISHED = 2;
/** No sync can start while one is waited for. */
const LONGEST_WAIT_MS = 120_000;

/** Tells once how an import has ended. Gives the function after which it tells nothing. */
export const listenToImport = (importId: string, accessToken: string, onEnd: (end: ImportEnd) => void) => {
  let connection: HubConnection | undefined;
  let isOver = false;

  const stop = () => {
    if (isOver) return;
    isOver = true;
    endWait();
    // It is given up either way.
    connection?.stop().catch(() => {});
  };
  const end = (how: ImportEnd) => {
    if (isOver) return;
    stop();
    onEnd(how);
  };
  const endWait = awakeTimeout(() => end('unheard'), LONGEST_WAIT_MS);

  const connect = async () => {
    const hub = await createHubConnection(HUB, () => accessToken);
    if (isOver) return;
    connection = hub;
    const register = () =>
      hub.invoke('Register', importId).catch(() => {
        // Cut off on the way, it is sent again once the connection is back.
        if (hub.state !== 'Reconnecting') end('unheard');
      });

    hub.on('notify', (_id: string, isSuccess: boolean, error?: unknown) => {
      if (isSuccess) end('succeeded');
      else end(error ? 'failed' : 'unexplained');
    });
    hub.on(
      'OnRegistered',
      (_id: string, isSuccess: boolean, record?: { status?: number; error?: unknown }) => {
        if (!isSuccess && record?.status === FINISHED)
          end(record.error ? 'failedEarlier' : 'succeededEarlier');
      },
    );
    hub.onreconnected(() => void register());
    hub.onclose(() => end('lost'));
    await hub.start();
    if (!isOver) await register();
  };
  connect().catch(() => end('unheard'));

  return stop;
};

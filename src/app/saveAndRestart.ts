import { debugLog } from '@/platform/reporting/debugLog';
import { restartApp } from '@/platform/system/restart';
import type { AppStore } from '@/store/buildStore';

const log = debugLog('main');

/** What has just changed is written only a moment later, which a restart would cut off. */
export const saveAndRestart = async (store: Pick<AppStore, 'save'>): Promise<void> => {
  try {
    await store.save();
  } catch (error) {
    log('Unable to save before restarting', error);
  }
  await restartApp();
};

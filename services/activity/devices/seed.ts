import type { WearableDevice } from '@/wearables/records';

/** None at first: a connection needs tokens on the phone, too. */
export const seedDevices = () => ({ devices: [] as WearableDevice[] });

import { seedDevices } from './devices/seed';

export const seedMessage = () => ({
  ...seedDevices(),
});

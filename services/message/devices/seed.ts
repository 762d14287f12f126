/**
 * Starts with no devices; each entry is filed under its device id.
 */
export const seedDevices = () => ({
  devices: {} as Record<string, { userId: string; deviceType: string; token: string }>,
});

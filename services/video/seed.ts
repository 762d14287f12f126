export const seedVideo = () => ({ beacons: [] as Record<string, string>[] });

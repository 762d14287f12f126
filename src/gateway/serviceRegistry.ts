/** Shared service objects under fixed keys (`registryKeys`), filled at start-up and kept for the run. */
const services = new Map<string, unknown>();

export const serviceRegistry = {
  setValue: (key: string, value: unknown): void => {
    services.set(key, value);
  },
  getValue: <T>(key: string): T | null => (services.get(key) as T | undefined) ?? null,
};

export const { getValue, setValue } = serviceRegistry;

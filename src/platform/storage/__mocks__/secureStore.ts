const entries = new Map<string, string>();

export const secureStore = {
  read: jest.fn(async (key: string) => entries.get(key) ?? null),
  write: jest.fn(async (key: string, value: string) => void entries.set(key, value)),
  remove: jest.fn(async (key: string) => void entries.delete(key)),
};

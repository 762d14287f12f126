export type CollectedEvent = { name: string; attributes: Record<string, unknown> };

export const seedAnalytics = () => ({ events: [] as CollectedEvent[] });

import { CONFIG } from '@/config/buildConfig';

/** Hands an event to the analytics service, if the build has one. Only the data layer's sink may: it asks for consent. */
export const logEvent = async (name: string, attributes: Record<string, unknown>): Promise<void> => {
  if (!CONFIG.analytics) return;
  await fetch(CONFIG.analytics.url, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    credentials: 'omit',
    body: JSON.stringify({ name, attributes }),
  });
};

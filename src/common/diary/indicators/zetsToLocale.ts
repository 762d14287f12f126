import { getMessage } from '@/messages/catalogue';

/** The Zet value as the "general.zets" messages take it, rounded to the nearest half. */
export const zetsToLocale = (value: number, type?: string | null) => {
  const [ZETS = '0', HALF] = String(Math.round(value * 2) / 2).split('.');
  if (!type) return { ZETS, HALF };
  const ZETSTYPE = getMessage(type === 'each' ? 'general.zets.each' : 'general.zets.perPerson');
  return { ZETS, HALF, ZETSTYPE };
};

import type { Context } from 'hono';
import { type Env, invalid } from '../http';
import type { Store } from '../state';
import { diaryOf, type Placing } from './diary';

/** The day a date text names. An instant counts as the day it falls on where the member lives. */
export function calendarDay(text: unknown, timeZone: string): string | undefined {
  const value = String(text ?? '');
  if (!/^\d{4}-\d{2}-\d{2}/.test(value) || Number.isNaN(Date.parse(value))) return undefined;
  if (!/(Z|[+-]\d{2}:?\d{2})$/.test(value.slice(10))) return value.slice(0, 10);
  return new Intl.DateTimeFormat('en-CA', { timeZone }).format(new Date(value));
}

export const idsIn = (body: { ids?: unknown }) => (Array.isArray(body.ids) ? body.ids.map(String) : []);

export const badField = (c: Context, field: string, message: string) =>
  invalid(c, message, [{ field, code: `${field}.invalid` }]);
export const badDate = (c: Context) => badField(c, 'planDate', 'A date is required');
export const badPlacing = (c: Context) =>
  badField(c, 'multiplePortionOrFractionOfZetValue', 'A known meal and a number of portions are required');

/** The caller's diary, and how requests speak of its days and meals. */
export function diaryRequests(store: Store) {
  const diary = (c: Context<Env>) => diaryOf(store.state.food, c.get('memberId'));
  const days = (c: Context<Env>) => Object.values(diary(c).days);
  const dateIn = (c: Context<Env>, text: unknown) =>
    calendarDay(text, store.state.account.accounts[c.get('memberId')]?.timeZoneId ?? 'UTC');

  /** Meal and portions as the app sends them; nothing when they make no sense. */
  function placingIn(c: Context<Env>, body: Partial<Placing>): Placing | undefined {
    const mealCategoryId = Number(body.mealCategoryId);
    const portions = Number(body.multiplePortionOrFractionOfZetValue);
    const isKnown = diary(c).mealCategories.some(({ id }) => id === mealCategoryId);
    return isKnown && portions > 0 && portions <= 100
      ? { mealCategoryId, multiplePortionOrFractionOfZetValue: portions }
      : undefined;
  }

  return { diary, days, dateIn, placingIn };
}

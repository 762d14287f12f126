import { dayjs } from '@/platform/dates';
import { FORMAT_DATE } from './records';

/** The text under which a date's plan is kept, such as "2024-06-03"; today's without a date. */
export const dateKeyOf = (date?: string): string => dayjs(date).format(FORMAT_DATE);

export const today = (): string => dateKeyOf();
export const previousDay = (date: string): string => dayjs(date).subtract(1, 'day').format(FORMAT_DATE);
export const nextDay = (date: string): string => dayjs(date).add(1, 'day').format(FORMAT_DATE);

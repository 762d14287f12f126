/*
 * Steps a date one calendar day back or forward and returns it in FORMAT_DATE.
 */
import { dayjs } from '../../platform/dates';
import { FORMAT_DATE } from '../records';

export const previousDay = (date: string): string => dayjs(date).subtract(1, 'day').format(FORMAT_DATE);
export const nextDay = (date: string): string => dayjs(date).add(1, 'day').format(FORMAT_DATE);

/*
 * Joins two translated words and two numbers with spaces, current before total.
 */
import { getMessage } from '@/messages/catalogue';

export const pageOfLabel = (current: number, total: number) =>
  [
    getMessage('stepsToSuccess.a11y.misc.page'),
    current,
    getMessage('stepsToSuccess.a11y.misc.of'),
    total,
  ].join(' ');

/*
 * Chooses the text for the error page, the most specific first: the catalogue's message for the
 * error's code, then the text of the failed answer, then the caller's message, then the general
 * description.
 */
import { getMessage, hasMessage } from '@/messages/catalogue';
import type { ErrorEntry } from '@/store/slices/error';

export type ErrorDescription = {
  error?: ErrorEntry;
  /** Shown when the error itself has nothing to say. */
  errorMessage?: string;
  defaultMessageOnly?: boolean;
};

/** What a failed request's answer said. */
const responseText = (message: unknown): string | undefined => {
  const text = (message as { response?: { text?: unknown } } | null | undefined)?.response?.text;
  return typeof text === 'string' && text ? text : undefined;
};

export const errorDescription = ({ error, errorMessage, defaultMessageOnly }: ErrorDescription): string => {
  const code = error?.code;
  const detail = code && hasMessage(code) ? getMessage(code, {}) : responseText(error?.message);
  // With defaultMessageOnly just the error's own detail is passed over; a given errorMessage still
  // goes before the general description.
  return (!defaultMessageOnly && detail) || errorMessage || getMessage('generalError.description');
};

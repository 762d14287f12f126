import { type GetMessage, hasMessage, type MessageKey } from '@/messages/catalogue';
import type { FieldMessage } from '@/ui/inputs/fieldProps';

/** What the member reads of a message that a rule or a service left. A service's code may have no text. */
export const fieldText = (message: FieldMessage, getMessage: GetMessage): string => {
  if (typeof message === 'string') return message;
  const { locale, params = {} } = message;
  return getMessage<MessageKey>(hasMessage(locale) ? locale : 'general.forms.generalErrorMessage', params);
};

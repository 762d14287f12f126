import type { GetMessage, MessageKey } from '@/messages/catalogue';
import type { FieldMessage } from '@/ui/inputs/fieldProps';

/** What the member reads of a message that a rule or a service left. */
export const fieldText = (message: FieldMessage, getMessage: GetMessage): string =>
  typeof message === 'string' ? message : getMessage(message.locale as MessageKey, message.params ?? {});

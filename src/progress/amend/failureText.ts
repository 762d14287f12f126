import { kindOf, refusalOf } from '@/gateway/GatewayError';
import { getMessage, hasMessage } from '@/messages/catalogue';

/** The service gives its reasons as message keys or as sentences. */
export const reasonText = (reason: string) => (hasMessage(reason) ? getMessage(reason) : reason);

/** What the member is told of a save that failed: the service's reason, where it had one. */
export const failureText = (error?: unknown) => {
  const refusal = kindOf(error) === 'refused' ? refusalOf(error) : undefined;
  return reasonText(refusal?.fields?.[0]?.message || refusal?.message || 'general.forms.generalErrorMessage');
};

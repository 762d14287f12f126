import { refusalOf, statusOf } from '@/gateway/GatewayError';
import type { AppThunk } from '@/store/types';
import { forgotPasswordHandler } from '../account/accountActions';

export const forgotPasswordErrorCodes = {
  emailNotConfirmed: 'email.notconfirmed',
  accountIsArchived: 'accountisarchived',
} as const;

const knownCodes: string[] = Object.values(forgotPasswordErrorCodes);

const noAnswer = {
  response: { data: { error: { fields: [{ field: 'email', message: { locale: 'generalError.title' } }] } } },
};

/**
 * Resolves with the code when the member must confirm the address first. Any other answer counts as sent, so
 * that nobody learns which addresses have an account; without an answer it rejects with an error for the field.
 */
export const sendPasswordReset =
  (email: string): AppThunk<Promise<string | null>> =>
  async (dispatch) => {
    try {
      await dispatch(forgotPasswordHandler(email));
      return null;
    } catch (failure) {
      if (statusOf(failure) === undefined) throw noAnswer;
      const code = refusalOf(failure)?.code;
      return code !== undefined && knownCodes.includes(code) ? code : null;
    }
  };

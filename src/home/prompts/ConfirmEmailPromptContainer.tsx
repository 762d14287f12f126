/*
 * Feeds the e-mail prompt from the store and runs the request that sends the message again. Each
 * good outcome is a message key, which becomes the success banner once the prompt is told to
 * close.
 */
import { sendEmailConfirmation } from '@/auth/account/accountActions';
import { userAccountSelector } from '@/auth/account/accountSelectors';
import { refusalOf } from '@/gateway/GatewayError';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { tellSuccess } from '@/ui/banner/bannerActions';
import { useWrite } from '@/ui/loading/useWrite';
import { ConfirmEmailPrompt, type ConfirmEmailPromptProps } from './ConfirmEmailPrompt';

export const ConfirmEmailPromptContainer = (
  props: Pick<ConfirmEmailPromptProps, 'visible' | 'closeModal' | 'onModalHide'>,
) => {
  const dispatch = useAppDispatch();
  const email = useAppSelector((state) => userAccountSelector(state)?.email);
  const isConnected = useAppSelector(({ network }) => network.isConnected);

  const resend = useWrite(
    () =>
      dispatch(sendEmailConfirmation()).then(
        () => 'confirmEmailPrompt.bannerTitle' as const,
        (error) => {
          // An address that is already confirmed counts as success with its own message. Other
          // errors are thrown on, so that they reach `onFailed` and the report.
          if (refusalOf(error)?.code !== 'email.alreadyconfirmed') throw error;
          return 'confirmEmailPrompt.verified' as const;
        },
      ),
    {
      // The answer may come after the member has put the prompt off, so `closeModal` must bear a
      // late call.
      onDone: (outcome) => {
        props.closeModal();
        dispatch(tellSuccess(outcome));
      },
      onFailed: props.closeModal,
      reportAs: 'Error sending confirmation email from ConfirmEmailPrompt',
    },
  );

  return (
    <ConfirmEmailPrompt
      {...props}
      email={email}
      isConnected={isConnected}
      isSending={resend.isPending}
      onResend={resend.run}
    />
  );
};

import { openChat } from '@/auth/chat/openChat';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import type { Prechat } from '@/platform/liveChat';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { messageOf } from '@/platform/reporting/messageOf';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { useWrite } from '@/ui/loading/useWrite';
import { testIds } from '@/ui/testIds';
import { ErrorText } from '../ErrorText';
import { Heading, Paragraph } from '../pageTexts';
import { chatHours, OpeningHours } from './OpeningHours';

type ChatWithUsProps = {
  liveChatContactInfo: Prechat;
  headerText?: PlainMessageKey;
  descriptionText?: PlainMessageKey;
};

export const ChatWithUs = ({
  liveChatContactInfo,
  headerText = 'contactUsForm.chatWithUs.header',
  descriptionText = 'contactUsForm.chatWithUs.description',
}: ChatWithUsProps) => {
  const dispatch = useAppDispatch();
  const isClosing = useAppSelector(({ chat }) => chat.isClosing);
  const start = useWrite(
    () =>
      dispatch(openChat(liveChatContactInfo)).catch((errorObject) => {
        captureErrorReport({
          errorMessage: `Error starting chat: ${messageOf(errorObject)}`,
          errorObject,
          captureContext: { extra: { context: 'startChat in ChatWithUs' } },
        });
        return false;
      }),
    { lock: 'chat', failure: 'shownByScreen' },
  );
  return (
    <>
      <Heading id={headerText} />
      <Paragraph id={descriptionText} />
      <OpeningHours options={chatHours} />
      <ActionButton
        type="primary"
        text={getMessage('contactUsForm.chatWithUs.buttonText')}
        testID={testIds.CONTACT_US_CHAT_BUTTON}
        useReachable
        disabled={isClosing}
        isRunning={start.isPending}
        onPress={start.run}
      />
      {start.status === 'failed' && <ErrorText text={getMessage('contactUsForm.chatWithUs.error')} />}
    </>
  );
};

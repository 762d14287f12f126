import { Platform, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getMessage } from '@/messages/catalogue';
import { hasLiveChat } from '@/platform/liveChat';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useWrite } from '@/ui/loading/useWrite';
import { size } from '@/ui/theme/size';
import { ChatButton } from '../chat/ChatButton';
import { clearChatError } from '../chat/chatSlice';
import { openChat } from '../chat/openChat';
import { tellChatFailure } from '../chat/tellChatFailure';

/** Lets a member who can't log in talk to the club. A conversation under way has its own bubble. */
export const PublicChatButton = () => {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const conversationId = useAppSelector((state) => state.chat.conversationId);

  const openPublicChat = useWrite(
    async () => {
      dispatch(clearChatError());
      try {
        await dispatch(openChat());
      } catch (errorObject) {
        captureErrorReport({
          errorMessage: 'Error starting chat',
          errorObject,
          captureContext: {
            extra: { context: 'startChat in EnterCredentials' },
            tags: { platform: Platform.OS, feature: 'login_chat' },
          },
        });
        tellChatFailure();
      }
    },
    { lock: 'chat' },
  );

  if (conversationId || !hasLiveChat()) return null;
  return (
    <ChatButton
      accessibilityLabel={getMessage('chat.start')}
      isBusy={openPublicChat.isPending}
      onPress={openPublicChat.run}
      style={[styles.button, { bottom: bottom + size(5) }]}
    />
  );
};

const styles = StyleSheet.create({ button: { position: 'absolute', right: size(5) } });

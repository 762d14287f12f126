import { Platform, StyleSheet } from 'react-native';
import { CONFIG } from '@/config/buildConfig';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { hasLiveChat, startChat } from '@/platform/liveChat';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { useWrite } from '@/ui/loading/useWrite';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';
import { clearChatError, setConversationId } from '../chat/chatSlice';

/** Lets a member who can't log in talk to the club. A conversation under way has its own bubble. */
export const PublicChatButton = () => {
  const { getMessage } = useLocaleAndNavigation();
  const dispatch = useAppDispatch();
  const conversationId = useAppSelector((state) => state.chat.conversationId);

  const { run: openPublicChat } = useWrite(async () => {
    dispatch(clearChatError());
    try {
      const started = await startChat({ ...CONFIG.liveChat });
      if (started?.conversationId) dispatch(setConversationId(started.conversationId));
    } catch (errorObject) {
      captureErrorReport({
        errorMessage: 'Error starting chat',
        errorObject,
        captureContext: {
          extra: { context: 'startChat in EnterCredentials' },
          tags: { platform: Platform.OS, feature: 'login_chat' },
        },
      });
    }
  });

  if (conversationId || !hasLiveChat()) return null;
  return (
    <IconButton
      icon={iconNames.COMMENT_BORDER}
      iconSize={24}
      iconColor={appTheme.colors.white}
      accessibilityLabel={getMessage('contactUsForm.chatWithUs.buttonText')}
      onPress={openPublicChat}
      containerStyle={styles.button}
    />
  );
};

const styles = StyleSheet.create({
  button: {
    ...circle(size(14)),
    position: 'absolute',
    right: size(5),
    bottom: size(8),
    backgroundColor: appTheme.colors.brandRed,
  },
});

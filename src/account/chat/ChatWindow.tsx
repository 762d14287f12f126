import { useRef } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getMessage } from '@/messages/catalogue';
import type { ChatMessage, Conversation } from '@/platform/chat/chatService';
import { KeyboardRoom } from '@/platform/display/KeyboardRoom';
import { Modal } from '@/platform/display/Modal';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { isiOS } from '@/platform/system/platformFlags';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { DisplayText } from '@/ui/controls/DisplayText';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { useWrite } from '@/ui/loading/useWrite';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { ErrorText } from '../ErrorText';
import { resumeChat } from './bubbleActions';
import { type Draft, useConversation } from './useConversation';

const { baseStyle, colors } = appTheme;

const LONGEST_MESSAGE = 2000;

const Message = ({ agentName, text }: ChatMessage) => (
  <View accessible style={[styles.message, agentName ? styles.theirs : styles.mine]}>
    {!!agentName && <Text style={styles.agent}>{agentName}</Text>}
    <Text style={[baseStyle.formalOriginal, !agentName && styles.light]}>{text}</Text>
  </View>
);

/** The service has ended the conversation. A new one takes its place. */
const Farewell = () => {
  const restart = useWrite(resumeChat, { failure: 'shownByScreen' });
  return (
    <View style={styles.farewell}>
      <ErrorText text={getMessage(restart.status === 'failed' ? 'chat.startFailed' : 'chat.over')} />
      <ActionButton
        type="primary"
        text={getMessage('chat.start')}
        isRunning={restart.isPending}
        onPress={restart.run}
      />
    </View>
  );
};

type ChatWindowProps = Draft & { conversation: Conversation; onHide: () => void };

const Talk = ({ conversation, onHide, ...writing }: ChatWindowProps) => {
  const { top, bottom } = useSafeAreaInsets();
  const list = useRef<ScrollView>(null);
  const { draft, setDraft } = writing;
  const { messages, isCutOff, isOver, canSend, hasFailed, send } = useConversation(conversation, writing);
  const showNewest = () => list.current?.scrollToEnd();
  return (
    <KeyboardAvoidingView behavior={isiOS ? 'padding' : undefined} style={styles.page}>
      <View style={[styles.header, { paddingTop: top }]}>
        <DisplayText accessibilityRole="header" style={styles.title}>
          {getMessage('chat.title')}
        </DisplayText>
        <IconButton
          icon={iconNames.ARROW_DOWN}
          iconSize={size(5)}
          iconColor={colors.white}
          accessibilityLabel={getMessage('chat.hide')}
          onPress={onHide}
        />
      </View>
      <ScrollView
        ref={list}
        tabIndex={0}
        keyboardShouldPersistTaps="handled"
        onContentSizeChange={showNewest}
        onLayout={showNewest}
      >
        <View ref={maskSensitiveView} collapsable={false} aria-live="polite" style={styles.messages}>
          {messages.map((message) => (
            <Message key={message.id} {...message} />
          ))}
        </View>
      </ScrollView>
      {isOver && <Farewell />}
      {!isOver && (hasFailed || isCutOff) && (
        <ErrorText
          text={getMessage(hasFailed ? 'chat.sendFailed' : 'chat.cutOff')}
          containerStyle={styles.error}
        />
      )}
      <View
        ref={maskSensitiveView}
        collapsable={false}
        style={[styles.composer, { paddingBottom: bottom + size(2) }]}
      >
        <TextInput
          accessibilityLabel={getMessage('chat.placeholder')}
          placeholder={getMessage('chat.placeholder')}
          placeholderTextColor={colors.darkTone56}
          value={draft}
          onChangeText={setDraft}
          maxLength={LONGEST_MESSAGE}
          returnKeyType="send"
          submitBehavior="submit"
          blurOnSubmit={false}
          onSubmitEditing={send}
          style={styles.entry}
        />
        <TextButton isRepeatable text={getMessage('chat.send')} disabled={!canSend} onPress={send} />
      </View>
    </KeyboardAvoidingView>
  );
};

/** The conversation, over the whole app. Hiding it doesn't end it. */
export const ChatWindow = (props: ChatWindowProps) => {
  return (
    <Modal
      visible
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="slide"
      onRequestClose={props.onHide}
    >
      <KeyboardRoom>
        <Talk {...props} />
      </KeyboardRoom>
    </Modal>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.warmTone },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: size(10),
    paddingRight: size(5),
    backgroundColor: colors.brandRed,
  },
  title: {
    ...baseStyle.titles,
    flex: 1,
    paddingVertical: size(3),
    marginVertical: 0,
    color: colors.primaryLight,
    textAlign: 'center',
  },
  messages: { padding: size(4), gap: size(3) },
  message: { maxWidth: '85%', paddingVertical: size(2), paddingHorizontal: size(3), borderRadius: size(4) },
  theirs: {
    ...baseStyle.shadow,
    alignSelf: 'flex-start',
    borderBottomLeftRadius: size(1),
    backgroundColor: colors.white,
  },
  mine: { alignSelf: 'flex-end', borderBottomRightRadius: size(1), backgroundColor: colors.brandRed },
  agent: { ...baseStyle.formalLight, color: colors.brandRed },
  light: { color: colors.white },
  farewell: { gap: size(2), marginHorizontal: size(4), marginBottom: size(2) },
  error: { marginHorizontal: size(4), marginBottom: size(2) },
  composer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(3),
    paddingTop: size(2),
    paddingHorizontal: size(4),
    borderTopWidth: 1,
    borderTopColor: colors.veryLightTone,
    backgroundColor: colors.primaryLight,
  },
  entry: {
    ...baseStyle.formalOriginal,
    lineHeight: undefined,
    flex: 1,
    minWidth: 0,
    minHeight: size(11),
    paddingHorizontal: size(4),
    borderWidth: 1,
    borderColor: colors.lightTone,
    borderRadius: size(6),
  },
});

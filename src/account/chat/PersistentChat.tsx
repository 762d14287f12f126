import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ChatButton } from '@/auth/chat/ChatButton';
import { setChatPosition } from '@/auth/chat/chatSlice';
import { tellChatFailure } from '@/auth/chat/tellChatFailure';
import { getMessage } from '@/messages/catalogue';
import { systemAlert } from '@/platform/system/systemAlert';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { useWrite } from '@/ui/loading/useWrite';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';
import { endConversation, resumeChat } from './bubbleActions';
import {
  type ChatBubblePosition,
  defaultPosition,
  getChatPosition,
  inSight,
  restingPlace,
  saveChatPosition,
} from './chatPosition';
import { DraggableFrame } from './DraggableFrame';

const { colors } = appTheme;

/** Away from the chat button, which the cross lies on. */
const CROSS_MARGIN = { top: size(4), right: size(3), bottom: size(1), left: size(2) };

/** Floats over every screen while a conversation is held: a tap resumes it, the cross ends it. */
export const PersistentChat = () => {
  const dispatch = useAppDispatch();
  const window = useWindowDimensions();
  const isClosing = useAppSelector(({ chat }) => chat.isClosing);
  const position = useAppSelector(({ chat }) => chat.position);
  const [stored, setStored] = useState<ChatBubblePosition | null>();
  useEffect(() => {
    void getChatPosition().then(setStored);
  }, []);

  const resume = useWrite(resumeChat, { failure: 'toldByThunk', onFailed: tellChatFailure });
  const askToEnd = () =>
    systemAlert({
      title: getMessage('chat.end.title'),
      message: getMessage('chat.end.question'),
      buttons: [
        { text: getMessage('chat.end.cancel'), style: 'cancel' },
        { text: getMessage('chat.end.confirm'), onPress: () => void dispatch(endConversation(window)) },
      ],
      cancelable: true,
    });
  const drop = (released: ChatBubblePosition) => {
    const resting = restingPlace(released, window);
    dispatch(setChatPosition(resting));
    void saveChatPosition(resting);
  };

  if (!position && stored === undefined) return null;
  return (
    <View style={styles.room}>
      <DraggableFrame position={inSight(position ?? stored ?? defaultPosition(window), window)} onDrop={drop}>
        <ChatButton
          accessibilityLabel={getMessage('chat.resume')}
          isBusy={resume.isPending || isClosing}
          onPress={resume.run}
          style={styles.button}
        />
        {!isClosing && (
          <IconButton
            icon={iconNames.CROSS}
            iconSize={size(3)}
            iconColor={colors.white}
            accessibilityLabel={getMessage('chat.end.label')}
            hitSlop={CROSS_MARGIN}
            onPress={askToEnd}
            containerStyle={styles.cross}
            contentContainerStyle={styles.crossDisc}
          />
        )}
      </DraggableFrame>
    </View>
  );
};

const styles = StyleSheet.create({
  // Unclipped, a bubble dragged over the edge would let a browser scroll the whole page.
  room: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none' },
  button: { alignSelf: 'flex-end' },
  cross: { position: 'absolute', top: -size(1), right: -size(1) },
  crossDisc: { ...circle(size(6)), elevation: 5, backgroundColor: colors.primaryDark },
});

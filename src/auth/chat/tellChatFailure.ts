import { getMessage } from '@/messages/catalogue';
import { systemAlert } from '@/platform/system/systemAlert';

/** For the round chat buttons, which have no room for a text beside them. */
export const tellChatFailure = (): void =>
  systemAlert({
    title: getMessage('chat.title'),
    message: getMessage('chat.startFailed'),
    buttons: [{ text: getMessage('chat.ok') }],
    cancelable: true,
  });

import { authPrompt } from '@/auth/session/authPrompt';
import { showModal } from '@/navigation/moves';

/** Not by the screen's own move, whose gate would still be closed to what follows a quickly given password. */
export const askPasswordFirst = (title: string, onAccepted: () => void): void =>
  authPrompt(showModal, onAccepted, title);

import { useEffect, useSyncExternalStore } from 'react';
import { chatWindow } from '@/platform/chat/chatWindow';
import { hideChat } from '@/platform/liveChat';
import { useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/loading/useLoad';

const loadLayer = () => import('@/account/chat/ChatLayer');

const LazyChatLayer = () => {
  const shown = useSyncExternalStore(chatWindow.subscribe, chatWindow.get);
  const { data, status, retry } = useLoad(loadLayer, [], { reportAs: 'Error loading the chat' });
  const hasFailed = status === 'failed';
  useEffect(() => (hasFailed ? chatWindow.subscribe(retry) : undefined), [hasFailed, retry]);
  // A conversation that is no longer held, as after signing out, must not stay on show.
  useEffect(() => hideChat, []);
  return data ? <data.ChatLayer conversation={shown} /> : null;
};

/** Stands over all screens. The chat's code is fetched with the first conversation. */
export const ChatHost = () =>
  useAppSelector(({ chat }) => chat.conversationId !== null && !chat.isClosed) && <LazyChatLayer />;

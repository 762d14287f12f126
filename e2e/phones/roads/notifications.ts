import assert from 'node:assert/strict';
import { NotificationTypes as Types } from '@/account/notifications/notificationTypes';
import type { Club } from '../club';
import type { Phone } from '../driver';
import { options } from '../options';
import { members, type Roads, signIn } from '../road';

const idIn = ({ store }: Club, type: string) =>
  store.state.message.notifications.find(({ _type }) => _type === type)?.id ?? '';
const mentionIn = (club: Club) => idIn(club, Types.MENTION_REPLY_NOTIFICATION);

const onAndroid: Roads = {
  'a phone that got no push token at first is registered at the return to the app': async (phone, club) => {
    await signIn(phone);
    phone.host.emit('appStateDidChange', { app_state: 'background' });
    phone.host.emit('appStateDidChange', { app_state: 'active' });
    await phone.wait();
    assert.equal((await club.requests('/message/v2/devices')).length, 1);
  },

  'a push that started the app is followed, but not again when the app is back': async (phone, club) => {
    await signIn(phone, members.online);
    phone.host.disk('launch').set('push', mentionIn(club));
    await phone.relaunch();
    await phone.see('I have a spare nail');
    await phone.relaunch();
    await phone.see('HomeTab');
    await phone.wait(6000);
    await phone.press('PlannerTab');
  },
};

/** The library keeps what was tapped last until it is asked for, and tells its listeners of it, too. */
const tap = (phone: Phone, messageId: string, notificationId: string) => {
  const message = { messageId, data: { notificationId } };
  phone.host.disk('messaging').set('tapped', JSON.stringify(message));
  return () => phone.host.emit('rnfb_messaging_notification_opened', message);
};

const onIPhone: Roads = {
  'a tapped push is opened once, whether it started the app or not, and not for the next member': async (
    phone,
    club,
  ) => {
    await signIn(phone, members.online);
    tap(phone, 'while running', mentionIn(club))();
    await phone.see('I have a spare nail');
    await phone.press('Close');

    const tell = tap(phone, 'to start', mentionIn(club));
    await phone.relaunch();
    await phone.see('I have a spare nail');
    tell();
    await phone.press('Close');

    await phone.press('MoreTab');
    await phone.press('LogoutButton');
    await signIn(phone);
    await phone.wait(6000);
    const marked = (await club.requests('/notifications')).filter(({ method }) => method === 'PATCH');
    assert.equal(marked.length, 2);
  },

  'the lesson that a push opens keeps its buttons above the tabs': async (phone, club) => {
    await signIn(phone, members.online);
    tap(phone, 'while running', idIn(club, Types.ZETS_ALLOWANCE_CHANGE))();
    for (const button of ['Let’s begin', 'Show me step 1', 'Next', 'Next', 'Next', 'Next', 'Next', 'True'])
      await phone.press(button);
    await phone.press('PlannerTab');
  },
};

export default {
  ...(options.platform === 'android' ? onAndroid : onIPhone),

  'a mention is followed to its reply and answered, and the rest is marked read': async (phone) => {
    await signIn(phone, members.online);
    await phone.press('4 unread notifications');
    await phone.press('WendyWeighsIn mentioned you');
    await phone.see('I have a spare nail');
    await phone.press('CommentInteraction');
    await phone.type('CommentBodyField', 'Keep it for me');
    await phone.press('PublishCommentButton');
    await phone.press('Continue');
    await phone.see('Keep it for me');
    await phone.press('Close');
    await phone.see('3 unread notifications');
    await phone.press('Mark all as read');
    await phone.see('0 unread notifications');
  },
} satisfies Roads;

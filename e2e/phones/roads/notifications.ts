import { NotificationTypes as Types } from '@/account/notifications/notificationTypes';
import { options } from '../options';
import { members, type Roads, signIn } from '../road';

/** The tour's build has no messaging service, without which an iPhone gets no push messages. */
const onAndroid: Roads = {
  'a push that started the app is followed, but not again when the app is back': async (phone, club) => {
    await signIn(phone, members.online);
    const { notifications } = club.store.state.message;
    const mention = notifications.find(({ _type }) => _type === Types.MENTION_REPLY_NOTIFICATION);
    phone.host.disk('launch').set('push', mention?.id ?? '');
    await phone.relaunch();
    await phone.see('I have a spare nail');
    await phone.relaunch();
    await phone.see('HomeTab');
    await phone.wait(6000);
    await phone.press('PlannerTab');
  },
};

export default {
  ...(options.platform === 'android' && onAndroid),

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

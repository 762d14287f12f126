import { members, type Roads, signIn } from '../road';

export default {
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

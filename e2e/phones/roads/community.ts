import assert from 'node:assert/strict';
import { screenIds } from '@/config/screenIds';
import type { Phone } from '../driver';
import { members, type Roads, signIn } from '../road';

export async function openCommunity(phone: Phone) {
  await signIn(phone, members.online);
  await phone.press('CommunityTab');
  await phone.see('Community guidelines');
  await phone.press('StaticContentCloseButton');
  await phone.press('Go to the Community now');
}

async function openPost(phone: Phone, title: string) {
  await phone.type('CommunitySearchField', title);
  await phone.submit('CommunitySearchField');
  await phone.press(['CommunityScrollView', 'PostArticle1']);
  await phone.see('PostAuthor');
}

export default {
  'the feed comes page by page, and a thread is found and read': async (phone, club) => {
    await openCommunity(phone);
    const asked = (await club.requests('/community-feed')).length;
    await phone.scrollToEnd('CommunityScrollView');
    assert.equal((await club.requests('/community-feed')).length, asked + 1);

    await openPost(phone, 'Biscuits at the office');
    await phone.press('Load more comments');
    await phone.press('ReplyDropdownInteraction');
    await phone.press('Load more replies');
    await phone.see('Wool bought.');
  },

  'one’s own post is deleted': async (phone) => {
    await openCommunity(phone);
    await openPost(phone, 'What I eat at three in the morning');
    await phone.press('PageHeaderOptionsButton');
    await phone.press('Delete');
    await phone.press('OK');
    await phone.see('any content matching your search');
  },

  'a post’s options work as a screen of their own, which nothing opens': async (phone, club) => {
    await signIn(phone, members.online);
    let closings = 0;
    await phone.open('showModal', screenIds.COMMUNITY_INTERACTION, {
      type: 'post',
      data: { id: club.store.state.community.posts[0]?.id },
      navigationFuncs: { dismissView: () => (closings += 1) },
    });
    await phone.see('Report post');
    await phone.press('Close');
    assert.equal(closings, 1);
  },
} satisfies Roads;

import assert from 'node:assert/strict';
import { members, type Roads, signIn } from '../road';

export default {
  'a success story is found, turned over and liked': async (phone) => {
    await signIn(phone);
    await phone.press('SuccessStoriesTab');
    await phone.type('Search our success stories', 'salad');
    await phone.submit('Search our success stories');
    await phone.see('3 Results for salad');
    await phone.press(/^Priya, My whole week/);
    await phone.see('Lost 3st 1lb');
    await phone.press('Flip image');
    await phone.press('LikeInteraction');
    await phone.see('213');
    await phone.back();
    await phone.see('3 Results for salad');
  },

  'a feature plays its video and opens its quiz; the legal pages are read': async (phone, club) => {
    await signIn(phone, members.online);
    await phone.press('MoreTab');
    await phone.press('FeaturesButton');
    await phone.press('Your first week, one day at a time');
    await phone.press('View next image');
    await phone.press('Activity video');
    await phone.see('BrightcovePlayer');
    assert.equal((await club.requests('video_view')).length, 1);
    await phone.press('Take the quiz');
    await phone.seeNo('BrightcovePlayer');
    await phone.back();
    await phone.back();
    await phone.back();
    await phone.press('TermsButton');
    await phone.see('Your membership');
    await phone.back();
    await phone.press('PrivacyButton');
    await phone.see('Who can see it');
  },
} satisfies Roads;

import assert from 'node:assert/strict';
import type { Roads } from '../road';
import { openCommunity } from './community';

export default {
  'after a change of the text size, photos can still be added': async (phone) => {
    await openCommunity(phone);
    await phone.changeTextSize();
    await phone.press('CommunityTab');
    await phone.press('PostButton');
    await phone.press('Add a photo');
    await phone.press('Add photo');
    await phone.press('Choose photo from library');
    await phone.press('Next');
    await phone.see('Change your photo');
  },

  'a post is written with a mention, a tag and a then-and-now picture': async (phone, club) => {
    await openCommunity(phone);
    await phone.press('PostButton');
    await phone.type('PostTitleField', 'My soup week');
    await phone.type('PostBodyField', 'The idea came from @gent');
    await phone.press(['MentionsPanelScrollView', 'GentleJean']);
    await phone.press('AddTagsButton');
    await phone.press('CommunityTag0');
    await phone.press('Apply Selected Tags');
    await phone.press('Add a photo');
    await phone.press('Then and now');
    await phone.press('Add your now photo');
    await phone.press('Choose photo from library');
    await phone.press('Next');
    await phone.see('Change your photo');
    await phone.press('PublishPostButton');
    await phone.press('Continue');
    await phone.see('My soup week');
    const sent = (await club.requests('/v2/posts')).find(({ method }) => method === 'POST');
    assert.match(JSON.stringify(sent?.body), /from <@!\d+> ","tags":\[\d+\],"media":\{/);
  },
} satisfies Roads;

import assert from 'node:assert/strict';
import { type Roads, signIn } from '../road';

export default {
  'a podcast episode is chosen and played': async (phone) => {
    await signIn(phone);
    await phone.press('MoreTab');
    await phone.press('Podcast');
    await phone.see('Pull up a chair');
    await phone.press('Vittara');
    await phone.seeNo('Pull up a chair');
    await phone.press('Your first week');
    await phone.press('View transcript');
    await phone.press('PlayEpisodeButton');
    await phone.raise('onRNCSliderSlidingComplete', { value: 20 });
    await phone.press(['PodcastPlayer', 'Pause']);
    await phone.press(['PodcastPlayer', 'Play']);
    await phone.raise('onAccessibilityAction', { actionName: 'decrement' }, 'Position in the episode');
    await phone.see(['PodcastPlayer', 'Pause']);
    await phone.see('00:00:30');
    await phone.back();
    await phone.press('AboutPodcast');
    await phone.see('Ollie');
  },

  'a food is highlighted in the guides': async (phone, club) => {
    await signIn(phone);
    await phone.press('MoreTab');
    await phone.press('Food guides');
    await phone.press('FoodGuidesCategoryButton1');
    await phone.press('FoodGuidesSubCategoryButton1');
    await phone.press('Apple');
    await phone.see('1 highlighted');
    assert.equal((await club.requests('highlighted-food-guide-items')).length, 2);
    await phone.back();
    await phone.see('FoodGuidesSubCategoryButtonHighlighter1');
  },
} satisfies Roads;

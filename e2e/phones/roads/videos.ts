/*
 * Follows activity videos from two sides: browsing by level, playing and paging, then searching,
 * bookmarking and planning. Counts and labels on the screen show that a filter has worked, and the
 * club's requests show that paging has. The player's native events are raised by hand, because
 * full screen is entered outside the app's own buttons.
 */
import assert from 'node:assert/strict';
import { type Roads, signIn } from '../road';
import { openPlanner } from './planner';

export default {
  'videos are filtered and paged; one plays and leads to the cool-downs': async (phone, club) => {
    await signIn(phone);
    await phone.press('MoreTab');
    await phone.press('Activity essentials');
    await phone.press('movessaLevel-8');
    await phone.press('Show activity videos');
    await phone.see('8 results');
    await phone.press('FilterButton');
    await phone.press('MovessaFilter-movessaLevel');
    // The same level is pressed again inside the filter, and the list grows from 8 results to 18.
    await phone.press('movessaLevel-8');
    await phone.press('Apply');
    await phone.see('18 results');
    // Open at the end, since the label may go on after the position and the total.
    await phone.press(/^Activity tile 1 of 18/);
    await phone.press(/^Activity video$/);
    await phone.see('BrightcovePlayer');
    if (phone.platform === 'ios') {
      // Read afresh at each call: the display may turn freely in full screen and goes back to
      // portrait after it.
      const side = () => phone.host.disk('display').get('side');
      await phone.raise('onFullscreenEnter', {}, 'BrightcovePlayer');
      assert.equal(side(), 'any');
      await phone.raise('onFullscreenExit', {}, 'BrightcovePlayer');
      assert.equal(side(), 'portrait');
    }
    await phone.press('DisclaimerButton');
    await phone.see('DisclaimerScrollView');
    await phone.back();
    await phone.press('CoolDownButton');
    await phone.see('Cool-down videos (5)');
    await phone.back();
    await phone.scrollToEnd('ActivityVideoSearchScrollView');
    // One scroll to the end must ask for one further page, not several.
    assert.equal((await club.requests('isInitialLoad=false')).length, 1);
  },

  'videos are bookmarked in the search, and one is planned from the bookmarks': async (phone) => {
    await openPlanner(phone);
    await phone.press('FloatingButton');
    await phone.press('ActivityButton');
    for (const words of ['salsa', 'disco', 'boxing', 'beans']) {
      await phone.type('ActivitySearchField', words);
      await phone.submit('ActivitySearchField');
      await phone.press('VideosTab');
      await phone.press('ActivityVideoTileBookmarkButton');
    }
    await phone.press('Cancel');
    await phone.press('BookmarkedActivitiesTab');
    await phone.press('View all');
    await phone.press('Salsa basics');
    await phone.press('ActivityDurationButton');
    // Lengthens the duration by the action a screen reader would use, so no wheel has to be
    // turned.
    await phone.raise('onAccessibilityAction', { actionName: 'increment' });
    await phone.press('Done');
    await phone.press('AddToPlannerButton');
    // Planning returns to the bookmarks; two steps back from there, the planned video is looked
    // for.
    await phone.see('Bookmarked videos');
    await phone.back();
    await phone.back();
    await phone.see('Salsa basics');
  },
} satisfies Roads;

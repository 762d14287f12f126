/*
 * Goes through the weekly weigh-in to its closing message, once with a break and a restart in the
 * middle, once in the shorter form for a pregnant member. Both roads confirm the weight wheels as
 * they stand, through confirmWheels. The wheels come up again for the target in the longer road.
 */
import type { Phone } from '../driver';
import { members, type Roads, signIn } from '../road';

const COMPLETE = 'Your weekly weigh-in is complete.';

/** Takes the wheels as they open. */
async function confirmWheels(phone: Phone) {
  await phone.press('WeightPicker');
  // Cancel shows that the wheels are open before Done is pressed.
  await phone.see('Cancel');
  await phone.press('Done');
}

export default {
  'a weigh-in is left, restarted, and gone on with to its end': async (phone) => {
    await signIn(phone, members.online);
    await phone.press('WeighInButton');
    await confirmWheels(phone);
    await phone.see("You've maintained this week.");
    await phone.press('Next');
    await phone.see('Step 2 of 4');
    await phone.back();

    await phone.relaunch();
    await phone.press('WeighInButton');
    // No wheels are confirmed after the restart: the weigh-in goes on at its second step.
    await phone.press("I'm pleased");
    await phone.press('Next');
    await phone.press('See my support');
    await phone.press('Show more');
    await phone.back();
    await phone.press('Next');
    await confirmWheels(phone);
    await phone.see('I plan to maintain my weight');
    await phone.press('Add an item (0 added)');
    await phone.press('What I’m going to do to stay on track');
    await phone.type('Example:', 'Walk daily');
    await phone.press('Apply');
    // The count moves from 0 to 1 only with the item applied, so typing alone wouldn't pass.
    await phone.see('Add an item (1 added)');
    await phone.press('Done');
    await phone.see(COMPLETE);
    await phone.press('Continue');
    await phone.see('WeighInButton');
  },

  'a pregnant member has two steps': async (phone) => {
    await signIn(phone, 'pregnant.member@example.org');
    await phone.press('WeighInButton');
    await confirmWheels(phone);
    // From the weight straight to the last page, without the feeling and target steps of the road
    // above.
    await phone.press('Next');
    await phone.see('Pregnancy FAQ');
    await phone.press('Done');
    await phone.see(COMPLETE);
  },
} satisfies Roads;

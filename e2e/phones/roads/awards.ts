import type { Phone } from '../driver';
import { type Roads, signIn } from '../road';

async function openAward(phone: Phone, member: string) {
  await signIn(phone, `award.${member}@example.org`);
  await phone.press('PlannerTab');
  await phone.press('AwardButton');
}

export default {
  'gold is won by a tick, and begun again': async (phone) => {
    await openAward(phone, 'nearly.gold');
    await phone.press('Add more activity');
    await phone.see('30 min to go!');
    await phone.raise('onAccessibilityAction', { actionName: 'decrement' }, 'Minutes that count, by week');
    await phone.see('Week 3');
    await phone.back();
    await phone.press('Brisk walking  30 minutes');
    await phone.see("You've achieved your Gold award");
    await phone.press('Go for Gold again');
    await phone.press('MovessaCardItem-2');
    await phone.see('Add at least 10 min of activity.');
    await phone.back();
    await phone.press('AwardButton');
  },

  'an award that has run out is given up': async (phone) => {
    await openAward(phone, 'expired');
    await phone.see('Try again?');
    await phone.press('Cancel award');
    await phone.see('Go for an activity award!');
  },
} satisfies Roads;

import type { Phone } from '../driver';
import { type Roads, signIn } from '../road';

const tea = 'Tea without milk';

export async function openPlanner(phone: Phone) {
  await signIn(phone);
  await phone.press('PlannerTab');
  await phone.see(tea);
}

async function chooseOption(phone: Phone, option: string) {
  await phone.press('ElantoOptionsMenu');
  await phone.press(option);
}

export default {
  'days are leafed through, and one is reset': async (phone) => {
    await openPlanner(phone);
    await phone.press('dailyOverview.moveForward');
    await phone.seeNo(tea);
    await phone.press('dailyOverview.openCalendar');
    await phone.press('Wednesday 17th June 2026');
    await phone.see(tea);
    await chooseOption(phone, 'Reset your plan');
    await phone.press('Reset my plan');
    await phone.see('Your planned day has been reset');
    await phone.seeNo(tea);
  },

  'edit mode is left without a change, then deletes the day’s foods': async (phone) => {
    await openPlanner(phone);
    await chooseOption(phone, 'Edit your foods');
    await phone.see('DeleteAllItems');
    // The first screen of a tab can't be swiped away.
    await (phone.platform === 'ios' ? phone.press('Cancel') : phone.back());
    await phone.seeNo('DeleteAllItems');

    await chooseOption(phone, 'Edit your foods');
    await phone.press('DeleteAllItems');
    await phone.press('ConfirmAlert');
    await phone.seeNo(tea);
  },
} satisfies Roads;

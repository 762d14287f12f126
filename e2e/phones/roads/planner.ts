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

  'the day is seen by kind of food; a meal is renamed and copied to another day': async (phone) => {
    await openPlanner(phone);
    await chooseOption(phone, 'Vittara view');
    await phone.see('Speed Zerofood');
    await phone.see(tea);
    await phone.back();

    await chooseOption(phone, 'Rename your meal categories');
    await phone.press('Edit Lunch');
    await phone.type('Lunch', 'Midday feast');
    await phone.press('Save');
    await phone.press('Confirm');
    await phone.see('Edit Midday feast');
    await phone.back();

    await chooseOption(phone, 'Copy meals to another day');
    await phone.press('calendar-2026-06-25');
    await phone.press('Midday feast');
    await phone.press(/^Copy$/);
    await phone.press('ConfirmAlert');
    await phone.see('You’ve copied your meals to Thursday 25th June 2026');
    await phone.see('Jacket potato');
    await phone.seeNo(tea);
  },

  'a planned recipe is moved to another meal': async (phone) => {
    const recipe = 'Porridge with warm berries';
    await openPlanner(phone);
    await phone.press(recipe);
    await phone.press('IncreaseMealButton');
    await phone.press('Update');
    await phone.see(['MealCategory1', recipe]);
  },

  'a recipe that is opened while its removal takes long stays, and only its editor closes': async (
    phone,
    club,
  ) => {
    await openPlanner(phone);
    await phone.press('Porridge with warm berries');
    club.hold('/planned-recipes');
    await phone.press('Remove item');
    await phone.press(/^Remove$/);
    await phone.press('View recipe');
    await club.heal();
    await phone.see('Ingredients');
    await phone.back();
    await phone.see(tea);
  },
} satisfies Roads;

import assert from 'node:assert/strict';
import type { Phone } from '../driver';
import type { Roads } from '../road';
import { openPlanner } from './planner';

export async function openFoodSearch(phone: Phone) {
  await openPlanner(phone);
  await phone.press('add to Lunch');
  await phone.press('FoodButton');
}

export async function searchFood(phone: Phone, words: string) {
  await openFoodSearch(phone);
  await phone.type('FoodSearchField', words);
  await phone.submit('FoodSearchField');
}

export default {
  'a food is found and, after a refusal, added as chosen, then moved': async (phone, club) => {
    await searchFood(phone, 'Banana bread');
    await phone.press(['FoodSearchResults', 'Banana bread']);
    await phone.press('IncreasePortionButton');
    await club.fail({ method: 'POST', path: '/plannedfoods', status: 500, times: 1 });
    await phone.press('AddToPlannerButton');
    const refusal = await phone.see('Oh no, it’s not quite worked');
    // Android has live regions for it.
    if (phone.platform === 'ios') assert(phone.host.disk('spoken').has(refusal), 'VoiceOver says nothing');
    await phone.press('AddToPlannerButton');
    await phone.see('Banana bread has been added to your plan');
    await phone.see('You’ve reached your daily Kivos allowance');
    await phone.press('OK');
    await phone.back();
    await phone.see(['MealCategory1', '2 x Banana bread']);
    await phone.press('2 x Banana bread');
    await phone.press('IncreaseMealButton');
    await phone.press('Update');
    await phone.see(['MealCategory2', '2 x Banana bread']);
  },

  'results come page by page': async (phone, club) => {
    await searchFood(phone, 's');
    assert.equal((await club.requests('/search/food')).length, 1);
    await phone.scrollToEnd('FoodSearchResults');
    assert.equal((await club.requests('/search/food')).length, 2);
  },

  'an own food is renamed, planned, and taken off the plan': async (phone) => {
    await openFoodSearch(phone);
    await phone.press('My foods');
    await phone.press('Market-stall cheese');
    await phone.press('Edit');
    await phone.type('CustomFoodNameField', 'Farm cheese');
    await phone.press('Update');
    await phone.press('AddToPlannerButton');
    await phone.see('Farm cheese has been added to your plan');
    await phone.back();
    await phone.press(['MealCategory1', 'Farm cheese']);
    await phone.press('Remove item');
    await phone.press('Remove');
    await phone.see('Farm cheese has been removed from your plan');
  },
} satisfies Roads;

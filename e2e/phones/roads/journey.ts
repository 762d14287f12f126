import assert from 'node:assert/strict';
import type { Phone } from '../driver';
import { members, type Roads, signIn } from '../road';

async function pickToday(phone: Phone, opener: string) {
  await phone.press(opener);
  await phone.press(phone.platform === 'ios' ? 'Confirm' : 'OK');
}

/** Turns the first wheel on from where it opens. */
async function turnStones(phone: Phone, by: number) {
  await phone.press('WeightPicker');
  const turn = { actionName: by > 0 ? 'increment' : 'decrement' };
  for (let turned = 0; turned < Math.abs(by); turned += 1) await phone.raise('onAccessibilityAction', turn);
  await phone.press('Done');
}

export default {
  'a group member starts a journey, then restarts it': async (phone, club) => {
    await signIn(phone, 'no.journey@example.org');
    await phone.press('Start my journey');
    await pickToday(phone, 'Add start date');
    await phone.press('Next');
    await phone.see('Is this your correct height?');
    await phone.press('Next');
    await turnStones(phone, 15);
    await phone.press('Next');
    await phone.see('Add your target weight');
    await turnStones(phone, -3);
    await phone.press('Next');
    await phone.see('Thanks for confirming.');
    await phone.press('Done');

    await phone.press('MoreTab');
    await phone.press('SettingsButton');
    await phone.press('RestartJourneyButton');
    await phone.type('PasswordField', members.password);
    await phone.submit('PasswordField');
    await phone.press('RestartJourneyNextButton');
    await pickToday(phone, 'RestartJourneyStartDatePicker');
    await phone.press('RestartJourneyNextButton');
    await turnStones(phone, 14);
    await phone.press('RestartJourneyNextButton');
    await phone.back();
    await phone.press('RestartJourneyNextButton');
    await phone.press('Skip');
    await phone.press('Yes, I want to restart my journey');
    await phone.press('Yes, restart my journey');
    await phone.see('We’ve restarted your journey');
    assert.equal((await club.requests('/v2/journeys')).length, 1);
    await phone.back();
    await phone.see('RestartJourneyButton');
  },

  'a start date is still asked for after a look at the recipes, and wheels that were open are closed': async (
    phone,
  ) => {
    const look = async (isOver: string) => {
      await phone.see(isOver);
      await phone.pressShortcut('recipe');
      await phone.seeNo(isOver);
      await phone.press('Close');
    };
    await signIn(phone, 'no.journey@example.org');
    await phone.press('Start my journey');
    await phone.press('Add start date');
    await look(phone.platform === 'ios' ? 'Confirm' : 'Select date');
    await phone.press(phone.platform === 'ios' ? 'Confirm' : 'OK');
    await phone.press('Next');
    await phone.press('Next');
    await phone.press('WeightPicker');
    await look('Done');
    await turnStones(phone, 15);
    await phone.press('Next');
    await phone.see('Add your target weight');
  },

  'a healthy BMI ends the membership': async (phone) => {
    await signIn(phone, 'healthy.weight@example.org');
    await phone.press('WeighInButton');
    for (const title of [
      'Quick check before you weigh in',
      'Is this your current weight?',
      'Is this your correct height?',
      'Fantastic!',
    ]) {
      await phone.see(title);
      await phone.press('Next');
    }
    await phone.press('FirstWeighInRefundButton');
    await phone.press('Logout');
    await phone.see('LoginButton');
  },
} satisfies Roads;

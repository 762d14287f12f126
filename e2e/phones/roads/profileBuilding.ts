import type { Phone } from '../driver';
import { members, type Roads } from '../road';

const NEXT = 'buildProfileNextButton';

async function signInBeforeTabs(phone: Phone, email: string) {
  await phone.press('LoginButton');
  await phone.type('UsernameField', email);
  await phone.type('PasswordField', members.password);
  await phone.press('SignInButton');
}

async function pressAll(phone: Phone, ...targets: string[]) {
  for (const target of targets) await phone.press(target);
}

/** Turns the first wheel up, as a screen reader would. */
async function pickWeight(phone: Phone, turns: number) {
  await phone.press('WeightPicker');
  for (let turn = 0; turn < turns; turn += 1) {
    await phone.raise('onAccessibilityAction', { actionName: 'increment' });
  }
  await phone.press('Done');
}

export default {
  'a new group member leaves the wizard, resumes, and finishes': async (phone) => {
    await signInBeforeTabs(phone, 'new.group.member@example.org');
    await pressAll(phone, 'ContinueToBuildProfileButton', 'PreviousMemberOptions3', NEXT);
    await pressAll(phone, 'GroupDetailsYesterday', 'GroupDayOptions6', NEXT, NEXT);
    await phone.press('PageHeaderBackButton');
    await phone.see('Your food preferences');

    await phone.relaunch();
    await pressAll(phone, 'CookingAbilityOptions1', NEXT, 'HealthOptions1', NEXT, 'ActivityOptions0', NEXT);
    await phone.type('UsernameTextInput', 'niall.c');
    await pressAll(phone, NEXT, 'MotivationOptions0', NEXT, 'Get set for success');
    await phone.see('HomeTab');
  },

  'an online member looks at the BMI chart before choosing a target': async (phone) => {
    await signInBeforeTabs(phone, 'half.built@example.org');
    await pressAll(
      phone,
      NEXT,
      'ActivityOptions0',
      NEXT,
      'SuggestedUsernameOptions0',
      NEXT,
      'MotivationOptions0',
      NEXT,
    );
    await pressAll(
      phone,
      'Need some help setting a target?',
      'Enlarge the chart',
      'Shrink the chart',
      'Close',
    );
    await pickWeight(phone, 0);
    await phone.press('BuildProfileFinishButton');
    await phone.see('HomeTab');
  },

  'a lapsed member rejoins': async (phone) => {
    await signInBeforeTabs(phone, 'lapsed.10.days@example.org');
    await pressAll(phone, 'Check my info', 'healthEatingDisorder1', 'healthMedicalDiagnosis1', 'Continue');
    await pickWeight(phone, 14);
    await phone.press('Continue');
    await phone.type('County', 'West Yorkshire');
    await phone.type('PhoneNumberField', '01234567890');
    await phone.press('Continue');
    await phone.see('Pick up my current journey');
    await pressAll(phone, 'Continue', 'Yes, continue', 'I’ll do this later');
    await phone.see('WeighInButton');
  },
} satisfies Roads;

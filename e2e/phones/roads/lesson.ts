import { screenIds } from '@/config/screenIds';
import { members, type Roads, signIn } from '../road';

const quiz = (questions: number) => Array.from({ length: questions }, () => ['True', 'Next']).flat();

export default {
  'the forced lesson is resumed after a restart, and finished': async (phone) => {
    const pressAll = async (...buttons: string[]) => {
      for (const button of buttons) await phone.press(button);
    };
    await phone.press('LoginButton');
    await phone.type('UsernameField', 'forced.lesson@example.org');
    await phone.type('PasswordField', members.password);
    await phone.press('SignInButton');
    await phone.see('page 1 of 23');
    await phone.back();

    await pressAll(
      'Let’s begin',
      'Show me step 1',
      'Next',
      'Next',
      'Next',
      'Next',
      'Next',
      ...quiz(3),
      'On to step 2',
    );
    await phone.relaunch();
    await phone.see('page 9 of 23');
    await pressAll('Next', 'Next', 'Next', 'Next', 'Next', ...quiz(2), 'On to step 3', 'Next');
    await phone.see('5-15 Kivos');
    await pressAll('Next', 'Next', ...quiz(2), 'Show me a day', 'Next', 'Lunch');
    await phone.see('Cajun black bean soup');
    await pressAll('Next', 'I’ve got it', 'Next', 'Finish');
    await phone.seeNo('StepsToSuccessScrollView');
    await phone.see('HomeTab');
  },

  'the short introduction, which nothing opens, plays a video and ends in an award': async (phone) => {
    await signIn(phone, 'first.weigh.in@example.org');
    await phone.open('goToPage', screenIds.VITTARA_INTRO);
    await phone.press('Watch the video');
    await phone.see('BrightcovePlayer');
    await phone.press('Close');
    await phone.press('VtStartJourneyButton');
    await phone.press('Continue');
    await phone.see('HomeTab');
  },
} satisfies Roads;

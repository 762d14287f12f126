import { members, type Roads, signIn } from '../road';

export default {
  'the icon’s shortcuts open over a card and an unfinished post, and both are there again': async (phone) => {
    await signIn(phone, members.online);
    await phone.press('PlannerTab');
    await phone.press('dailyOverview.openCalendar');
    await phone.see('calendar-2026-06-18');
    await phone.pressShortcut('post');
    await phone.type('PostTitleField', 'My soup week');
    await phone.pressShortcut('recipe');
    await phone.see('RecipeSearchField');
    await phone.press('Close');
    await phone.see(['PostTitleField', 'My soup week']);
    await phone.press('Close');
    await phone.press('No');
    await phone.press('calendar-2026-06-18');
    await phone.see('Thursday 18th June 2026');
    await phone.press('dailyOverview.openCalendar');
    await phone.see('calendar-2026-06-18');
  },

  'a goal is written, ticked and binned': async (phone) => {
    await signIn(phone, 'online.member@example.org');
    await phone.see('Hi Owen');
    await phone.see('RecipeArticle1');
    await phone.press('ShowHideActionPlan');
    await phone.press('Add to my action plan');
    await phone.press('What I’m going to do to stay on track');
    await phone.type('Example:', 'Walk daily');
    await phone.press('Apply');
    await phone.press('Walk daily. Not completed.');
    await phone.press('Delete this goal');
    await phone.seeNo('Walk daily');
  },

  'a phone that is folded or opened keeps everything in view': async (phone) => {
    await phone.resize(690);
    await phone.relaunch();
    await signIn(phone, 'online.member@example.org');
    await phone.see('RecipeArticle1');
    await phone.resize(360);
    await phone.press('PlannerTab');
    await phone.resize(690);
    await phone.press('HomeTab');
  },

  'the tour is offered again after a cross, but not once it is finished': async (phone) => {
    await signIn(phone, 'quick.tour@example.org');
    await phone.press('Take the quick tour');
    await phone.press('Let’s go');
    await phone.press('closeButton');

    await phone.press('Take the quick tour');
    await phone.press('Let’s go');
    for (let step = 1; step < 7; step += 1) await phone.press('Next');
    await phone.press('Finish');
    await phone.press('Get started');
    await phone.relaunch();
    await phone.see('Hi Kit');
    await phone.seeNo('Take the quick tour');
  },

  'a shortcut that started the app opens its screen, but not again when the app is back': async (phone) => {
    await signIn(phone);
    const [shortcut] = JSON.parse(phone.host.disk('shortcuts').get('items') ?? '');
    phone.host.disk('launch').set('shortcut', JSON.stringify(shortcut));
    await phone.relaunch();
    await phone.see('RecipeSearchField');
    await phone.relaunch();
    await phone.see('HomeTab');
    await phone.wait();
    await phone.press('PlannerTab');
  },

  'an unconfirmed e-mail address is mentioned once a day': async (phone) => {
    await phone.press('LoginButton');
    await phone.type('UsernameField', 'unconfirmed.email@example.org');
    await phone.type('PasswordField', 'Halvora2026');
    await phone.press('SignInButton');
    await phone.press('DoItLaterButton');
    await phone.relaunch();
    await phone.see('Hi Elaine');
    await phone.seeNo('DoItLaterButton');
  },
} satisfies Roads;

/*
 * Takes members through getting help and leaving: a written enquiry, a live chat that shrinks to a
 * bubble, and the deletion of an account. Steps on the phone are checked against what the club has
 * received. Two of the roads turn on timing, so they hold an answer of the club, act while it is
 * pending, then let it go.
 */
import assert from 'node:assert/strict';
import type { Phone } from '../driver';
import { members, type Roads, signIn } from '../road';

const member = 'week.finished@example.org';

/** Starts a chat and leaves its bubble over the tabs. */
export async function holdChat(phone: Phone) {
  await phone.press('MoreTab');
  await phone.press('ContactUsButton');
  await phone.press('ContactUsChatButton');
  await phone.press('Minimise the chat');
  // The chat is minimised already, so this leaves the contact screen beneath it and brings back
  // the tabs.
  await phone.back();
}

export default {
  'a member writes to the club, then chats until the bubble ends it': async (phone, club) => {
    await signIn(phone, member);
    await phone.press('MoreTab');
    await phone.press('ContactUsButton');
    await phone.press('ChooseDropdownOption');
    // On iOS the choice is confirmed with Done, without naming an option; elsewhere the option
    // itself is pressed.
    await phone.press(phone.platform === 'ios' ? 'Done' : 'App and website support');
    await phone.type('ContactUsMessage', 'The soup recipe is wonderful.');
    await phone.press('ContactUsSendButton');
    await phone.see('Thank you');
    assert.equal(((await club.control('GET', 'enquiries')) as unknown[]).length, 1);

    await phone.press('ContactUsChatButton');
    await phone.type('Type your message', 'Hello');
    await phone.press('Send');
    await phone.see('Hello! What can I do for you today?');
    await phone.press('Minimise the chat');
    await phone.back();
    await phone.press('End the chat');
    await phone.press('End');
    await phone.seeNo('Open your live chat');
  },

  'a slow chat waits for the calendar, a notice for the chat; a shortcut hides it': async (phone, club) => {
    await signIn(phone, members.online);
    await holdChat(phone);
    await phone.press('PlannerTab');
    // Held before the chat is opened, so that the chat is still loading when the calendar comes
    // up.
    club.hold('/conversations');
    await phone.press('Open your live chat');
    await phone.press('dailyOverview.openCalendar');
    // The answer arrives while the calendar is open. The chat is looked for only after a day has
    // been picked and the calendar is gone.
    await club.heal();
    // This label is the day of START in tour.ts, so the two have to change together.
    await phone.press('Wednesday 17th June 2026');
    await phone.see('Minimise the chat');
    // The shortcut comes while the chat is open; its screen must be in reach for Close to be
    // pressed.
    await phone.pressShortcut('recipe');
    await phone.press('Close');

    await phone.press('CommunityTab');
    await phone.press('StaticContentCloseButton');
    await phone.press('Go to the Community now');
    await phone.press('PostButton');
    await phone.type('PostTitleField', 'My soup week');
    await phone.type('PostBodyField', 'Seven soups in seven days');
    // Held so that the post is still being published when the chat opens. Its notice then falls
    // due under the chat, and Continue is pressed once the chat is minimised.
    club.hold('/v2/posts');
    await phone.press('PublishPostButton');
    await phone.press('Open your live chat');
    await club.heal();
    await phone.press('Minimise the chat');
    await phone.press('Continue');
    await phone.see('My soup week');
  },

  'a member changes a setting, then deletes the account': async (phone, club) => {
    await signIn(phone, member);
    await phone.press('MoreTab');
    await phone.press('SettingsButton');
    await phone.press('AwardsPrivacyToggle');
    await phone.see('Private');

    await phone.press('StartDeleteAccount');
    await phone.press('DeleteReason-6');
    await phone.type('PasswordField', members.password);
    await phone.submit('PasswordField');
    // The second tap comes where the confirming button appears. The count of 0 below shows that a
    // hasty double tap doesn't confirm; the separate press after it brings the count to 1.
    await phone.doubleTap('DeleteAccount', 'ConfirmDeleteAccount');
    assert.equal((await club.requests('account-delete-request')).length, 0);
    await phone.press('ConfirmDeleteAccount');
    await phone.see('Your account is now scheduled for deletion.');
    assert.equal((await club.requests('account-delete-request')).length, 1);
    await phone.press('LogoutButton');
    await phone.see('LoginButton');
  },
} satisfies Roads;

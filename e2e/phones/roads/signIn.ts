/*
 * Follows the session from a refused password to signing out, and through lost connections and
 * restarts. The roads read both the screen and the phone's secure disk, which keeps its contents
 * over a relaunch. Where a passing state has to be seen, the club's answer is held back first and
 * let go afterwards.
 */
import assert from 'node:assert/strict';
import { members, type Roads, signIn } from '../road';

export default {
  'a wrong password is told; the right one holds over a restart, until the member signs out': async (
    phone,
  ) => {
    await phone.press('LoginButton');
    await phone.type('UsernameField', members.online);
    await phone.type('PasswordField', 'wrong');
    await phone.press('SignInButton');
    await phone.see('Invalid username and password');
    // Leaves the form with the refused password before the shared sign-in starts.
    await phone.back();

    await signIn(phone, members.online);
    await phone.relaunch();
    await phone.see('CommunityTab');
    assert.ok(phone.host.disk('secure').has('refreshtoken'));

    await phone.press('MoreTab');
    await phone.press('LogoutButton');
    await phone.see('LoginButton');
    // The trackers' tokens wait for the same member, so their owner stays noted.
    assert.deepEqual([...phone.host.disk('secure').keys()], ['trackerTokenOwner']);
    // A second restart shows that signing out is remembered, not just shown.
    await phone.relaunch();
    await phone.see('LoginButton');
  },

  'a lost connection shows, and screens wait for it to return': async (phone) => {
    await signIn(phone);
    await phone.setOnline(false);
    await phone.see('No internet connection.');
    await phone.press('RecipesTab');
    await phone.see('No Network Connection Available');
    await phone.setOnline(true);
    await phone.seeNo('No Network Connection Available');
    // On to another network, without a gap.
    await phone.setOnline(true);
    await phone.press('MoreTab');
    await phone.press('Podcast');
    await phone.see('Pull up a chair');
  },

  'a start without a connection waits, then shows the logo until the session is renewed': async (
    phone,
    club,
  ) => {
    await signIn(phone);
    await phone.setOnline(false);
    await phone.relaunch();
    await phone.see('We’re having a few problems talking to our systems.');
    // The full notice stands alone here, without the banner of the road above.
    await phone.seeNo('No internet connection.');
    // Has to come before the connection returns. Otherwise the session could be renewed before the
    // logo is looked for.
    club.hold('/identity/');
    await phone.setOnline(true);
    // The anchors take the bare name, not a longer text that has it inside.
    await phone.see(/^Halvora$/);
    await phone.seeNo('HomeTab');
    await club.heal();
    await phone.see('HomeTab');
  },

  'a new password is asked for': async (phone, club) => {
    await phone.press('LoginButton');
    await phone.press('ForgotPasswordButton');
    await phone.type('ForgotPasswordField', members.group);
    await phone.press('PasswordResetButton');
    await phone.press('BackToLogin');
    await phone.see('SignInButton');
    // Counts the requests, so a reset sent twice would fail too.
    assert.equal((await club.requests('/request-password-reset')).length, 1);
  },
} satisfies Roads;

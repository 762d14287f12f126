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
    await phone.back();

    await signIn(phone, members.online);
    await phone.relaunch();
    await phone.see('CommunityTab');
    assert.equal(phone.host.disk('secure').size, 1);

    await phone.press('MoreTab');
    await phone.press('LogoutButton');
    await phone.see('LoginButton');
    assert.equal(phone.host.disk('secure').size, 0);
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
  },
} satisfies Roads;

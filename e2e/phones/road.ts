import type { Club } from './club';
import type { Phone } from './driver';

/** What a file of `roads/` exports by default. Each road begins on a new phone, with a new club. */
export type Roads = Record<string, (phone: Phone, club: Club) => Promise<void>>;

export const members = {
  group: 'group.member@example.org',
  online: 'online.member@example.org',
  password: 'Halvora2026',
};

/** From the landing screen to the tabs. */
export async function signIn(phone: Phone, email = members.group) {
  await phone.press('LoginButton');
  await phone.type('UsernameField', email);
  await phone.type('PasswordField', members.password);
  await phone.press('SignInButton');
  await phone.see('HomeTab');
}

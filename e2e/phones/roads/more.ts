import assert from 'node:assert/strict';
import { members, type Roads, signIn } from '../road';

export default {
  'More opens a web page, and a screen from which the member comes back': async (phone) => {
    await signIn(phone, members.online);
    await phone.press('MoreTab');
    await phone.see('Online member events');
    // The first press may bring up nothing on an iPhone.
    await phone.press('FaqsButton');
    await phone.press('FaqsButton');
    assert.match([...phone.host.disk('opened').keys()].join(), /member-site\/faqs/);

    await phone.press('SettingsButton');
    await phone.seeNo('MoreScrollView');
    await phone.back();
    await phone.see('Connect a device or app');
  },
} satisfies Roads;

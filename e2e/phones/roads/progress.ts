import assert from 'node:assert/strict';
import { screenIds } from '@/config/screenIds';
import type { Phone } from '../driver';
import { members, type Roads, signIn } from '../road';
import { holdChat } from './support';

const CHART = 'Weight, week by week';

async function openChart(phone: Phone) {
  await phone.press('ProfileAvatar');
  await phone.press('ProgressChartPreviewButton');
  await phone.see(['ProgressChart', 'Weigh in']);
  await phone.raise('onAccessibilityAction', { actionName: 'decrement' }, CHART);
}

export default {
  'the chart is read week by week, and a week is opened for amending': async (phone) => {
    await signIn(phone, members.online);
    await openChart(phone);
    await phone.press('Amend this weigh-in');
    await phone.see('Amending weight');
    await phone.press('Close');
    await phone.raise('onAccessibilityAction', { actionName: 'increment' }, CHART);
    await phone.press(['ProgressChart', 'Weigh in']);
    await phone.press('PageHeaderBackButton');
    await phone.press('Key to the flags');
    await phone.see('Dekla');
    await phone.back();
    await phone.seeNo('ProgressChart');
    await phone.see('WeightProgress');
  },

  'over the chart on its side a chat goes on, and an amendment that began there ends': async (phone) => {
    await signIn(phone, members.online);
    await holdChat(phone);
    await phone.press('HomeTab');
    await openChart(phone);
    await phone.press('Open your live chat');
    await phone.press('Minimise the chat');
    await phone.press('Amend this weigh-in');
    await phone.press(/^edit$/);
    await phone.raise('onAccessibilityAction', { actionName: 'increment' });
    await phone.press('Done');
    await phone.press('Save');
    await phone.press('Continue');
    await phone.see('ProgressChart');
  },

  'awards are listed by tab': async (phone) => {
    await signIn(phone);
    await phone.press('ProfileAvatar');
    await phone.press('View all');
    await phone.see('Award for Vittara essentials');
    await phone.press('Weight loss');
    await phone.seeNo('Award for Vittara essentials');
    await phone.back();
    await phone.see('MyAwards');
  },

  'the target is changed, and the start weight explained': async (phone) => {
    await signIn(phone, members.online);
    await phone.press('ProfileAvatar');
    const before = await phone.see('WeightProgress');
    await phone.press('PageHeaderEditUserProfileButton');
    await phone.press('Edit your target weight');
    await phone.see('What’s the weight you’d love to be?');
    await phone.press('Edit your target weight');
    await phone.raise('onAccessibilityAction', { actionName: 'increment' });
    await phone.press('Done');
    await phone.press('Save');
    assert.notEqual(await phone.see('WeightProgress'), before);

    await phone.press('PageHeaderEditUserProfileButton');
    await phone.press('Edit your start weight');
    await phone.see('About your start weight');
  },

  'the commitment’s own screen, which nothing opens, saves one': async (phone) => {
    await signIn(phone, 'week.finished@example.org');
    await phone.open('showModal', screenIds.ADD_COMMITMENT);
    await phone.press('Tell us how much');
    await phone.raise('onAccessibilityAction', { actionName: 'increment' });
    await phone.press('Done');
    await phone.press('Save');
    await phone.see('This week I’d love to lose');
  },
} satisfies Roads;

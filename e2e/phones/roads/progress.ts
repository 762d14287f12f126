import { members, type Roads, signIn } from '../road';

const CHART = 'Weight, week by week';

export default {
  'the chart is read week by week, and a week is opened for amending': async (phone) => {
    await signIn(phone, members.online);
    await phone.press('ProfileAvatar');
    await phone.press('ProgressChartPreviewButton');
    await phone.see(['ProgressChart', 'Weigh in']);
    await phone.raise('onAccessibilityAction', { actionName: 'decrement' }, CHART);
    await phone.press('Amend this weigh-in');
    await phone.see('Amending weight');
    await phone.press('Close');
    await phone.press('Key to the flags');
    await phone.see('Dekla');
    await phone.back();
    await phone.seeNo('ProgressChart');
    await phone.see('WeightProgress');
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
} satisfies Roads;

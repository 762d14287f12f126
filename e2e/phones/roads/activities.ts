import { type Roads, signIn } from '../road';
import { openPlanner } from './planner';

export default {
  'a first activity is found, logged and celebrated': async (phone) => {
    await signIn(phone, 'first.weigh.in@example.org');
    await phone.press('PlannerTab');
    await phone.press('FloatingButton');
    await phone.press('ActivityButton');
    await phone.type('ActivitySearchField', 'Swimming');
    await phone.submit('ActivitySearchField');
    await phone.press('ActivitySearchItem');
    await phone.press('ActivityDurationButton');
    await phone.raise('onAccessibilityAction', { actionName: 'increment' });
    await phone.press('Done');
    await phone.press('ActivityCompleteCheckbox');
    await phone.press('AddToPlannerButton');
    await phone.see('Stridon!');
    await phone.press('Done');
    await phone.see('Edit Swimming activity');
  },

  'an activity is ticked and removed, and an own kind created': async (phone) => {
    await openPlanner(phone);
    await phone.press('Yoga  20 minutes');
    await phone.see('Yoga has been updated');
    await phone.press('Edit Yoga activity');
    await phone.press('Remove');
    await phone.press('Remove');
    await phone.see('Yoga has been removed from your plan');
    await phone.press('FloatingButton');
    await phone.press('ActivityButton');
    await phone.press('CreateOwnActivityButton');
    await phone.type('ActivityName', 'Skipping');
    await phone.type('ActivityDescription', 'With a rope');
    await phone.press('CreateActivityButton');
    await phone.see(['ActivitySearchItem', 'Skipping']);
  },
} satisfies Roads;

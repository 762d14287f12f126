/*
 * Connects fitness trackers and checks what they bring into the planner. Both roads go through
 * openConnections to the list of trackers and use connect for the full way from choosing one to
 * seeing it marked as connected. One tracker is connected at a time, so the roads also try a
 * second one while the first is in place.
 */
import assert from 'node:assert/strict';
import { screenIds } from '@/config/screenIds';
import type { Phone } from '../driver';
import type { Roads } from '../road';
import { openPlanner } from './planner';

async function openConnections(phone: Phone) {
  await openPlanner(phone);
  await phone.press('Connect your fitness app');
  await phone.see('Apps and devices');
}

async function connect(phone: Phone, tracker: string) {
  await phone.press(tracker);
  // A plain string falls back to names that contain it, such as "Connect to Fitbit". The anchored
  // pattern matches the button's name alone.
  await phone.press(/^Connect$/);
  await phone.see('Great! You’ve synced successfully');
  await phone.press('Done');
  await phone.see(`${tracker}, connected`);
}

export default {
  'Apple Health brings a walk and the steps, and keeps the other trackers waiting': async (phone, club) => {
    await openConnections(phone);
    if (phone.platform !== 'ios') {
      await phone.seeNo('Apple Health');
      // Android's bundle holds the screen all the same.
      await phone.open('goToPage', screenIds.APPLE_PERMISSIONS);
      await phone.see('Connect to Apple Health');
      return;
    }
    // With nothing connected yet, each of these opens its own connect screen. After the connection
    // below, the same press on Fitbit is refused.
    for (const tracker of ['Fitbit', 'Google Fit']) {
      await phone.press(tracker);
      await phone.see(`Connect to ${tracker}`);
      await phone.back();
    }
    await connect(phone, 'Apple Health');
    await phone.press('Fitbit');
    await phone.see('Oops!');
    await phone.press('Cancel');
    await phone.back();
    await phone.see("Today's step count: 4,200");

    await phone.relaunch();
    await phone.press('PlannerTab');
    await phone.press(/^Sync$/);
    await phone.see('Great! You’ve synced successfully');
    const { activities } = club.store.state.activity;
    const counted = activities.filter(({ activityMetadata }) => activityMetadata.steps !== undefined);
    // Connecting and the later Sync both bring steps, yet a single entry of 4200 is left for the
    // day: the second adds no duplicate.
    assert.deepEqual(
      counted.map(({ plannedDate, activityMetadata }) => [plannedDate, activityMetadata.steps]),
      [['2026-06-17', 4200]],
    );
    const walks = activities.filter(({ activityMetadata }) => activityMetadata.source === 'Apple Health');
    assert.deepEqual(
      walks.map(({ activityTypeTitle, duration }) => [activityTypeTitle, duration]),
      [['Walking', 'PT30M']],
    );
  },

  'the trackers with a web sign-in are connected, one after the other': async (phone) => {
    // The decision is laid down beforehand, as the road itself never answers the sign-in page.
    phone.host.disk('sign-in').set('decision', 'allow');
    await openConnections(phone);
    await connect(phone, 'Google Fit');
    await phone.press('Fitbit');
    // Agreeing to the change drops the first tracker at once, before the second is connected.
    await phone.press('ConfirmAlert');
    await phone.seeNo('Google Fit, connected');
    await connect(phone, 'Fitbit');
    await phone.back();
    await phone.see("Today's step count: 8,000");
  },
} satisfies Roads;

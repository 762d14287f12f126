import type { Fake } from '../phone/device';
import { inert } from '../phone/inert';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const [SHOULD_REQUEST, UNNECESSARY] = [1, 2];
const WALKING = 52;

/** Apple's health store, with one walk and some steps of this morning. */
export default (({ clock, disk, global }) => {
  // From the full hour, so that it is the same walk at every reading.
  const minutesAgo = (minutes: number) =>
    new Date(clock.now - (clock.now % (60 * MINUTE)) - minutes * MINUTE);
  const store = {
    isHealthDataAvailable: () => true,
    isProtectedDataAvailable: () => true,
    getRequestStatusForAuthorization: async () =>
      disk('health').has('asked') ? UNNECESSARY : SHOULD_REQUEST,
    requestAuthorization: async () => Boolean(disk('health').set('asked', 'yes')),
    queryWorkoutSamples: async () => [
      { uuid: 'walk', startDate: minutesAgo(90), endDate: minutesAgo(60), workoutActivityType: WALKING },
    ],
    // A recording that ran over the first midnight counts, too: with its share of the day before.
    queryStatisticsCollectionForQuantity: async (_type: string, _sums: string[], firstDay: Date) => [
      { startDate: new Date(firstDay.getTime() - DAY), sumQuantity: { quantity: 14, unit: 'count' } },
      { startDate: minutesAgo(120), sumQuantity: { quantity: 4200, unit: 'count' } },
    ],
  };
  const install = () => {
    global.NitroModulesProxy = inert({
      createHybridObject: () => inert(store),
      // Once it is installed, whatever goes to an animation's worklet is shown to it first.
      box: (value: object) => ({ unbox: () => value }),
      isHybridObject: () => false,
    });
  };
  return { modules: { NitroModules: { install } } };
}) satisfies Fake;

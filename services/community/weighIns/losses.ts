/*
 * Rebuilds the chain of losses from the start weight up to the journey's current weight, relying
 * on `weighIns` being sorted newest first.
 */
import type { Profile } from '../profiles/records';
import { round, weightChangeBucket } from './records';

/** After any weight of the journey has changed. */
export function recountLosses({ weighIns, currentJourney: journey }: Profile) {
  if (!journey) return;
  let before = journey.startWeight;
  for (const weighIn of [...weighIns].reverse()) {
    // A missed week is passed over, so 90, missed, 88 gives the last week a loss of 2.
    if (weighIn.weight === null) continue;
    weighIn.weightLoss = round(before - weighIn.weight);
    weighIn.bucket = weightChangeBucket(weighIn.weightLoss);
    before = weighIn.weight;
  }
  journey.currentWeight = before;
}

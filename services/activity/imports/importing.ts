import type { ImportedActivity, ImportedSteps, ImportedWorkout } from '@/wearables/records';
import type { Store } from '../../state';
import { activitiesOf, announceChange, keepActivity } from '../activities/keep';
import { activitySources } from '../activities/records';
import { deviceOf } from '../devices/routes';
import { type ActivityImport, ImportStatus } from './seed';

/** How long an import takes that nobody has registered for. */
const WORKING_MS = 1000;
const TRACKED_LENGTH = /^PT[\d.]+[MS]$/;

export const isImportable = (entry: Partial<ImportedActivity> | null) =>
  /^\d{4}-\d\d-\d\d$/.test(String(entry?.plannedDate)) &&
  Boolean(entry?.activityMetadata) &&
  (entry?.activitySource === activitySources.workout
    ? TRACKED_LENGTH.test(String(entry.duration))
    : entry?.activitySource === activitySources.steps);

function importSteps(
  store: Store,
  memberId: string,
  { plannedDate, activitySource, activityMetadata }: ImportedSteps,
) {
  const held = activitiesOf(store, memberId).find(
    (each) => each.activitySource === activitySource && each.plannedDate === plannedDate,
  );
  if (held) held.activityMetadata = { steps: activityMetadata.steps ?? held.activityMetadata.steps };
  else
    keepActivity(store, memberId, {
      plannedDate,
      activitySource,
      activityMetadata,
      status: 1,
      isReadOnly: true,
    });
}

function importWorkout(store: Store, memberId: string, workout: ImportedWorkout) {
  keepActivity(store, memberId, {
    plannedDate: workout.plannedDate,
    duration: workout.duration,
    status: 1,
    activityTypeTitle: workout.activityMetadata.activityName,
    activitySource: workout.activitySource,
    activityMetadata: { ...workout.activityMetadata, metadataType: 'wearable' },
    isNewActivity: workout.isNewActivity === true,
    isReadOnly: true,
  });
}

/** Each day has one count of steps, but a workout is kept as often as it is sent. */
export function finishImport(store: Store, job: ActivityImport) {
  const { importFate } = store.state.activity;
  if (job.status === ImportStatus.FINISHED || importFate === 'wait') return;
  if (importFate === 'fail') job.error = 'Asked to fail by a test';
  else {
    for (const entry of job.entries) {
      if (entry.activitySource === activitySources.steps) importSteps(store, job.profileId, entry);
      else importWorkout(store, job.profileId, entry);
    }
    const device = deviceOf(store, job.profileId);
    if (device) device.lastSyncedDateUTC = store.now().toISOString();
    announceChange(store, job.profileId);
  }
  job.status = ImportStatus.FINISHED;
  job.entries = [];
  store.save();
  store.happenings.emit('importFinished', job);
}

/** In place of a worker in the background, whose timers would outlive a test. */
export function finishDueImports(store: Store, afterMs = WORKING_MS) {
  for (const job of store.state.activity.imports) {
    if (job.createdAt + afterMs <= store.now().getTime()) finishImport(store, job);
  }
}

import type { ImportedActivity } from '@/wearables/records';

export const ImportStatus = { WAITING: 0, FINISHED: 2 } as const;

export type ActivityImport = {
  id: string;
  profileId: string;
  status: (typeof ImportStatus)[keyof typeof ImportStatus];
  createdAt: number;
  /** Until it has finished. */
  entries: ImportedActivity[];
  error?: string;
};

/** What becomes of imports; the control door changes it. */
export const importFates = ['succeed', 'fail', 'wait'] as const;

export const seedImports = () => ({
  imports: [] as ActivityImport[],
  importFate: 'succeed' as (typeof importFates)[number],
});

import type { Migration, MigrationResource } from '@/registration/migration/records';

/** One member's move from the former system, not yet begun. */
export const seedMigration = () => ({
  migration: { id: 71, userId: '10002', state: 1 } as Migration,
  legacyPassword: 'marsh77',
  resources: [
    { id: 711, type: 1, data: { userName: 'owen77', firstName: 'Owen', lastName: 'Marsh', phoneNumber: '' } },
    { id: 715, type: 5, data: [{ addressLine1: '12 Mill Lane', city: 'Castleford', zip: 'WF10 1AA' }] },
  ] as (MigrationResource & { verifiedData?: unknown })[],
});

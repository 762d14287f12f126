export const password = 'Halvora2026';

/** The seeded members who have a part to play. */
export const seededMembers = {
  group: 'group.member@example.org',
  online: 'online.member@example.org',
  newOnline: 'new.member@example.org',
  newGroup: 'new.group.member@example.org',
  archived: 'archived.member@example.org',
  legacy: 'legacy.member@example.org',
  moderator: 'moderator@example.org',
};

/** One of those, or any other member by address. */
export type Member = keyof typeof seededMembers | `${string}@${string}`;

export const credentialsOf = (member: Member) => ({
  username: (seededMembers as Record<string, string>)[member] ?? member,
  password,
});

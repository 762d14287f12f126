export const seedProgramWeeks = () => ({
  /** By member, the week of the twelve-week programme that they are in. */
  programWeeks: {} as Record<string, { index: number; startedDateUTC: string }>,
});

/** The whole minutes of a duration. Trackers' come in one unit, such as "PT125M" or "PT2700S", others as "PT1H30M". */
export const convertDurationToMinutes = (duration: string): number => {
  const partIn = (unit: string) => Number(duration.match(`([\\d.]+)${unit}`)?.[1] ?? 0);
  return Math.floor(60 * partIn('H') + partIn('M') + partIn('S') / 60);
};

/** Its hours and minutes, each only where there are any. */
export const formatTimeDuration = (duration: string): { hours?: string; minutes?: string } => {
  const total = convertDurationToMinutes(duration);
  const [hours, minutes] = [Math.floor(total / 60), total % 60];
  return { ...(hours > 0 && { hours: `${hours}` }), ...(minutes > 0 && { minutes: `${minutes}` }) };
};

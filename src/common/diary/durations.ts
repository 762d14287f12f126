/** The hours and minutes of a duration such as "PT1H30M", each only where it is written. Seconds don't count. */
export const formatTimeDuration = (duration: string): { hours?: string; minutes?: string } => {
  const hours = duration.match(/(\d{1,2})H/)?.[1];
  const minutes = duration.match(/(\d{1,2})M/)?.[1];
  return { ...(hours && { hours }), ...(minutes && { minutes }) };
};

export const convertDurationToMinutes = (duration: string): number => {
  const { hours = 0, minutes = 0 } = formatTimeDuration(duration);
  return 60 * Number(hours) + Number(minutes);
};

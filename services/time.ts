export const dayMs = 86_400_000;
export const weekMs = 7 * dayMs;

export const daysBefore = (now: Date, days: number, hour = 18, minute = 30) => {
  const date = new Date(now.getTime() - days * dayMs);
  date.setUTCHours(hour, minute, 0, 0);
  return date.toISOString();
};

/** Large groups are counted roughly, and never as larger than they are. */
export const getRoundedMembersCount = (count: number): string => {
  if (count >= 1000) return `${Math.floor(count / 100) / 10}k`;
  return count >= 100 ? `${count - (count % 50)}+` : String(count);
};

export const seedMedia = () => ({
  /** Pictures that members sent, as Base64. */
  uploads: {} as Record<string, { type: string; content: string }>,
});

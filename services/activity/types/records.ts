export type ActivityType = {
  id: string;
  title: string;
  description: string;
  categories: number;
  isSystem: boolean;
  /** Whose own type it is. */
  profileId?: string;
};

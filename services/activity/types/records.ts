export type ActivityType = {
  id: string;
  title: string;
  description: string;
  categories: number;
  isSystem: boolean;
};

export type CommunityGroup = {
  id: number;
  slug: string;
  name: string;
  description: string;
  category: string;
  memberIds: string[];
};

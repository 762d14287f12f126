export type CommunityGroup = {
  id: number;
  slug: string;
  name: string;
  description: string;
  category: string;
  picture: string;
  memberIds: string[];
};

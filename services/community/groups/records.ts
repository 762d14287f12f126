export type CommunityGroup = {
  id: number;
  slug: string;
  name: string;
  description: string;
  category: string;
  picture: string;
  memberIds: string[];
  /** Members from the rest of the club, who are only counted. */
  otherMembers: number;
};

import { createSelector } from 'reselect';
import type { CommunityGroup } from '@/common/tiles/posts/records';
import { getMessage } from '@/messages/catalogue';
import { collectionIds } from '@/store/collections/collectionIds';
import { makeCollectionSelector } from '@/store/collections/collectionSelector';
import { entityTypes } from '@/store/entities/entityTypes';
import type { RootState } from '@/store/types';
import { eachOnce } from './postSelectors';

const recordsIn = <T extends typeof entityTypes.COMMUNITY_GROUP | typeof entityTypes.TAG>(
  collectionId: string,
  type: T,
) => {
  const select = makeCollectionSelector(type);
  const list = { collectionId };
  return createSelector([(state: RootState) => select(state, list).entities], (held) =>
    held.filter((record) => record !== null),
  );
};

const communityGroupsSelector = recordsIn(collectionIds.COMMUNITY_GROUPS, entityTypes.COMMUNITY_GROUP);

/** The tags that the member may use, in the service's order. */
export const postTagsSelector = recordsIn(collectionIds.COMMUNITY_TAGS, entityTypes.TAG);

/** The first of the strip is no group, but the way to all of them. */
export type StripEntry = CommunityGroup & { discover?: boolean };

export const sortMemberGroupsAlphabetically = (groups: readonly CommunityGroup[]): StripEntry[] => [
  { discover: true, id: -1, name: getMessage('communityGroups.discoverMore') },
  ...groups.filter(({ hasJoined }) => hasJoined).sort((a, b) => a.name.localeCompare(b.name)),
];

export const memberCommunityGroupsSelector = createSelector(
  [communityGroupsSelector],
  sortMemberGroupsAlphabetically,
);

export type Category<Item> = { category: string; items: Item[] };

/** In the order in which the categories first occur. */
export const groupIntoCategories = <Item>(
  list: readonly Item[],
  keyOf: (item: Item) => string,
): Category<Item>[] =>
  [...new Set(list.map(keyOf))].map((category) => ({
    category,
    items: list.filter((item) => keyOf(item) === category),
  }));

/** Groups without a category stand together under no title. */
export const allCommunityGroupsByCategorySelector = createSelector([communityGroupsSelector], (groups) =>
  groupIntoCategories(groups, (group) => group.communityGroupCategory?.name ?? ''),
);

export const groupByNameSelector = (state: RootState, name: string | undefined) =>
  communityGroupsSelector(state).find((group) => group.name === name);

/** The tags as options of the filter screen. */
export const communityTagsSelector = createSelector([postTagsSelector], (tags) =>
  tags.map(({ id, title }) => ({ description: title, key: `tag-${id}`, value: id })),
);

export const communityArticlesSelector = <Item extends { id: string | number }>(list: {
  entities: (Item | null)[];
}) => eachOnce(list.entities);

export type SkeletonItem = { id: string; _type: 'SkeletonTile'; pageId?: string };

/** What a list shows in place of its items until the first of them are there. */
export const createSkeletonItems = ({
  pageId,
  count = 8,
}: {
  pageId?: string;
  count?: number;
}): SkeletonItem[] =>
  Array.from({ length: count }, (_, index) => ({ id: String(index), _type: 'SkeletonTile', pageId }));

export const isSkeletonItem = (item: object): item is SkeletonItem =>
  '_type' in item && item._type === 'SkeletonTile';

/** Orders of list requests; a leading "-" asks for descending. */
export const sortOrders = {
  RELEVANCE: '',
  NEWEST: '-id',
  OLDEST: 'id',
  LATEST_ACTIVITY_DATE: '-latestActivityDate',
  MOST_LIKED: '-likesCount',
} as const;

export const postTypes = { POST: 1, WEIGH_IN: 2 } as const;

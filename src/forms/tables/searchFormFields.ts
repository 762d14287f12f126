export const searchFormFields = { QUERY: 'query', SORT: 'sort' } as const;

export const generateItemKey = (
  item: { id: string | number } | null | undefined,
  index: number,
  prefix: string,
): string => `${prefix}-${item ? item.id : index}`;

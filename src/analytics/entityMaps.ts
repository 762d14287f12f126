import { type EntityType, entityTypes } from '@/store/entities/entityTypes';
import { Category, DataLayerKeys } from './dataLayerConstants';

/** The attribute that carries the title of a piece of content. */
export const entityNameMap: Partial<Record<EntityType, string>> = {
  [entityTypes.RECIPE]: DataLayerKeys.NAME_RECIPES,
  [entityTypes.FEATURE]: DataLayerKeys.NAME_FEATURES,
  [entityTypes.SUCCESS_STORY]: DataLayerKeys.NAME_SUCCESS_STORIES,
  [entityTypes.POST]: DataLayerKeys.NAME_COMMUNITY,
};

export const entityCategoryMap: Partial<Record<EntityType, string>> = {
  [entityTypes.RECIPE]: Category.RECIPES,
  [entityTypes.FEATURE]: Category.FEATURES,
  [entityTypes.SUCCESS_STORY]: Category.SUCCESS_STORIES,
  [entityTypes.POST]: Category.COMMUNITY,
};

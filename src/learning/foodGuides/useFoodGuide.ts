/*
 * Connects the food guide screens to the store. One hook hands out the fetch and highlight thunks
 * already bound to dispatch, and the others read the state through selectors created per
 * component. A screen calls the bound thunks and sees their effect through the selector hooks, not
 * through the resolved boolean.
 */
import { useState } from 'react';
import type { EntityId } from '@/store/entities/entityActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import type { FoodGroup } from './foodGroups';
import {
  getFoodCategories,
  getFoodHighlights,
  getFoodParentCategories,
  highlightItem,
  unHighlightItem,
} from './foodGuideActions';
import {
  makeDecoratedFoodGuideCategorySelector,
  makeFoodGuideHighlightsSelector,
  makeFoodGuideOverviewEntitiesSelector,
} from './foodGuideSelectors';
import type { Highlights } from './records';

/**
 * Kept at module level so that the fallback is the same object on every render. A literal inside
 * the hook would look like new data each time.
 */
const noHighlights: Highlights = { items: [] };

/** Each resolves with whether it worked. */
export const useFoodGuideActions = () => {
  const dispatch = useAppDispatch();
  // The initializer runs once per mounted component, so the bound functions keep their identity
  // and can be left out of dependency lists or put in them without causing reruns.
  const [actions] = useState(() => {
    const bind =
      <Args extends unknown[]>(call: (...args: Args) => AppThunk<Promise<boolean>>) =>
      (...args: Args) =>
        dispatch(call(...args));
    return {
      fetchParentCategories: bind(getFoodParentCategories),
      fetchCategories: bind(getFoodCategories),
      fetchHighlights: bind(getFoodHighlights),
      addHighlight: bind(highlightItem),
      removeHighlight: bind(unHighlightItem),
    };
  });
  return actions;
};

export const useFoodGuideOverview = (foodGroup: FoodGroup | undefined, mergeBonavits?: boolean) => {
  // Each component keeps a selector of its own for its lifetime, so two mounted overviews with
  // different groups don't share one.
  const [selectEntities] = useState(() => makeFoodGuideOverviewEntitiesSelector());
  const [selectHighlights] = useState(() => makeFoodGuideHighlightsSelector());
  const { parentCategoryData } = useAppSelector(selectEntities);
  const highlights = useAppSelector((state) => selectHighlights(state, { foodGroup, mergeBonavits }));
  return { parentCategoryData, highlightsData: highlights ?? noHighlights };
};

export const useFoodGuideSubcategory = (id: EntityId, foodGroup: FoodGroup) => {
  const [selectCategory] = useState(() => makeDecoratedFoodGuideCategorySelector());
  // The arrow reads `id` and `foodGroup` afresh on each render, so a change of either takes effect
  // while the selector itself stays the same.
  return { categoryData: useAppSelector((state) => selectCategory(state, { id, foodGroup })) };
};

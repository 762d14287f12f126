import type { FormValues } from '@/forms/rules/types';
import { formValuesSelector } from '@/forms/state/formSelectors';
import { initializeForm } from '@/forms/state/formState';
import { COMPOSITE_FORMSECTION_NAME_PREFIX } from '@/forms/tables/compositeInputs';
import type { AppThunk } from '@/store/types';
import { createCommunityFilterConfig } from './filterConfigs';
import {
  type FilterContentType,
  type FilterOption,
  filterContentTypes,
  searchFilterDefinitions,
} from './searchFilterDefinitions';
import { filterForm } from './searchFormConfig';

/** In the order they are offered. */
export const filterGroupsOf = (type: FilterContentType, tags?: FilterOption[]) =>
  (type === filterContentTypes.COMMUNITY ? createCommunityFilterConfig(tags) : searchFilterDefinitions[type])
    .filters;

/** Makes the action that takes all filters off a content's form, back to what `initial` says; text and sort stay. */
export const clearFilterSections =
  (type: FilterContentType, initial: FormValues = {}) =>
  (form: string = filterForm[type]): AppThunk =>
  (dispatch, getState) => {
    const cleared = filterGroupsOf(type).flatMap(({ key }) => [key, COMPOSITE_FORMSECTION_NAME_PREFIX + key]);
    const kept = Object.entries(formValuesSelector(form)(getState())).filter(
      ([name]) => !cleared.includes(name),
    );
    dispatch(initializeForm(form, { ...Object.fromEntries(kept), ...initial }));
  };

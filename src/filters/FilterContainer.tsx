import { useEffect } from 'react';
import { filterGroupsOf } from '@/common/search/filterGroups';
import type { FilterContentType } from '@/common/search/searchFilterDefinitions';
import { filterForm, filterSearchType } from '@/common/search/searchFormConfig';
import type { SearchQuery } from '@/common/search/searchQuery';
import { communityTagsSelector } from '@/community/api/communitySelectors';
import { type BoundFormProps, enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { formValuesSelector } from '@/forms/state/formSelectors';
import { initializeForm } from '@/forms/state/formState';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { reportAs } from '@/platform/reporting/reportAs';
import { useAppSelector, useAppStore } from '@/store/hooks';
import type { RootState } from '@/store/types';
import { Filter } from './Filter';
import { filterClearAction, filterQueryAction } from './filterActions';

export type FilterContainerProps = {
  filterType: FilterContentType;
  /** The search's form, unless that goes by its kind's name. */
  form?: string;
};

const storedQuery = (state: RootState, type: FilterContentType) =>
  state.searchQuery.queries[filterSearchType[type]];

const ConnectedFilter = ({ filterType, form, handleSubmit }: FilterContainerProps & BoundFormProps) => {
  const store = useAppStore();
  const { dismissModal } = useLocaleAndNavigation();
  const formValues = useAppSelector(formValuesSelector(form));
  const tags = useAppSelector(communityTagsSelector);
  const isSearching = useAppSelector((state) => Boolean(storedQuery(state, filterType)?.query));

  // The search box shares the form, and would apply with its next search what was ticked but never applied.
  useEffect(
    () => () => {
      const state = store.getState();
      if (state.form[form]) store.dispatch(initializeForm(form, { ...storedQuery(state, filterType) }));
    },
    [store, form, filterType],
  );

  return (
    <Filter
      filterType={filterType}
      sections={filterGroupsOf(filterType, tags)}
      formValues={formValues}
      isSearching={isSearching}
      clearFilter={() => store.dispatch(filterClearAction[filterType](form))}
      onApply={() => void handleSubmit().then(() => dismissModal())}
    />
  );
};

const BoundFilter = enhancedFormBinder<SearchQuery, FilterContainerProps>({
  destroyOnUnmount: false,
  enableReinitialize: true,
  // Not waited for: the list behind shows how the search goes.
  onSubmit: (query, dispatch, { filterType }) => {
    dispatch(filterQueryAction[filterType]({ query })).catch(reportAs('Error applying filters'));
  },
})(ConnectedFilter);

export const FilterContainer = ({ filterType, form = filterForm[filterType] }: FilterContainerProps) => {
  const stored = useAppSelector((state) => storedQuery(state, filterType));
  return <BoundFilter filterType={filterType} form={form} initialValues={stored} />;
};

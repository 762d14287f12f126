import * as v from 'valibot';
import * as s from '@/gateway/schema';
import { creatorOf } from '@/store/actions';
import { fieldHandlers, handleActionsAsync } from '@/store/handleActionsAsync';
import { afresh, savedAs } from '@/store/savedSlices';

export const plannerTypes = {
  UPDATE_ACTIVE_PLANNED_DAY: 'plannerFoodSummaryActions/UPDATE_ACTIVE_PLANNED_DAY',
  UPDATE_ACTIVE_MEAL_CATEGORY: 'plannerFoodSummaryActions/UPDATE_ACTIVE_MEAL_CATEGORY',
  UPDATE_ACTIVE_PORTION: 'plannerFoodSummaryActions/UPDATE_ACTIVE_PORTION',
  UPDATE_PLANNER_OFFSET: 'plannerFoodSummaryActions/UPDATE_PLANNER_OFFSET',
  UPDATE_PLANNER_ACTIVE_SLIDE: 'plannerFoodSummaryActions/UPDATE_PLANNER_ACTIVE_SLIDE',
  SET_SUMMARY_LOADING: 'plannerFoodSummaryActions/SET_SUMMARY_LOADING',
  SET_SUMMARY_LOADING_HEIGHT: 'plannerFoodSummaryActions/SET_SUMMARY_LOADING_HEIGHT',
  SET_SUMMARY_HEIGHT: 'plannerFoodSummaryActions/SET_SUMMARY_HEIGHT',
  SET_FOOD_SEARCH_LOADING: 'plannerSearchActions/SET_FOOD_SEARCH_LOADING',
  FOOD_SEACH_RESULT_EXPLANATION: 'plannerSearchActions/FOOD_SEACH_RESULT_EXPLANATION',
  SET_ACTIVITY_SEARCH_LOADING: 'plannerActions/SET_ACTIVITY_SEARCH_LOADING',
  SET_RECENT_ACTIVITIES_LOADED: 'plannerActions/SET_RECENT_ACTIVITIES_LOADED',
  SET_RECIPE_MODAL_OPEN: 'plannerActions/SET_RECIPE_MODAL_OPEN',
  UPDATE_FIRST_LOAD: 'plannerActions/UPDATE_FIRST_LOAD',
  UPDATE_MAX_ZET_MODAL: 'plannerActions/UPDATE_MAX_ZET_MODAL',
  REMOVE_MAX_ZET_MODAL: 'plannerActions/REMOVE_MAX_ZET_MODAL',
  UPDATE_ITEM_ADDED: 'plannerActions/UPDATE_ITEM_ADDED',
  STORE_RECIPE_CONTENT_ID: 'plannerRecipeActions/STORE_RECIPE_CONTENT_ID',
  UPDATE_AWARD_PROGRESS_ACTIVE_WEEK: 'plannerActions/UPDATE_AWARD_PROGRESS_ACTIVE_WEEK',
  SET_AWARD_PROGRESS_LOADING: 'plannerActions/SET_AWARD_PROGRESS_LOADING',
  SET_LATEST_ACHIEVED_AWARD: 'plannerManageActivityActions/SET_LATEST_ACHIEVED_AWARD',
  VALIDATE_DURATION: 'plannerManageActivityActions/VALIDATE_DURATION',
  UPDATE_AWARD_EXPIRED_MODAL: 'plannerActions/UPDATE_AWARD_EXPIRED_MODAL',
  UPDATE_CRITERIA_WARNING_MODAL: 'plannerActions/UPDATE_CRITERIA_WARNING_MODAL',
} as const;

const t = plannerTypes;

const activeMealCategory = v.object({ id: v.nullable(v.number()), name: v.nullable(v.string()) });
export type ActiveMealCategory = v.InferOutput<typeof activeMealCategory>;

/** Why a food search answered for other words than the member typed. */
export const searchExplanationSchema = s.record(
  { userRawSearchTerms: s.orElse(s.text, '') },
  { usedSearchTerms: s.text, changedSearchTerms: s.flag },
);
type SearchExplanation = s.Infer<typeof searchExplanationSchema>;

const stateShape = v.object({
  /** "YYYY-MM-DD" of the day that is shown and edited. */
  activePlannedDay: v.nullable(v.string()),
  summaryFirstLoad: v.boolean(),
  activeMealCategory,
  isFoodSearchLoading: afresh<boolean>(false),
  isActivitySearchLoading: afresh<boolean>(false),
  isSummaryLoading: v.optional(afresh<boolean>(false)),
  isSummaryLoadingHeight: afresh<boolean>(false),
  summaryHeight: v.optional(v.number()),
  isRecipeModalOpen: v.boolean(),
  plannerDayOffset: v.number(),
  plannerActiveSlide: v.number(),
  portion: v.number(),
  /** Dates on which the member has been warned about reaching the Zet allowance. */
  maxZetWarnings: v.array(v.string()),
  itemAdded: v.boolean(),
  currentRecipeContentId: v.nullish(v.string()),
  recentActivitiesLoaded: v.boolean(),
  foodSeachResultExplanations: v.nullable(v.record(v.string(), searchExplanationSchema)),
  awardProgressActiveWeek: v.nullable(v.number()),
  awardProgressLoading: afresh<boolean>(false),
  latestCompletedAward: v.optional(v.union([v.string(), v.number()])),
  hasDurationError: v.nullable(v.boolean()),
  /** When it was last shown, in `MOMENT_DATE_FORMAT`. */
  awardExpiredModalDisplayed: v.nullable(v.string()),
  criteriaWarningModalDisplayed: v.nullable(v.string()),
});
type PlannerState = v.InferOutput<typeof stateShape>;
export const savedPlanner = savedAs(1, stateShape);

declare module '@/store/actions' {
  interface Payloads {
    [t.UPDATE_ACTIVE_PLANNED_DAY]: string;
    [t.SET_FOOD_SEARCH_LOADING]: boolean;
    [t.SET_ACTIVITY_SEARCH_LOADING]: boolean;
    [t.SET_RECIPE_MODAL_OPEN]: boolean;
    [t.SET_SUMMARY_LOADING]: boolean;
    [t.SET_SUMMARY_LOADING_HEIGHT]: boolean;
    [t.UPDATE_PLANNER_OFFSET]: number;
    [t.UPDATE_PLANNER_ACTIVE_SLIDE]: number;
    [t.SET_SUMMARY_HEIGHT]: number;
    [t.UPDATE_ACTIVE_PORTION]: number;
    [t.UPDATE_FIRST_LOAD]: boolean;
    [t.UPDATE_ITEM_ADDED]: boolean;
    [t.STORE_RECIPE_CONTENT_ID]: string | null | undefined;
    [t.SET_RECENT_ACTIVITIES_LOADED]: boolean;
    [t.UPDATE_AWARD_PROGRESS_ACTIVE_WEEK]: number | null;
    [t.SET_AWARD_PROGRESS_LOADING]: boolean;
    [t.SET_LATEST_ACHIEVED_AWARD]: string | number;
    [t.VALIDATE_DURATION]: boolean | null;
    [t.UPDATE_AWARD_EXPIRED_MODAL]: string | null;
    [t.UPDATE_CRITERIA_WARNING_MODAL]: string | null;
    [t.UPDATE_ACTIVE_MEAL_CATEGORY]: ActiveMealCategory;
    [t.UPDATE_MAX_ZET_MODAL]: string;
    [t.REMOVE_MAX_ZET_MODAL]: string;
    [t.FOOD_SEACH_RESULT_EXPLANATION]: SearchExplanation;
  }
}

declare module '@/store/rootState' {
  interface RootState {
    planner: PlannerState;
  }
}

const { set } = fieldHandlers<PlannerState>();

export const plannerReducer = handleActionsAsync<PlannerState>(
  {
    [t.UPDATE_ACTIVE_PLANNED_DAY]: set('activePlannedDay'),
    [t.UPDATE_ACTIVE_MEAL_CATEGORY]: (state, { payload }) => ({
      ...state,
      activeMealCategory: { id: payload.id, name: payload.name },
    }),
    [t.SET_FOOD_SEARCH_LOADING]: set('isFoodSearchLoading'),
    [t.SET_ACTIVITY_SEARCH_LOADING]: set('isActivitySearchLoading'),
    [t.SET_RECIPE_MODAL_OPEN]: set('isRecipeModalOpen'),
    [t.SET_SUMMARY_LOADING]: set('isSummaryLoading'),
    [t.SET_SUMMARY_LOADING_HEIGHT]: set('isSummaryLoadingHeight'),
    [t.UPDATE_PLANNER_OFFSET]: set('plannerDayOffset'),
    [t.UPDATE_PLANNER_ACTIVE_SLIDE]: set('plannerActiveSlide'),
    [t.SET_SUMMARY_HEIGHT]: set('summaryHeight'),
    [t.UPDATE_ACTIVE_PORTION]: set('portion'),
    [t.UPDATE_FIRST_LOAD]: set('summaryFirstLoad'),
    [t.UPDATE_MAX_ZET_MODAL]: (state, { payload }) => ({
      ...state,
      maxZetWarnings: [...state.maxZetWarnings, payload],
    }),
    [t.REMOVE_MAX_ZET_MODAL]: (state, { payload }) => ({
      ...state,
      maxZetWarnings: state.maxZetWarnings.filter((date) => date !== payload),
    }),
    [t.UPDATE_ITEM_ADDED]: set('itemAdded'),
    [t.STORE_RECIPE_CONTENT_ID]: set('currentRecipeContentId'),
    [t.FOOD_SEACH_RESULT_EXPLANATION]: (state, { payload }) => ({
      ...state,
      foodSeachResultExplanations: {
        ...state.foodSeachResultExplanations,
        [payload.userRawSearchTerms]: payload,
      },
    }),
    [t.SET_RECENT_ACTIVITIES_LOADED]: set('recentActivitiesLoaded'),
    [t.UPDATE_AWARD_PROGRESS_ACTIVE_WEEK]: set('awardProgressActiveWeek'),
    [t.SET_AWARD_PROGRESS_LOADING]: set('awardProgressLoading'),
    [t.SET_LATEST_ACHIEVED_AWARD]: set('latestCompletedAward'),
    [t.VALIDATE_DURATION]: set('hasDurationError'),
    [t.UPDATE_AWARD_EXPIRED_MODAL]: set('awardExpiredModalDisplayed'),
    [t.UPDATE_CRITERIA_WARNING_MODAL]: set('criteriaWarningModalDisplayed'),
  },
  {
    activePlannedDay: null,
    summaryFirstLoad: true,
    activeMealCategory: { id: null, name: null },
    isFoodSearchLoading: false,
    isActivitySearchLoading: false,
    isSummaryLoadingHeight: false,
    isRecipeModalOpen: false,
    plannerDayOffset: 0,
    plannerActiveSlide: 0,
    portion: 1,
    maxZetWarnings: [],
    itemAdded: false,
    currentRecipeContentId: null,
    recentActivitiesLoaded: false,
    foodSeachResultExplanations: null,
    awardProgressActiveWeek: null,
    awardProgressLoading: false,
    hasDurationError: null,
    awardExpiredModalDisplayed: null,
    criteriaWarningModalDisplayed: null,
  },
);

export const setActivitySearchLoading = creatorOf(t.SET_ACTIVITY_SEARCH_LOADING);
export const setRecentActivitiesLoaded = creatorOf(t.SET_RECENT_ACTIVITIES_LOADED);

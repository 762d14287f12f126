import * as v from 'valibot';
import { fieldHandlers, handleActionsAsync } from '@/store/handleActionsAsync';
import { afresh, savedAs } from '@/store/savedSlices';
import { type BannerInfo, SHOW_BANNER } from '@/ui/banner/bannerActions';
import { iconNames } from '@/ui/icons/iconNames';
import { colors } from '@/ui/theme/colors';

export const plannerNativeTypes = {
  SET_SELECTED_SEARCH_TAB: 'plannerActions/SET_SELECTED_SEARCH_TAB',
  SET_IF_STRIDON_AWARD_AWARDED: 'plannerManageActivityActions/SET_IF_STRIDON_AWARD_AWARDED',
  SET_HAS_ANY_SAVED_COMPLETED_ACTIVITIES:
    'plannerManageActivityActions/SET_IF_HAS_ANY_SAVED_COMPLETED_ACTIVITIES',
  SET_ANY_COMPLETED_ACTIVITY_AWARDS: 'plannerManageActivityActions/SET_IF_HAS_ANY_COMPLETED_ACTIVITY_AWARDS',
  SET_WEARABLE_AWARD_COMPLETE: 'plannerManageActivityActions/SET_IF_STRIDON_COMPLETE',
} as const;

const t = plannerNativeTypes;

/** What waits to be celebrated: an achieved goal, the entry award, or nothing. */
export const ActivityAwardKinds = {
  MOVESSA_AWARD: 'MovessaAward',
  MOVESSA_MOVER_AWARD: 'MovessaMoverAward',
  NO_AWARD_GIVEN: 'NoAwardGiven',
} as const;
type ActivityAwardKind = (typeof ActivityAwardKinds)[keyof typeof ActivityAwardKinds];

const noBanner: BannerInfo = {
  localeId: '',
  itemName: '',
  showBanner: false,
  color: colors.lightTone,
  icon: iconNames.CHECKMARK,
};

const stateShape = v.object({
  selectedSearchTab: v.number(),
  /** Null until the award check has answered. */
  hasStridonAward: v.nullable(v.boolean()),
  bannerInfo: afresh(noBanner),
  hasAnySavedCompletedActivities: v.nullable(v.boolean()),
  hasAnyCompletedActivityAwards: v.nullish(v.enum(ActivityAwardKinds)),
  hasCompletedWearablesAward: v.enum(ActivityAwardKinds),
});
type PlannerNativeState = v.InferOutput<typeof stateShape>;
export const savedPlannerNative = savedAs(1, stateShape);

declare module '@/store/actions' {
  interface Payloads {
    [t.SET_SELECTED_SEARCH_TAB]: { selectedSearchTab: number };
    [t.SET_IF_STRIDON_AWARD_AWARDED]: boolean | null;
    [t.SET_HAS_ANY_SAVED_COMPLETED_ACTIVITIES]: boolean | null;
    [t.SET_ANY_COMPLETED_ACTIVITY_AWARDS]: ActivityAwardKind | null;
    [t.SET_WEARABLE_AWARD_COMPLETE]: ActivityAwardKind;
  }
}

declare module '@/store/rootState' {
  interface RootState {
    plannerNative: PlannerNativeState;
  }
}

const { set } = fieldHandlers<PlannerNativeState>();

export const plannerNativeReducer = handleActionsAsync<PlannerNativeState>(
  {
    [t.SET_SELECTED_SEARCH_TAB]: (state, { payload }) => ({
      ...state,
      selectedSearchTab: payload.selectedSearchTab,
    }),
    [SHOW_BANNER]: (state, { payload }) => {
      const { localeId, itemName, showBanner, color, icon } = payload;
      return { ...state, bannerInfo: { localeId, itemName, showBanner, color, icon } };
    },
    [t.SET_IF_STRIDON_AWARD_AWARDED]: set('hasStridonAward'),
    [t.SET_HAS_ANY_SAVED_COMPLETED_ACTIVITIES]: set('hasAnySavedCompletedActivities'),
    [t.SET_ANY_COMPLETED_ACTIVITY_AWARDS]: set('hasAnyCompletedActivityAwards'),
    [t.SET_WEARABLE_AWARD_COMPLETE]: set('hasCompletedWearablesAward'),
  },
  {
    selectedSearchTab: 0,
    hasStridonAward: null,
    bannerInfo: noBanner,
    hasAnySavedCompletedActivities: null,
    hasCompletedWearablesAward: ActivityAwardKinds.NO_AWARD_GIVEN,
  },
);

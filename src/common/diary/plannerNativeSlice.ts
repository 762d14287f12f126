import { fieldHandlers, type Handled, handleActionsAsync } from '@/store/handleActionsAsync';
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

export type PlannerNativeState = {
  selectedSearchTab: number;
  /** Null until the award check has answered. */
  hasStridonAward: boolean | null;
  bannerInfo: BannerInfo;
  hasAnySavedCompletedActivities: boolean | null;
  hasAnyCompletedActivityAwards?: string;
  hasCompletedWearablesAward: string;
};

declare module '@/store/rootState' {
  interface RootState {
    plannerNative: PlannerNativeState;
  }
}

const { set } = fieldHandlers<PlannerNativeState>();
const t = plannerNativeTypes;

export const plannerNativeReducer = handleActionsAsync<PlannerNativeState>(
  {
    [t.SET_SELECTED_SEARCH_TAB]: (state, { payload }: Handled<{ selectedSearchTab: number }>) => ({
      ...state,
      selectedSearchTab: payload.selectedSearchTab,
    }),
    [SHOW_BANNER]: (state, { payload }: Handled<BannerInfo>) => {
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
    bannerInfo: {
      localeId: '',
      itemName: '',
      showBanner: false,
      color: colors.lightTone,
      icon: iconNames.CHECKMARK,
    },
    hasAnySavedCompletedActivities: null,
    hasCompletedWearablesAward: 'NoAwardGiven',
  },
);

/*
 * Follows a member through the weigh-in and tells its steps to the data layer: the weight and its
 * awards, the mood, sharing, skipping and amended weights. Saving a weight gives two events, the
 * second repeating the first's attributes with the awards added. Most listeners wait for the
 * resolved phase, so a refused save or share tells nothing. When the weigh-in form is destroyed no
 * event is sent; the persistent tracking data is set instead.
 */
import { dataLayerCustomEvent } from '@/analytics/dataLayer';
import { Category, CommonValues, DataLayerKeys as Keys } from '@/analytics/dataLayerConstants';
import type { ListenerModule } from '@/analytics/listenerModule';
import { setTrackingPersistentData, type TrackingData } from '@/analytics/tracking';
import { weightUnitSelector } from '@/auth/account/accountSelectors';
import {
  getJourneyStartWeightSelector,
  previousWeightSelector,
  userProfileSelector,
} from '@/auth/profile/profileSelectors';
import type { AwardRecord } from '@/auth/profile/records';
import { AwardMap } from '@/common/awards/awardCatalogue';
import { UnitSystem } from '@/config/unitSystem';
import { formNames } from '@/forms/tables/formNames';
import { DESTROY_WIZARD_FORM } from '@/forms/wizard/wizardFormActionTypes';
import type { RootState } from '@/store/types';
import { getWeightValue } from '@/ui/numbers/getWeightValue';
import { weighInEmotions } from '@/weighin/weighInEmotions';
import { weighInTypes } from '@/weighin/weighInSlice';

type Weight = number | null | undefined;

const category = Category.WEIGH_IN;
const inWeighIn = { category, [Keys.CONTENT_GROUP_NAME]: category };

/**
 * Positive for a loss, negative for a gain: from 80 to 78 gives 2. A missing or zero weight on
 * either side gives 0, so a first weigh-in does not count as a change.
 */
const loss = (before: Weight, now: Weight) => (before && now ? before - now : 0);
/**
 * From 80 to 78 is 100 - 97.5, sent as the text '2.50'. Where a weight is missing the result is
 * the number 0, which also avoids dividing by zero.
 */
const percentLost = (before: Weight, now: Weight) =>
  before && now ? (100 - (now / before) * 100).toFixed(2) : 0;

/** From the state before the weight is stored. */
const weightAttributes = (weight: Weight, state: RootState) => {
  // CURRENT_WEIGHT is the weight held until now, and WEIGH_IN_CURRENT_WEIGHT the one just entered.
  // With a start of 90, a previous 80 and a new 78, the losses are 12 and 2, and the percentages
  // '13.33' and '2.50'.
  const [previous, start] = [previousWeightSelector(state), getJourneyStartWeightSelector(state)];
  const profile = userProfileSelector(state);
  return {
    ...inWeighIn,
    [Keys.CURRENT_WEIGHT]: previous,
    [Keys.WEIGH_IN_CURRENT_WEIGHT]: weight,
    [Keys.WEIGHT_LOSS_SINCE_START]: loss(start, weight),
    [Keys.WEIGHT_LOSS_PREVIOUS_WEEK]: loss(previous, weight),
    [Keys.NUM_OF_WEIGH_INS]: profile?.weighIns?.length ?? 0,
    [Keys.CURRENT_WEIGH_IN_WEEK]: profile?.weighInWeek,
    [Keys.WEIGHT_TOTAL_PERCENTAGE_LOSS]: percentLost(start, weight),
    [Keys.WEIGHT_DIFFERENCE_IN_PERCENTAGE_BETWEEN_WEIGH_INS]: percentLost(previous, weight),
  };
};

/** Names the awards for a weight lost; other awards leave it empty. */
const awardText = (awards: AwardRecord[], weightUnit: UnitSystem) => {
  if (awards.length === 0) return 'none';
  const unit = weightUnit === UnitSystem.METRIC ? 'kgs' : 'lbs';
  // A record's own weightLossAward goes before that of its type, which is used only when the
  // record's is undefined. An award without a weight loss becomes an empty array, which flatMap
  // drops, so a list of only such awards gives an empty text and not 'none'.
  return awards
    .flatMap(({ type, weightLossAward = type.weightLossAward }) => weightLossAward?.weightLoss ?? [])
    .map(
      (weight) =>
        `${getWeightValue({ weight, weightUnit, imperialWeightUseStones: false, numberOnly: true })} ${unit}`,
    )
    .join(', ');
};

/**
 * Runs for a weigh-in without awards too, which is told with 'none' and a target of FALSE. Only
 * reaching the target gives the event a name of its own; otherwise false is passed in its place.
 */
const updateAwards = (pendingWeighInAttributes: TrackingData, awards: AwardRecord[], state: RootState) => {
  const isAtTarget = awards.some(({ type }) => type.id === AwardMap.TARGET);
  dataLayerCustomEvent(
    {
      ...pendingWeighInAttributes,
      [Keys.AWARD]: awardText(awards, weightUnitSelector(state)),
      [Keys.TARGET_ACHIEVED]: isAtTarget ? CommonValues.TRUE : CommonValues.FALSE,
    },
    state,
    isAtTarget && Keys.TARGET_ACHIEVED,
  );
};

export const weighInTrackingListeners: ListenerModule = (addListener) => {
  addListener({ actionType: weighInTypes.POST_SAVE_WEIGHT, phase: 'resolved' }, ({ payload }, getState) => {
    // One snapshot serves both events, so the awards are told with the same figures as the weight.
    const state = getState();
    const { weight, awards = [] } = payload.data;
    const attributes = weightAttributes(weight, state);
    dataLayerCustomEvent(attributes, state);
    updateAwards(attributes, awards, state);
  });

  addListener({ actionType: weighInTypes.POST_SAVE_MOOD, phase: 'resolved' }, ({ payload }, getState) => {
    // The mood is the last part of the icon's name: an icon called 'mood-happy' would be told as
    // 'happy'. An emotion that is not in the list, or none at all, gives 'not-selected'.
    const icon = weighInEmotions.find(({ id }) => id === payload.data.emotion)?.icon;
    dataLayerCustomEvent({ ...inWeighIn, [Keys.MOOD]: icon?.split('-').pop() ?? 'not-selected' }, getState());
  });

  addListener({ actionType: weighInTypes.POST_SHARE_WEIGH_IN, phase: 'resolved' }, ({ meta }, getState) => {
    // Only whether a note was written is told, never its text.
    const { note } = (meta?.api?.data ?? {}) as { note?: string };
    dataLayerCustomEvent(
      {
        ...inWeighIn,
        [Keys.MINI_TARGET]: getState().weighIn.commitmentWeight,
        [Keys.PERSONAL_MESSAGE]: note ? CommonValues.TRUE : CommonValues.FALSE,
      },
      getState(),
    );
  });

  addListener(
    { actionType: DESTROY_WIZARD_FORM, filter: ({ meta }) => meta?.wizardName === formNames.WI_WEIGH_IN },
    (_action, getState, dispatch) => {
      // The content group is set to the weigh-in's category together with the path now in view, so
      // the two are stored as a pair.
      dispatch(
        setTrackingPersistentData({
          [Keys.PATHNAME]: getState().routeHistory[0]?.pathname,
          [Keys.CONTENT_GROUP_NAME]: category,
        }),
      );
    },
  );

  addListener({ actionType: weighInTypes.SKIP_WEIGH_IN }, (_action, getState) => {
    dataLayerCustomEvent({ category, [Keys.WEIGH_IN_SKIPPED]: 1 }, getState());
  });

  // Each name is a key of both the weigh-in action types and the data layer keys, so an amendment
  // added here must exist in both under the same name.
  for (const amendment of ['AMEND_START_WEIGHT', 'AMEND_TARGET_WEIGHT'] as const) {
    addListener({ actionType: weighInTypes[amendment], phase: 'resolved' }, (_action, getState) => {
      dataLayerCustomEvent({ category, [Keys[amendment]]: 1 }, getState());
    });
  }
};

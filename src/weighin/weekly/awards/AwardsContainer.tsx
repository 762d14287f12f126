/*
 * Decides whether the awards page is worth a stop: with awards it reports the page, fetches award
 * data and draws them, and without any it submits its form so that the wizard moves on.
 */
import { useEffect, useEffectEvent } from 'react';
import { pageRenderComplete } from '@/analytics/tracking';
import { weightUnitSelector } from '@/auth/account/accountSelectors';
import { getAwards } from '@/common/awards/awardActions';
import { type BoundFormProps, enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { formNames } from '@/forms/tables/formNames';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { Awards } from './Awards';

const Step = ({ handleSubmit }: BoundFormProps) => {
  const dispatch = useAppDispatch();
  // With no saved weigh-in the awards are undefined, which is treated like an empty list.
  const { awards, weightLoss = 0 } = useAppSelector((state) => state.weighIn.savedWeighIn) ?? {};
  const weightUnit = useAppSelector(weightUnitSelector);

  const begin = useEffectEvent(() => {
    // A page that is passed over is neither reported to analytics nor given any data. As this runs
    // only on mounting, awards that change later don't submit the step a second time.
    if (!awards?.length) return void handleSubmit();
    dispatch(pageRenderComplete());
    void dispatch(getAwards());
  });
  useEffect(() => begin(), []);

  return awards?.length ? (
    <Awards weighInAwards={awards} weightLoss={weightLoss} weightUnit={weightUnit} />
  ) : null;
};

/** Without awards it passes on at once, unseen. */
export const AwardsContainer = enhancedFormBinder({ form: formNames.WI_AWARD })(Step);

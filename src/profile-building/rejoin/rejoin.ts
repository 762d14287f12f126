import { restartJourney, updateAccount } from '@/auth/account/accountApiActions';
import { requireOwnId } from '@/auth/account/requireOwnId';
import { writeRejoinMarker } from '@/auth/session/rejoinMarker';
import { reportAs } from '@/platform/reporting/reportAs';
import type { AppThunk } from '@/store/types';
import { renewLogin } from '../renewLogin';
import { contactDetailsOf, type RejoinValues } from './values';

/** Rejects unless all was taken. The restart comes last, as the one request that mustn't be made twice. */
export const rejoin =
  (values: RejoinValues, memberLapsedLessThan4Weeks: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const memberId = requireOwnId(getState);
    await dispatch(updateAccount(contactDetailsOf(values)));
    await renewLogin();
    if (values.restartJourneyConfirmed) {
      await dispatch(
        restartJourney({
          startWeight: values.currentWeight,
          currentHeight: values.currentHeight,
          targetWeight: values.targetWeight,
          startDateUTC: new Date(new Date().setUTCHours(0, 0, 0, 0)).toISOString(),
          overrideMinimumStartWeightBmi: true,
        }),
      );
    }
    await writeRejoinMarker({ isRejoining: true, memberLapsedLessThan4Weeks, memberId }).catch(
      reportAs('Error writing the rejoin marker'),
    );
  };

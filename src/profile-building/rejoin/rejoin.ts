import { getAccount } from '@/auth/account/accountActions';
import { type createRestarter, restartJourney, updateAccount } from '@/auth/account/accountApiActions';
import { requireOwnId } from '@/auth/account/requireOwnId';
import { writeRejoinMarker } from '@/auth/session/rejoinMarker';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { messageOf } from '@/platform/reporting/messageOf';
import { reportAs } from '@/platform/reporting/reportAs';
import type { AppThunk } from '@/store/types';
import { renewLogin } from '../renewLogin';
import { contactDetailsOf, type RejoinValues } from './values';

const succeeds = (work: Promise<unknown>, failure: string) =>
  work.then(
    () => true,
    (errorObject) => {
      captureErrorReport({ errorMessage: `${failure}: ${messageOf(errorObject)}`, errorObject });
      return false;
    },
  );

const restartJourneyData = ({ currentWeight, currentHeight, targetWeight }: RejoinValues) => ({
  startWeight: currentWeight,
  currentHeight,
  targetWeight,
  startDateUTC: new Date(new Date().setUTCHours(0, 0, 0, 0)).toISOString(),
  overrideMinimumStartWeightBmi: true,
});

/**
 * False unless all was taken. The restart comes last, as the one request that mustn't be made twice, and isn't sent
 * any more once the member has cancelled.
 */
export const rejoin =
  (
    values: RejoinValues,
    memberLapsedLessThan4Weeks: boolean,
    restartOnce: ReturnType<typeof createRestarter>,
    isCancelled: () => boolean,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const memberId = requireOwnId(getState);
    const isTaken =
      (await succeeds(
        dispatch(updateAccount(contactDetailsOf(values))),
        'Unable to update profile and account at end of rejoin member flow',
      )) &&
      (await succeeds(renewLogin(), 'Unable to refresh token after rejoin member flow')) &&
      !isCancelled() &&
      (!values.restartJourneyConfirmed ||
        (await succeeds(
          dispatch(restartJourney(restartJourneyData(values), undefined, restartOnce)),
          'Unable to restart users journey after rejoin member flow',
        )));
    if (!isTaken) return false;
    // Home lies beneath, and has her as lapsed: should she have left the wizard, it goes on from here.
    dispatch(getAccount(true)).catch(reportAs('Error getting the account of a rejoined member'));
    await writeRejoinMarker({ isRejoining: true, memberLapsedLessThan4Weeks, memberId }).catch(
      reportAs('Error writing the rejoin marker'),
    );
    return true;
  };

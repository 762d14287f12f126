import { useState } from 'react';
import { getBlockReferences } from '@/community/options/blockReferences';
import type { ScreenProps } from '@/navigation/localeAndNavigation';
import type { AppThunk } from '@/store/types';
import { useWrite } from '@/ui/loading/useWrite';
import { BlockRetry } from './BlockRetry';
import type { ModerationProps } from './moderatedItem';
import { blockItem, reportItem } from './moderationSteps';
import { type Report, ReportingAndBlockingPage } from './ReportingAndBlockingPage';
import { ReportResult } from './ReportResult';
import { useLeaveNotification } from './useLeaveNotification';

export const ReportingAndBlockingContainer = (props: ModerationProps & ScreenProps) => {
  const { type, pageType, navigationFuncs, goBack } = props;
  const { reportScreen, reportAndBlockScreen } = getBlockReferences(type);
  const [hasReported, setHasReported] = useState(false);
  const [outcome, setOutcome] = useState<'reported' | 'blocked' | 'isStaff'>();
  const leaveNotification = useLeaveNotification(props);

  const block = () => blockItem(props, { afterReport: true });
  const successAction =
    ({ reasonCode, ownReason, alsoBlock }: Report): AppThunk<Promise<typeof outcome>> =>
    async (dispatch) => {
      await dispatch(reportItem(props, reasonCode, ownReason));
      setHasReported(true);
      return alsoBlock ? dispatch(block()) : 'reported';
    };
  const telling = {
    failure: 'shownByScreen',
    reportAs: 'Error reporting or blocking',
    onDone: setOutcome,
  } as const;
  const send = useWrite(successAction, telling);
  const retry = useWrite(block, telling);

  // The block screen lies between a report-and-block page and the item.
  const backToItem = () =>
    pageType === reportScreen ? goBack() : navigationFuncs.cancelBlockAndReportNavigation?.();
  const leaveItem = () => {
    leaveNotification();
    navigationFuncs.successBlockAndReportNavigation?.();
  };

  if (outcome === 'blocked')
    return <ReportResult pageType={reportAndBlockScreen} confirmAction={leaveItem} />;
  if (outcome) return <ReportResult pageType={reportScreen} confirmAction={backToItem} />;
  if (hasReported && send.status === 'failed') {
    return <BlockRetry reportScreen={reportScreen} retry={retry} onLeave={backToItem} />;
  }
  return <ReportingAndBlockingPage type={type} pageType={pageType} send={send} onCancel={backToItem} />;
};

import { useState } from 'react';
import { CommunityItemType, getBlockReferences } from '@/community/options/blockReferences';
import { screenIds } from '@/config/screenIds';
import type { ScreenProps } from '@/navigation/localeAndNavigation';
import { reportAs } from '@/platform/reporting/reportAs';
import { useWrite } from '@/ui/loading/useWrite';
import { BlockScreen } from './BlockScreen';
import type { ModerationProps } from './moderatedItem';
import { blockItem, takesItsScreen } from './moderationSteps';
import { useLeaveNotification } from './useLeaveNotification';

export type BlockScreenProps = ModerationProps & { isReported?: boolean };

export const BlockScreenContainer = (props: BlockScreenProps & ScreenProps) => {
  const { type, itemId, parentId, navigationFuncs, notificationData, componentId, goToPage, popToRoot } =
    props;
  const [isBlocked, setIsBlocked] = useState(false);
  const leaveNotification = useLeaveNotification(props);
  const block = useWrite(() => blockItem(props), {
    failure: 'shownByScreen',
    reportAs: 'Error blocking',
    onDone: (outcome) => setIsBlocked(outcome === 'blocked'),
  });

  const reportAndBlock = () => {
    const pageType = getBlockReferences(type).reportAndBlockScreen;
    goToPage(screenIds.REPORTING_AND_BLOCKING, {
      passProps: { pageType, type, itemId, parentId, navigationFuncs, notificationData },
    });
  };
  const confirmBlock = () => {
    leaveNotification();
    if (takesItsScreen(props)) popToRoot(componentId).catch(reportAs('Error leaving the block screen'));
    else navigationFuncs.successBlock?.();
  };

  return (
    <BlockScreen
      pageType={props.pageType}
      block={block}
      isBlocked={isBlocked}
      onReportAndBlock={props.isReported && type !== CommunityItemType.MEMBER ? undefined : reportAndBlock}
      confirmBlock={confirmBlock}
    />
  );
};

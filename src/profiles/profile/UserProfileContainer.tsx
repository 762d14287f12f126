import { CommunityItemType, type NotificationData } from '@/community/options/blockReferences';
import { OptionsSheet } from '@/community/options/OptionsSheet';
import type { ScreenProps } from '@/navigation/localeAndNavigation';
import { reportAs } from '@/platform/reporting/reportAs';
import { UserProfile } from './UserProfile';
import { useProfile } from './useProfile';

export type UserProfileProps = {
  /** Without it, the signed-in member's. */
  userId?: string;
  backHandler?: () => void;
  notificationData?: NotificationData;
};

export const UserProfileContainer = (props: UserProfileProps & ScreenProps) => {
  const { backHandler, notificationData, componentId, popTo, popToRoot } = props;
  const profile = useProfile(props.userId);
  const { userId } = profile.view;
  return (
    <UserProfile
      {...profile}
      backHandler={backHandler}
      renderOptions={(isVisible, dismissView) => (
        <OptionsSheet
          isVisible={isVisible}
          type={CommunityItemType.MEMBER}
          authorId={userId}
          data={{ id: userId, isReportedByCurrentUser: false }}
          notificationData={notificationData}
          navigationFuncs={{
            dismissView,
            successBlockAndReportNavigation: () => {
              popToRoot(componentId).catch(reportAs('Error leaving a blocked member’s profile'));
            },
            cancelBlockAndReportNavigation: () => popTo(componentId),
          }}
        />
      )}
    />
  );
};

import type { NotificationData } from '@/community/options/blockReferences';
import type { ScreenProps } from '@/navigation/localeAndNavigation';
import { UserProfile } from './UserProfile';
import { useProfile } from './useProfile';

export type UserProfileProps = {
  /** Without it, the signed-in member's. */
  userId?: string;
  backHandler?: () => void;
  notificationData?: NotificationData;
};

export const UserProfileContainer = ({ userId, backHandler }: UserProfileProps & ScreenProps) => (
  <UserProfile {...useProfile(userId)} backHandler={backHandler} renderOptions={() => null} />
);

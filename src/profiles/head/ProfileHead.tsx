import { StyleSheet, View } from 'react-native';
import { AwardsPreviewContainer } from '@/common/awards/AwardsPreviewContainer';
import { isAdministratorOrModerator } from '@/common/tiles/posts/moderators';
import { StartJourney } from '@/progress/card/StartJourney';
import { WeightProgressContainer } from '@/progress/card/WeightProgressContainer';
import { testIds } from '@/ui/testIds';
import { size } from '@/ui/theme/size';
import { FollowButton } from '../follow/FollowButton';
import type { ProfileView } from '../profile/profileView';
import { BigAvatar } from './BigAvatar';
import { Biography } from './Biography';
import { CoverPhoto } from './CoverPhoto';
import { LastWeighInContainer } from './LastWeighInContainer';
import { UserInfo } from './UserInfo';

type Props = { view: ProfileView; showPreviewAlert?: () => void };

/** All of a profile that stands above the member's activity. */
export const ProfileHead = ({ view, showPreviewAlert }: Props) => {
  const { userId, userAccount, userProfile, isOwnUserProfile, isPreview, hasJourney, hasWeighIns } = view;
  if (!userAccount) return null;
  const { userName, avatar, createdDateUTC, details, roles, userIsModerator } = userAccount;
  const card = { userId, isOwnUserProfile, isPreview };
  return (
    <View>
      <CoverPhoto uri={view.userCoverPhoto} />
      <BigAvatar avatar={avatar} userIsModerator={userIsModerator || isAdministratorOrModerator(roles)} />
      <UserInfo userName={userName} createdDateUTC={createdDateUTC} details={details} />
      {(isPreview ? view.isOnlineMember : !isOwnUserProfile) && (
        <View style={styles.follow}>
          <FollowButton
            isFollowing={userProfile?.isFollowing}
            userInfo={{
              profileId: userId,
              userName,
              avatar: avatar ?? undefined,
              memberSince: userProfile?.createdDateUTC,
            }}
            showPreviewAlert={showPreviewAlert}
            testID={testIds.PROFILE_FOLLOW_BUTTON}
          />
        </View>
      )}
      <Biography biography={userProfile?.biography} isOwnUserProfile={isOwnUserProfile} />
      {(view.hasBegun || view.weightLossPublic) && (
        <WeightProgressContainer
          {...card}
          hasJourney={hasJourney}
          hasWeighIns={hasWeighIns}
          testID={isPreview ? testIds.PREVIEW_WEIGHT_LOSS_BAR : undefined}
        />
      )}
      {isOwnUserProfile && view.isGroupMember && !view.hasBegun && <StartJourney />}
      {isOwnUserProfile && hasWeighIns && <LastWeighInContainer />}
      {(isOwnUserProfile || view.awardsPublic) && (
        <View testID={isPreview ? testIds.PREVIEW_AWARDS : undefined}>
          <AwardsPreviewContainer {...card} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ follow: { alignItems: 'center', marginBottom: size(4) } });

import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { CommunityMember } from '@/common/interactions/records';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { navigateToProfileWithUniqueId } from '@/navigation/uniqueMoves';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { ImageView } from '@/ui/pictures/ImageView';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';
import { yearOf } from '../head/yearOf';
import { FollowButton } from './FollowButton';

const { baseStyle, colors } = appTheme;

export type FollowTileProps = CommunityMember & {
  myUserId?: string;
  showPreviewAlert?: () => void;
  userProfileProps?: { backHandler: () => void };
};

export const FollowTile = ({
  myUserId,
  showPreviewAlert,
  userProfileProps,
  isFollowing,
  ...member
}: FollowTileProps) => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  const { profileId, userName = '', avatar } = member;
  const year = yearOf(member.memberSince);
  const open = () => navigateToProfileWithUniqueId(goToPage, profileId, userProfileProps);
  // The button lies beside the row, not in it: a screen reader can't reach a control within a control.
  return (
    <View testID={testIds.FOLLOWER_TILE}>
      <Pressable
        accessibilityRole="link"
        accessibilityLabel={
          year ? getMessage('userProfile.followTile', { NAME: userName, DATE: year }) : userName
        }
        accessibilityHint={getMessage('userProfile.viewProfileHint')}
        onPress={showPreviewAlert ?? open}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        {avatar ? (
          <ImageView source={{ uri: avatar }} style={styles.avatar} />
        ) : (
          <Icon name={iconNames.PERSON} color={colors.primaryDark} style={styles.avatar} />
        )}
        <View ref={maskSensitiveView} collapsable={false} style={styles.names}>
          <Text numberOfLines={1} style={baseStyle.formal}>
            {userName}
          </Text>
          {!!year && <Text style={styles.since}>{getMessage('avatar.memberSince', { DATE: year })}</Text>}
        </View>
        <Icon name={iconNames.CHEVRON_LARGE_RIGHT} color={colors.darkTone} style={styles.chevron} />
      </Pressable>
      {myUserId !== profileId && (
        <View style={styles.button}>
          <FollowButton
            key={profileId}
            tileButton
            isFollowing={isFollowing}
            userInfo={member}
            showPreviewAlert={showPreviewAlert}
            testID={`${isFollowing ? 'unfollow' : 'follow'}-${userName}`}
          />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: size(3),
    minHeight: 116,
    padding: size(4),
    paddingBottom: size(13),
    borderTopWidth: 1,
    borderTopColor: colors.lightTone,
  },
  pressed: { backgroundColor: colors.warmTone },
  avatar: { ...circle(size(10)), backgroundColor: colors.veryLightTone },
  names: { flex: 1 },
  since: { ...baseStyle.primaryFootnoteLight, color: colors.darkTone56 },
  chevron: { marginTop: size(2) },
  button: { position: 'absolute', right: size(4), bottom: size(4) },
});

import { StyleSheet, Text, View } from 'react-native';
import { PrivacyType } from '@/auth/profile/privacy';
import { CardTitle } from '@/common/awards/CardTitle';
import { PrivacyToggleContainer } from '@/common/awards/privacy/PrivacyToggleContainer';
import { getMessage } from '@/messages/catalogue';
import { TabSelector } from '@/ui/controls/TabSelector';
import { Loaded } from '@/ui/loading/Loaded';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { type ActivityTab, activityTabs, PROFILE_ACTIVITY_TAB_IDS } from './activityTabs';
import { ProfileActivityZeroStates } from './ProfileActivityZeroStates';
import type { MemberActivity } from './useMemberActivity';

const { baseStyle, colors } = appTheme;
const { MY_POSTS, FOLLOWERS } = PROFILE_ACTIVITY_TAB_IDS;

const infoLine = (tab: ActivityTab, total: number) => {
  if (tab === MY_POSTS) return getMessage('userCommunityActivity.info.myPostsPrivacy');
  if (total === 0) return undefined;
  return tab === FOLLOWERS
    ? getMessage('userCommunityActivity.info.followers', { FOLLOWERS: total })
    : getMessage('userCommunityActivity.info.following', { FOLLOWING: total });
};

type Props = { activity: MemberActivity; isOwnUserProfile: boolean; userName?: string };

/** The tabs over a member's posts and follow lists, and what stands there while a list has no rows. */
export const UserCommunityActivity = ({ activity, ...member }: Props) => {
  const { tab, setTab, entries, total, load, isPrivate } = activity;
  const info = member.isOwnUserProfile && infoLine(tab, total);
  const zeroState = <ProfileActivityZeroStates {...member} tab={tab} isPrivate={isPrivate} />;
  return (
    <View>
      <CardTitle title="userCommunityActivity.title">
        {member.isOwnUserProfile && <PrivacyToggleContainer privacyType={PrivacyType.FOLLOWS} />}
      </CardTitle>
      <TabSelector
        tabNames={activityTabs.map(({ title, testID }) => ({ name: getMessage(title), testID }))}
        selectedTab={tab}
        onChangeTab={(index) => setTab(index as ActivityTab)}
      />
      {!!info && <Text style={styles.info}>{info}</Text>}
      {isPrivate ? zeroState : <Loaded load={load} isEmpty={entries.length === 0} empty={zeroState} />}
    </View>
  );
};

const styles = StyleSheet.create({
  info: {
    ...baseStyle.primaryFootnoteLight,
    padding: size(4),
    color: colors.darkTone56,
    textAlign: 'center',
  },
});

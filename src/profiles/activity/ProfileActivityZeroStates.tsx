import { StyleSheet, View } from 'react-native';
import { onlineMemberTabs } from '@/config/tabs';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { TextButton } from '@/ui/buttons/TextButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { type ActivityTab, activityTabs, PROFILE_ACTIVITY_TAB_IDS } from './activityTabs';

const { baseStyle, colors } = appTheme;

type Props = { tab: ActivityTab; isPrivate: boolean; isOwnUserProfile: boolean; userName?: string };

/** Stands in for a list that is empty, or private. */
export const ProfileActivityZeroStates = ({ tab, isPrivate, isOwnUserProfile, userName }: Props) => {
  const { getMessage, switchToTab } = useLocaleAndNavigation();
  const empty = `${activityTabs[tab].zeroState}${isOwnUserProfile ? '' : 'Their'}` as const;
  return (
    <View style={styles.box} testID={isPrivate ? testIds.PREVIEW_FOLLOWS_ZERO_STATE : undefined}>
      <LocaleText
        id={`userCommunityActivity.zeroState.${isPrivate ? 'private' : empty}`}
        params={{ USERNAME: userName }}
        textRef={maskSensitiveView}
        style={styles.text}
      />
      {isOwnUserProfile && tab === PROFILE_ACTIVITY_TAB_IDS.MY_POSTS && (
        <TextButton
          type="primary"
          text={getMessage('userCommunityActivity.zeroState.communityButton')}
          testID={testIds.PROFILE_COMMUNITY_BUTTON}
          onPress={() => switchToTab(onlineMemberTabs.indexOf('community'))}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    gap: size(4),
    margin: size(4),
    padding: size(6),
    borderRadius: size(2),
    backgroundColor: colors.warmTone,
  },
  text: { ...baseStyle.primaryOriginal, textAlign: 'center' },
});

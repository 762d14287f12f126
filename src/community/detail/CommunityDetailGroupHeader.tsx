import { StyleSheet, Text, View } from 'react-native';
import type { CommunityGroup } from '@/common/tiles/posts/records';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { useWrite } from '@/ui/loading/useWrite';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { joinCommunityGroup } from '../api/groupActions';
import { openGroupPage } from '../feed/openGroupPage';

const { baseStyle, colors } = appTheme;

/** Stands above the post of a group that the member hasn't joined. */
export const CommunityDetailGroupHeader = ({ communityGroup }: { communityGroup: CommunityGroup }) => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  const join = useWrite(() => joinCommunityGroup(communityGroup.id));
  const button = { style: styles.button, backgroundStyle: styles.face };
  return (
    <View style={styles.panel}>
      <Text style={styles.title}>
        {getMessage('communityDetailGroupHeader.title', { GROUP_NAME: communityGroup.name })}
      </Text>
      <View style={styles.buttons}>
        <ActionButton
          {...button}
          type="secondary"
          text={getMessage('communityDetailGroupHeader.view')}
          testID={testIds.COMMUNITY_DETAIL_VIEW_GROUP}
          onPress={() => openGroupPage(goToPage, communityGroup)}
        />
        <ActionButton
          {...button}
          type="primary"
          text={getMessage('communityDetailGroupHeader.join')}
          testID={testIds.COMMUNITY_DETAIL_JOIN_GROUP}
          isRunning={join.isPending}
          onPress={join.run}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { gap: size(3), padding: size(4), backgroundColor: colors.warmTone },
  title: { ...baseStyle.formal, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: size(3) },
  button: { flex: 1 },
  face: { paddingHorizontal: size(2) },
});

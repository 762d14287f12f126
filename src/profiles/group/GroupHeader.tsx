import { StyleSheet, Text, View } from 'react-native';
import type { CommunityGroup } from '@/common/tiles/posts/records';
import { getMessage } from '@/messages/catalogue';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { postSortOptions, SortBy } from '@/ui/inputs/SortBy';
import type { Write } from '@/ui/loading/useWrite';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { GroupTitle } from './GroupTitle';

export type GroupHeaderProps = {
  group: CommunityGroup;
  join: Write;
  sortType: string;
  onSort: (sortType: string) => void;
};

export const GroupHeader = ({ group, join, sortType, onSort }: GroupHeaderProps) => (
  <View>
    <GroupTitle group={group} />
    {group.hasJoined ? (
      <SortBy
        options={postSortOptions}
        initialValue={sortType}
        onValueSelected={({ value }) => onSort(value)}
      />
    ) : (
      <View style={styles.invitation}>
        <Text style={appTheme.baseStyle.primaryOriginal}>{group.description}</Text>
        <ActionButton
          type="primary"
          text={getMessage('communityGroup.join')}
          testID={testIds.COMMUNITY_JOIN_GROUP}
          useReachable
          isRunning={join.isPending}
          onPress={join.run}
        />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  invitation: { gap: size(4), paddingHorizontal: size(4), paddingBottom: size(4) },
});

import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { CommunityGroup } from '@/common/tiles/posts/records';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { Category } from '../api/communitySelectors';
import { ListIconTile } from './ListIconTile';

const { baseStyle, colors, metrics } = appTheme;

export type GroupCategoryListProps = {
  groups: Category<CommunityGroup>[];
  openGroupPage: (group: CommunityGroup) => void;
};

export const GroupCategoryList = ({ groups, openGroupPage }: GroupCategoryListProps) => (
  <ScrollView
    testID={testIds.DISCOVER_GROUPS_SCROLL_VIEW}
    style={styles.list}
    contentContainerStyle={styles.content}
  >
    {groups.map(({ category, items }) => (
      <View key={category} style={styles.category}>
        {category !== '' && (
          <Text accessibilityRole="header" style={baseStyle.formal}>
            {category}
          </Text>
        )}
        <View style={styles.tiles}>
          {items.map((group) => (
            <ListIconTile
              key={group.id}
              item={group}
              showJoined
              testID={`discoverGroup-${group.slug}`}
              onPress={openGroupPage}
              style={styles.tile}
            />
          ))}
        </View>
      </View>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  list: { maxHeight: metrics.screenHeight * 0.6, backgroundColor: colors.primaryLight },
  content: { gap: size(4), paddingHorizontal: size(4), paddingBottom: size(25) },
  category: { gap: size(2) },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: size(3) },
  tile: { width: '48%' },
});

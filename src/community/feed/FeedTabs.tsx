import { StyleSheet, Text, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { Button } from '@/ui/buttons/Button';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors, metrics } = appTheme;

type TabProps = {
  name: string;
  index: number;
  selected: boolean;
  onSelect: (index: number) => void;
  testID: string;
};

const Tab = ({ name, index, selected, onSelect, testID }: TabProps) => (
  <Button
    accessibilityRole="tab"
    accessibilityState={{ selected }}
    breadcrumbMessage={name}
    testID={testID}
    onPress={() => onSelect(index)}
    style={styles.place}
    backgroundStyle={[styles.tab, index === 0 ? styles.first : styles.last, selected && styles.selected]}
  >
    <Text style={[styles.name, selected && styles.selectedName]}>{name}</Text>
  </Button>
);

const tabs = [
  { name: 'communityOverview.tabs.posts', testID: testIds.COMMUNITY_POSTS_TAB },
  { name: 'communityOverview.tabs.following', testID: testIds.COMMUNITY_FOLLOWERS_TAB },
] as const;

export const FeedTabs = ({ tab, setTab }: { tab: number; setTab: (tab: number) => void }) => (
  <View accessibilityRole="tablist" style={styles.bar}>
    {tabs.map(({ name, testID }, index) => (
      <Tab
        key={name}
        name={getMessage(name)}
        index={index}
        selected={index === tab}
        onSelect={setTab}
        testID={testID}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', marginHorizontal: size(4), marginBottom: size(4) },
  place: { flex: 1 },
  tab: {
    flexGrow: 1,
    minHeight: size(11),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.brandRed,
    backgroundColor: colors.primaryLight,
  },
  first: { borderTopLeftRadius: metrics.borderRadius, borderBottomLeftRadius: metrics.borderRadius },
  last: { borderTopRightRadius: metrics.borderRadius, borderBottomRightRadius: metrics.borderRadius },
  selected: { backgroundColor: colors.brandRed },
  name: { ...baseStyle.formal, color: colors.brandRed },
  selectedName: { color: colors.primaryLight },
});

import type { Ref } from 'react';
import { StyleSheet, type View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useAppSelector } from '@/store/hooks';
import { LocaleText } from '@/ui/controls/LocaleText';
import { HorizontalTileList } from '@/ui/lists/HorizontalTileList';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { memberCommunityGroupsSelector, type StripEntry } from '../api/communitySelectors';
import { DiscoverButton } from './DiscoverButton';
import { ListIconTile } from './ListIconTile';
import { openGroupPage } from './openGroupPage';

export type DiscoverProps = { changeMenuVisibility: () => void; elementRef?: Ref<View> };

/** The strip of the member's groups. */
export const CommunityGroups = ({
  groups,
  changeMenuVisibility,
  elementRef,
}: DiscoverProps & { groups: StripEntry[] }) => {
  const { goToPage } = useLocaleAndNavigation();
  return (
    <>
      <LocaleText id="communityGroups.title" accessibilityRole="header" style={styles.title} />
      <HorizontalTileList
        data={groups}
        testID={testIds.COMMUNITY_GROUPS_HORIZONTAL_LIST}
        contentContainerStyle={styles.strip}
        renderItem={(group) =>
          group.discover ? (
            <DiscoverButton onPress={changeMenuVisibility} elementRef={elementRef} />
          ) : (
            <ListIconTile
              item={group}
              testID={`joinedGroup-${group.slug}`}
              onPress={() => openGroupPage(goToPage, group)}
            />
          )
        }
      />
    </>
  );
};

export const CommunityGroupsContainer = (props: DiscoverProps) => (
  <CommunityGroups {...props} groups={useAppSelector(memberCommunityGroupsSelector)} />
);

const styles = StyleSheet.create({
  title: { ...appTheme.baseStyle.formal, marginHorizontal: size(4) },
  strip: { paddingTop: size(2), paddingBottom: size(5) },
});

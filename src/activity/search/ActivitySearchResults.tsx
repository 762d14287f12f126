import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ActivitySource } from '@/common/diary/records';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { LocaleText } from '@/ui/controls/LocaleText';
import { iconNames } from '@/ui/icons/iconNames';
import { ListNotice } from '@/ui/lists/ListNotice';
import { useLoadMoreLock } from '@/ui/lists/useLoadMoreLock';
import { Loaded, NextPage } from '@/ui/loading/Loaded';
import type { Load } from '@/ui/loading/useLoad';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { MovessaVideo } from '../videos/records';
import { ActivityVideoTile } from '../videos/tiles/ActivityVideoTile';
import { openVideoDetail } from '../videos/videoMoves';
import { ActivitySearchItem } from './ActivitySearchItem';
import { ACTIVITY_TAB_IDS, type ActivityTab, SEARCH_TAB_IDS } from './searchConstants';
import { identityOf, isOwnType, type SearchItem } from './searchItems';

const { baseStyle, colors } = appTheme;
const pageToPopTo = screenIds.PLANNER;

type ActivitySearchResultsProps = {
  items: readonly SearchItem[];
  /** Of the items and their further pages, where they are not simply there. */
  load?: Load;
  tab: ActivityTab;
  searchTab?: number;
  searching?: boolean;
  /** Asks for more: at the list's end, once a drag. */
  onScroll?: () => void;
  zeroStateStyle?: StyleProp<ViewStyle>;
};

export const ActivitySearchResults = ({
  items,
  load,
  tab,
  searchTab,
  searching = false,
  onScroll,
  zeroStateStyle,
}: ActivitySearchResultsProps) => {
  const { goToPage } = useLocaleAndNavigation();
  const { listEvents } = useLoadMoreLock(() => onScroll?.(), false, true);
  const showsTiles = searching && searchTab === SEARCH_TAB_IDS.VIDEOS;
  const heading = (
    <View style={[styles.heading, showsTiles && styles.aboveTiles]}>
      <LocaleText
        id={
          searchTab === SEARCH_TAB_IDS.ACTIVITY
            ? 'ActivitySearch.activitiesResults'
            : 'ActivitySearch.videoResults'
        }
        accessibilityRole="header"
        style={baseStyle.formal}
      />
    </View>
  );

  if (items.length === 0) {
    const zeroState = (
      <View style={zeroStateStyle}>
        {heading}
        <ListNotice
          icon={iconNames.LIGHTBULB}
          text={
            searching ? 'ActivitySearch.results.searchZeroState' : `ActivitySearch.results.tab${tab}ZeroState`
          }
        />
      </View>
    );
    return load ? <Loaded load={load}>{zeroState}</Loaded> : zeroState;
  }

  const renderItem = ({ item, index }: { item: SearchItem; index: number }) =>
    showsTiles ? (
      <ActivityVideoTile
        data={item as MovessaVideo}
        tileNumber={index}
        totalLength={items.length}
        pageToPopTo={pageToPopTo}
        testID={`${testIds.ACTIVITY_VIDEO_SEARCH_RESULT}-${index}`}
        onPress={(video) => openVideoDetail(goToPage, video, { pageToPopTo })}
      />
    ) : (
      <ActivitySearchItem
        item={item}
        isCustomActivity={isOwnType(item) && (searching || tab === ACTIVITY_TAB_IDS.CUSTOM)}
        navigateBack={item.activitySource === ActivitySource.VIDEO}
      />
    );

  return (
    <FlatList
      testID={testIds.ACTIVITY_SEARCH_SCROLL}
      data={items}
      keyExtractor={identityOf}
      renderItem={renderItem}
      // Tiles carry pictures; rows are cheap, and four of them wouldn't fill the screen.
      initialNumToRender={showsTiles ? 4 : 16}
      maxToRenderPerBatch={showsTiles ? 4 : 16}
      keyboardShouldPersistTaps="handled"
      {...listEvents}
      onEndReachedThreshold={0.1}
      ListHeaderComponent={
        <>
          {/* Rows that are held must not hide that the rest couldn't be read. */}
          {load?.status === 'failed' && <Loaded load={load} />}
          {searching && heading}
        </>
      }
      ListFooterComponent={load && <NextPage load={load} />}
    />
  );
};

const styles = StyleSheet.create({
  heading: {
    marginHorizontal: size(4),
    paddingVertical: size(4),
    borderBottomWidth: 1,
    borderBottomColor: colors.lightTone,
  },
  aboveTiles: { marginBottom: size(4) },
});

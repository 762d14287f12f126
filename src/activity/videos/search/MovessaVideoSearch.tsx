import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { FilterButton } from '@/ui/buttons/FilterButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import type { ArticleListRef } from '@/ui/lists/ArticleList';
import { EmptySearchView } from '@/ui/lists/EmptySearchView';
import { useScrollOffset } from '@/ui/lists/scrollingWidth';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { MovessaVideo } from '../records';
import { VideoTileList } from '../tiles/VideoTileList';
import type { VideoList } from '../useVideoList';
import { computeInitialFilterCount, type VideoMasks } from '../videoFilters';
import { openVideoDetail } from '../videoMoves';

const { baseStyle } = appTheme;
const pageToPopTo = screenIds.MOVESSA_VIDEO_SEARCH;

/** For the placeholders to be drawn. */
const SCROLL_DELAY = 100;

type MovessaVideoSearchProps = {
  list: VideoList;
  filters: VideoMasks;
  onFiltersChange: (filters: VideoMasks) => void;
};

export const MovessaVideoSearch = ({ list, filters, onFiltersChange }: MovessaVideoSearchProps) => {
  const { getMessage, goToPage, showModal } = useLocaleAndNavigation();
  const listRef = useRef<ArticleListRef<MovessaVideo>>(null);
  const { scrollY, setScrollY, followScroll } = useScrollOffset();

  const navigateToCoolDowns = () => goToPage(screenIds.MOVESSA_COOL_DOWN_LIST);
  const saveFilters = (masks: VideoMasks) => {
    onFiltersChange(masks);
    setScrollY(0);
    setTimeout(() => listRef.current?.scrollToOffset({ offset: 0, animated: true }), SCROLL_DELAY);
  };
  const openFilters = () =>
    showModal(screenIds.MOVESSA_VIDEO_FILTERS, {
      passProps: { navigateToCoolDowns, saveFilters, selectedFilters: filters },
    });

  return (
    <View style={baseStyle.pageContainer}>
      <PageHeader
        type={PageHeaderType.TAB_PAGE}
        text={getMessage('movessaVideoSearch.pageHeader')}
        leftButtonType={PageHeaderButtonType.BACK}
      />
      <View style={styles.countLine}>
        {list.total !== undefined && (
          <LocaleText
            id="movessaVideoSearch.totalResults"
            params={{ TOTAL: list.total }}
            accessibilityLiveRegion="polite"
            testID={testIds.ACTIVITY_VIDEO_COUNT}
            style={baseStyle.formal}
          />
        )}
      </View>
      <VideoTileList
        list={list}
        listRef={listRef}
        listTestID={testIds.ACTIVITY_VIDEO_SEARCH_SCROLL_VIEW}
        tileTestID={testIds.ACTIVITY_VIDEO_TILE}
        pageToPopTo={pageToPopTo}
        onPress={(video) => openVideoDetail(goToPage, video, { pageToPopTo, navigateToCoolDowns })}
        onScrollChange={followScroll}
        emptyTitle={() => (
          <View testID={testIds.ACTIVITY_VIDEO_SEARCH_ZERO_STATE} style={styles.empty}>
            <EmptySearchView title={getMessage('movessaVideoSearch.emptyScreen.title')} />
          </View>
        )}
      />
      <FilterButton
        count={computeInitialFilterCount(filters)}
        scrollY={scrollY}
        onButtonPress={openFilters}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  // Keeps its room while there is no total, so that the list doesn't jump.
  countLine: { minHeight: size(14), justifyContent: 'center', paddingHorizontal: size(4) },
  empty: { marginTop: size(6) },
});

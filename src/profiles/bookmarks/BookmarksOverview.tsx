import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { LoadMoreButton } from '@/ui/buttons/LoadMoreButton';
import { FilterTabs } from '@/ui/controls/FilterTabs';
import { LocaleText } from '@/ui/controls/LocaleText';
import { PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { Loaded, NextPage } from '@/ui/loading/Loaded';
import type { Load } from '@/ui/loading/useLoad';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { BackHeader } from '../BackHeader';
import { Bookmark, type RemoveBookmark } from './Bookmark';
import { BookmarkSkeleton } from './BookmarkSkeleton';
import type { BookmarkTab } from './bookmarkTabs';
import type { BookmarkArticle } from './vittaraBookmarks';

const { baseStyle, colors } = appTheme;

const skeleton = [0, 1, 2, 3].map((key) => <BookmarkSkeleton key={key} />);

type Props = {
  tags: readonly BookmarkTab[];
  tabId: number;
  onChangeTab: (tabId: number) => void;
  load: Load;
  articles: BookmarkArticle[];
  emptyText?: PlainMessageKey;
  /** Given while there is more. */
  loadMore?: () => void;
  removeInteraction: RemoveBookmark;
};

export const BookmarksOverview = ({
  tags,
  tabId,
  onChangeTab,
  load,
  articles,
  emptyText,
  loadMore,
  removeInteraction,
}: Props) => {
  const { bottom } = useSafeAreaInsets();
  const isIdle = load.status === 'loaded' && (load.nextPage ?? 'loaded') === 'loaded';
  const emptyBanner = (
    <View style={styles.empty}>
      <Icon name={iconNames.BOOKMARK} size={size(7)} color={colors.brandRed} />
      {emptyText && <LocaleText id={emptyText} style={styles.emptyText} />}
    </View>
  );
  return (
    <View style={baseStyle.pageContainer}>
      <BackHeader type={PageHeaderType.TAB_PAGE} text={getMessage('bookmarksOverview.title')} />
      <FilterTabs tags={tags} selectedId={tabId} onChange={onChangeTab} isBookmark />
      <FlatList
        // Each tab starts at its top.
        key={tabId}
        data={load.status === 'loading' ? [] : articles}
        // An article and a post may have the same id.
        keyExtractor={({ _type, id }) => `${_type}${id}`}
        renderItem={({ item }) => <Bookmark article={item} removeItem={removeInteraction} />}
        contentContainerStyle={{ paddingBottom: bottom + size(1) }}
        ListHeaderComponent={
          <Loaded
            load={load}
            skeleton={skeleton}
            isEmpty={isIdle && articles.length === 0}
            empty={emptyBanner}
          />
        }
        ListFooterComponent={
          isIdle && loadMore ? <LoadMoreButton loadMore={loadMore} /> : <NextPage load={load} />
        }
      />
    </View>
  );
};

const styles = StyleSheet.create({
  empty: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(4),
    margin: size(4),
    padding: size(5),
    borderRadius: size(2),
    backgroundColor: colors.warmTone,
  },
  emptyText: { ...baseStyle.primaryOriginal, flex: 1 },
});

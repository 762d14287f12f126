import { ResultCount } from '@/common/search/ResultCount';
import { SearchInputContainer } from '@/forms/fields/SearchInputContainer';
import { getMessage } from '@/messages/catalogue';
import { postSortOptions, SortBy, type SortOption } from '@/ui/inputs/SortBy';
import { testIds } from '@/ui/testIds';
import { COMMUNITY_FEED_TAB_IDS } from '../communityTab';
import { CommunityGroupsContainer, type DiscoverProps } from './CommunityGroups';
import { FeedTabs } from './FeedTabs';
import { FollowingAnnouncementContainer } from './FollowingAnnouncement';

export type CommunityListHeaderProps = DiscoverProps & {
  tab: number;
  setTab: (tab: number) => void;
  isSearching: boolean;
  /** The text that was searched for. */
  query?: string | null;
  total: number;
  isLoading: boolean;
  handleSubmit: () => unknown;
  onCancel: () => void;
  sort: string;
  onSortChange: (option: SortOption) => void;
};

export const CommunityListHeader = ({
  tab,
  setTab,
  isSearching,
  query,
  total,
  isLoading,
  handleSubmit,
  onCancel,
  sort,
  onSortChange,
  ...discover
}: CommunityListHeaderProps) => (
  <>
    <SearchInputContainer
      placeholder={getMessage('communityOverview.hero.input.search.label')}
      testID={testIds.COMMUNITY_SEARCH_FIELD}
      isSearching={isSearching && Boolean(query)}
      handleSubmit={handleSubmit}
      handleCancel={onCancel}
    />
    {Boolean(query) && total > 0 && !isLoading && <ResultCount total={total} query={query} />}
    {!isSearching && (
      <>
        <CommunityGroupsContainer {...discover} />
        <FeedTabs tab={tab} setTab={setTab} />
        <SortBy options={postSortOptions} initialValue={sort} onValueSelected={onSortChange} />
      </>
    )}
    {tab === COMMUNITY_FEED_TAB_IDS.FOLLOWING && <FollowingAnnouncementContainer />}
  </>
);

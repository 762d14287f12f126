import type {
  BlockReportPageType,
  CommunityItemType,
  NavigationFuncs,
  NotificationData,
} from '@/community/options/blockReferences';
import type { EntityId } from '@/store/entities/entityActions';

export type ModeratedItem = {
  type: CommunityItemType;
  itemId: EntityId;
  /** A comment's post, or a reply's comment. */
  parentId?: EntityId;
};

/** What the block screen and the report screen are opened with. */
export type ModerationProps = ModeratedItem & {
  pageType: BlockReportPageType;
  navigationFuncs: NavigationFuncs;
  notificationData?: NotificationData;
};

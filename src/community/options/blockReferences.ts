import type { EntityId } from '@/store/entities/entityActions';

/** What can be edited, blocked or reported. The value is also the word for it in the menu's rows. */
export const CommunityItemType = {
  POST: 'post',
  COMMENT: 'comment',
  MEMBER: 'member',
  REPLY: 'reply',
} as const;
export type CommunityItemType = (typeof CommunityItemType)[keyof typeof CommunityItemType];

export const BlockReportPageType = {
  BLOCK_MEMBER: 'blockMember',
  BLOCK_POST: 'blockPost',
  BLOCK_COMMENT: 'blockComment',
  BLOCK_REPLY: 'blockReply',
  REPORT_MEMBER: 'reportMember',
  REPORT_POST: 'reportPost',
  REPORT_COMMENT: 'reportComment',
  REPORT_REPLY: 'reportReply',
  REPORT_AND_BLOCK_MEMBER: 'reportAndBlockMember',
  REPORT_AND_BLOCK_POST: 'reportAndBlockPost',
  REPORT_AND_BLOCK_COMMENT: 'reportAndBlockComment',
  REPORT_AND_BLOCK_REPLY: 'reportAndBlockReply',
} as const;
export type BlockReportPageType = (typeof BlockReportPageType)[keyof typeof BlockReportPageType];

const referencesOf = <Kind extends keyof typeof CommunityItemType>(kind: Kind) => ({
  buttonCopy: CommunityItemType[kind],
  blockScreen: BlockReportPageType[`BLOCK_${kind}`],
  reportScreen: BlockReportPageType[`REPORT_${kind}`],
  reportAndBlockScreen: BlockReportPageType[`REPORT_AND_BLOCK_${kind}`],
  ...(kind === 'MEMBER' && { showOtherReason: true }),
});

/** Whatever is no comment, reply or member counts as a post. */
export const getBlockReferences = (type?: string) =>
  referencesOf(
    (['COMMENT', 'REPLY', 'MEMBER'] as const).find((kind) => CommunityItemType[kind] === type) ?? 'POST',
  );

/** Where the host of an options sheet wants the member to end up. */
export type NavigationFuncs = {
  dismissView: () => void;
  successBlock?: () => void;
  successBlockAndReportNavigation?: () => void;
  cancelBlockAndReportNavigation?: () => void;
};

export type NotificationData = { notificationId?: EntityId; notificationCommentId?: EntityId };

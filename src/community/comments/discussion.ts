import type { Ref } from 'react';
import type { View } from 'react-native';
import type { EntityId } from '@/store/entities/entityActions';
import type { NotificationData } from '../options/blockReferences';

/** Where a notification leads. */
export type CommentLink = {
  /** The comment or reply to scroll to. */
  commentId?: EntityId;
  /** The comment around which the comments are read. */
  commentDeeplink?: EntityId;
  /** The reply from which the replies are read. */
  replyDeeplink?: EntityId;
};

/** What every comment and reply is told of the post's screen. */
export type Discussion = CommentLink & {
  discussionId: number;
  parentTitle?: string;
  parentText?: string;
  commentRef: Ref<View>;
  postComponentId: string;
  disableInteraction: boolean;
  notificationData: NotificationData;
};

const slugs: Partial<Record<string, string>> = {
  CommentCreatedNotification: 'comment-created',
  WeighInCommentCreatedNotification: 'comment-created',
  CommentConversationNotification: 'comment-conversation',
  WeighInCommentConversationNotification: 'comment-conversation',
  ReplyConversationNotification: 'reply-conversation',
  WeighInReplyConversationNotification: 'reply-conversation',
  CommentRepliedCreatedNotification: 'comment-replied-created',
  WeighInCommentReplyCreatedNotification: 'comment-replied-created',
  ReplyCreatedNotification: 'reply-created',
  WeighInReplyCreatedNotification: 'reply-created',
  WeighInTodayNotification: 'today-is-your-weigh-in-day',
  NextWeighInNotification: 'tomorrow-is-your-weigh-in-day',
  MissedWeighInNotification: 'you-missed-your-weigh-in',
};

/** A notification's text is the message "notification." and this; kinds without a text of their own give "". */
export const notificationTypeSlug = (type: string): string => slugs[type] ?? '';

/** Blocking and reporting. */
export const moderation = {
  'options.misleading': 'Incorrect or misleading information',
  'options.offensive': 'Offensive language or themes',
  'options.provocative': 'Deliberately provocative/harasses individuals',
  'options.selfPromotion': 'Self-promotion',
  'options.extraSupport': 'This member may need extra support',
  'options.other': 'Other',
  'blockMember.pageHeaderTitle': 'Block',
  'blockMember.title': 'Are you sure you’d like to block this member?',
  'blockMember.desc1':
    'You’ll no longer be able to see each other’s profiles, posts or comments in our Community. The member won’t know you’ve blocked them.',
  'blockMember.desc2':
    'If you think this member hasn’t followed our Community Guidelines, please choose Report and block.',
  'blockMember.buttonText1': 'Report and block',
  'blockMember.buttonText2': 'Block',
  'blockMember.alert.title': 'Block member',
  'blockMember.alert.description':
    'You won’t be able to unblock the member and you’ll no longer be able to see each other’s profiles, posts or comments in our Community.',
  'blockMember.alert.cancelText': 'Cancel',
  'blockMember.alert.okText': 'Block',
  'blockMember.success.desc1': 'This member has been blocked',
  'blockMember.success.desc2':
    'You’ll no longer be able to see each other’s profiles, posts or comments in our Community, or mention each other in your posts.',
  'blockMember.success.desc3':
    'If you’ve saved any of their posts, these will no longer be visible in your Bookmarks.',
  'blockMember.success.buttonText': 'OK, thanks',
  'blockPost.pageHeaderTitle': 'Block',
  'blockPost.title': 'Are you sure you’d like to block this post?',
  'blockPost.desc1':
    'You won’t be able to see this post or any of its comments and replies. The member won’t know their post has been blocked, and other members will still be able to see it and respond.',
  'blockPost.desc2':
    'If you think this post goes against our Community Guidelines, please choose Report and block.',
  'blockPost.buttonText1': 'Report and block',
  'blockPost.buttonText2': 'Block',
  'blockPost.alert.title': 'Block post',
  'blockPost.alert.description':
    'You won’t be able to unblock the post and you’ll no longer be able to see it in our Community.',
  'blockPost.alert.cancelText': 'Cancel',
  'blockPost.alert.okText': 'Block',
  'blockPost.success.desc1': 'This post has been blocked',
  'blockPost.success.desc2':
    'You’ll no longer see this post, or any related comments and replies, in our Community. If you saved this post, you’ll no longer be able to see it in your Bookmarks.',
  'blockPost.success.desc3': '',
  'blockPost.success.buttonText': 'OK, thanks',
  'blockComment.pageHeaderTitle': 'Block',
  'blockComment.title': 'Are you sure you’d like to block this comment?',
  'blockComment.desc1':
    'You won’t be able to see this comment or any of its replies. The member won’t know their comment has been blocked, and other members will still be able to see it and respond.',
  'blockComment.desc2':
    'If you think this comment goes against our Community Guidelines, please choose Report and block.',
  'blockComment.buttonText1': 'Report and block',
  'blockComment.buttonText2': 'Block',
  'blockComment.alert.title': 'Block comment',
  'blockComment.alert.description':
    'You won’t be able to unblock the comment and you’ll no longer be able to see it in our Community.',
  'blockComment.alert.cancelText': 'Cancel',
  'blockComment.alert.okText': 'Block',
  'blockComment.success.desc1': 'This comment has been blocked',
  'blockComment.success.desc2':
    'You’ll no longer see this comment, or any related replies, in our Community. If you saved this comment, you’ll no longer be able to see it in your Bookmarks.',
  'blockComment.success.desc3': '',
  'blockComment.success.buttonText': 'Back to post',
  'blockReply.pageHeaderTitle': 'Block',
  'blockReply.title': 'Are you sure you’d like to block this reply?',
  'blockReply.desc1':
    'You won’t be able to see this reply. The member won’t know their reply has been blocked.',
  'blockReply.desc2':
    'If you think this reply goes against our Community Guidelines, please choose Report and block.',
  'blockReply.buttonText1': 'Report and block',
  'blockReply.buttonText2': 'Block',
  'blockReply.alert.title': 'Block reply',
  'blockReply.alert.description':
    'You won’t be able to unblock the reply and you’ll no longer be able to see it in our Community.',
  'blockReply.alert.cancelText': 'Cancel',
  'blockReply.alert.okText': 'Block',
  'blockReply.success.desc1': 'This reply has been blocked',
  'blockReply.success.desc2':
    'You’ll no longer see this reply in our Community. If you saved this reply, you’ll no longer be able to see it in your Bookmarks.',
  'blockReply.success.desc3': '',
  'blockReply.success.buttonText': 'Back to post',
  'reportMember.pageHeaderTitle': 'Report',
  'reportMember.title': 'Please tell us why you want to report this member',
  'reportMember.paragraphOne':
    'This information helps us understand the problem and take appropriate action faster.',
  'reportMember.paragraphTwo': '',
  'reportMember.buttons.cancelButtonText': 'Report and block',
  'reportMember.buttons.okButtonText': 'Report',
  'reportMember.alert.title': 'Report member',
  'reportMember.alert.titleReportAndBlock': 'Report and block member',
  'reportMember.alert.description': 'Are you sure you’d like to report this member?',
  'reportMember.alert.descriptionReportAndBlock':
    'You won’t be able to unblock the member and you’ll no longer be able to see each other’s profiles, posts or comments in our Community.',
  'reportMember.alert.cancelButtonText': 'Cancel',
  'reportMember.alert.okButtonText': 'Report',
  'reportMember.alert.okButtonTextReportAndBlock': 'Report and block',
  'reportMember.success.paragraphOne': 'We’ve received your report',
  'reportMember.success.paragraphTwo':
    'Thank you for keeping our Community safe and supportive for everyone.',
  'reportMember.success.paragraphThree':
    'Our support team will look at the information you’ve given us within 48 hours and take action if there’s anything that doesn’t follow our Community Guidelines.',
  'reportMember.success.buttonText': 'Back to profile',
  'reportMember.reportAndBlockSuccessCopy': 'reportAndBlockMember',
  'reportPost.pageHeaderTitle': 'Report',
  'reportPost.title': 'If you want to report this post...',
  'reportPost.paragraphOne': 'Please select your reason from the list below.',
  'reportPost.paragraphTwo': '',
  'reportPost.buttons.cancelButtonText': 'Report and block',
  'reportPost.buttons.okButtonText': 'Report',
  'reportPost.alert.title': 'Report post',
  'reportPost.alert.titleReportAndBlock': 'Report and block post',
  'reportPost.alert.description': 'Are you sure you’d like to report this post?',
  'reportPost.alert.descriptionReportAndBlock':
    'You won’t be able to unblock the post and you’ll no longer be able to see it in our Community.',
  'reportPost.alert.cancelButtonText': 'Cancel',
  'reportPost.alert.okButtonText': 'Report',
  'reportPost.alert.okButtonTextReportAndBlock': 'Report and block',
  'reportPost.success.paragraphOne': 'This post has been reported',
  'reportPost.success.paragraphTwo': 'Thank you for keeping our Community safe and supportive for everyone.',
  'reportPost.success.paragraphThree':
    'Our support team will review your report in the next 48 hours and take action if there’s anything that doesn’t follow our Community Guidelines.',
  'reportPost.success.buttonText': 'Back to post',
  'reportPost.reportAndBlockSuccessCopy': 'reportAndBlockPost',
  'reportComment.pageHeaderTitle': 'Report',
  'reportComment.title': 'If you want to report this comment...',
  'reportComment.paragraphOne': 'Please select your reason from the list below.',
  'reportComment.paragraphTwo': '',
  'reportComment.buttons.cancelButtonText': 'Report and block',
  'reportComment.buttons.okButtonText': 'Report',
  'reportComment.alert.title': 'Report comment',
  'reportComment.alert.titleReportAndBlock': 'Report and block comment',
  'reportComment.alert.description': 'Are you sure you’d like to report this comment?',
  'reportComment.alert.descriptionReportAndBlock':
    'You won’t be able to unblock the comment and you’ll no longer be able to see it in our Community.',
  'reportComment.alert.cancelButtonText': 'Cancel',
  'reportComment.alert.okButtonText': 'Report',
  'reportComment.alert.okButtonTextReportAndBlock': 'Report and block',
  'reportComment.success.paragraphOne': 'This comment has been reported',
  'reportComment.success.paragraphTwo':
    'Thank you for keeping our Community safe and supportive for everyone.',
  'reportComment.success.paragraphThree':
    'Our support team will review your report in the next 48 hours and take action if there’s anything that doesn’t follow our Community Guidelines.',
  'reportComment.success.buttonText': 'Back to post',
  'reportComment.reportAndBlockSuccessCopy': 'reportAndBlockComment',
  'reportReply.pageHeaderTitle': 'Report',
  'reportReply.title': 'If you want to report this reply...',
  'reportReply.paragraphOne': 'Please select your reason from the list below.',
  'reportReply.paragraphTwo': '',
  'reportReply.buttons.cancelButtonText': 'Report and block',
  'reportReply.buttons.okButtonText': 'Report',
  'reportReply.alert.title': 'Report reply',
  'reportReply.alert.titleReportAndBlock': 'Report and block reply',
  'reportReply.alert.description': 'Are you sure you’d like to report this reply?',
  'reportReply.alert.descriptionReportAndBlock':
    'You won’t be able to unblock the reply and you’ll no longer be able to see it in our Community.',
  'reportReply.alert.cancelButtonText': 'Cancel',
  'reportReply.alert.okButtonText': 'Report',
  'reportReply.alert.okButtonTextReportAndBlock': 'Report and block',
  'reportReply.success.paragraphOne': 'This reply has been reported',
  'reportReply.success.paragraphTwo': 'Thank you for keeping our Community safe and supportive for everyone.',
  'reportReply.success.paragraphThree':
    'Our support team will review your report in the next 48 hours and take action if there’s anything that doesn’t follow our Community Guidelines.',
  'reportReply.success.buttonText': 'Back to post',
  'reportReply.reportAndBlockSuccessCopy': 'reportAndBlockReply',
  'reportAndBlockMember.pageHeaderTitle': 'Report and block',
  'reportAndBlockMember.title': 'Please tell us why you want to report and block this member',
  'reportAndBlockMember.paragraphOne':
    'This information helps us understand the problem and take appropriate action faster.',
  'reportAndBlockMember.paragraphTwo': '',
  'reportAndBlockMember.buttons.cancelButtonText': 'Cancel',
  'reportAndBlockMember.buttons.okButtonText': 'Report and block',
  'reportAndBlockMember.alert.titleReportAndBlock': 'Report and block member',
  'reportAndBlockMember.alert.descriptionReportAndBlock':
    'You won’t be able to unblock the member and you’ll no longer be able to see each other’s profiles, posts or comments in our Community.',
  'reportAndBlockMember.alert.cancelButtonText': 'Cancel',
  'reportAndBlockMember.alert.okButtonText': 'Report and block',
  'reportAndBlockMember.success.paragraphOne': 'We’ve received your report',
  'reportAndBlockMember.success.paragraphTwo':
    'Thank you for keeping our Community safe and supportive for everyone.',
  'reportAndBlockMember.success.paragraphThree':
    'Our support team will look at the information you’ve given us within 48 hours and take action if there’s anything that doesn’t follow our Community Guidelines.',
  'reportAndBlockMember.success.paragraphFour':
    'We’ve also blocked this member so you’ll no longer be able to see each other’s profiles, posts or comments in our Community, or mention each other.',
  'reportAndBlockMember.success.paragraphFive':
    'If you’ve saved any of their posts, these will no longer be visible in your Bookmarks.',
  'reportAndBlockMember.success.buttonText': 'OK, thanks',
  'reportAndBlockPost.pageHeaderTitle': 'Report and block',
  'reportAndBlockPost.title': 'Please tell us why you want to report and block this post',
  'reportAndBlockPost.paragraphOne':
    'This information helps us understand the problem and take appropriate action faster.',
  'reportAndBlockPost.paragraphTwo':
    'Don’t worry, the member won’t know who reported and blocked their post.',
  'reportAndBlockPost.buttons.cancelButtonText': 'Cancel',
  'reportAndBlockPost.buttons.okButtonText': 'Report and block',
  'reportAndBlockPost.alert.titleReportAndBlock': 'Report and block post',
  'reportAndBlockPost.alert.descriptionReportAndBlock':
    'You won’t be able to unblock the post and you’ll no longer be able to see it in our Community.',
  'reportAndBlockPost.alert.cancelButtonText': 'Cancel',
  'reportAndBlockPost.alert.okButtonText': 'Report and block',
  'reportAndBlockPost.success.paragraphOne': 'This post has been reported and blocked',
  'reportAndBlockPost.success.paragraphTwo':
    'Thank you for keeping our Community safe and supportive for everyone.',
  'reportAndBlockPost.success.paragraphThree':
    'Our support team will review your report in the next 48 hours and take action if there’s anything that doesn’t follow our Community Guidelines.',
  'reportAndBlockPost.success.paragraphFour':
    'We’ve also blocked this post so you’ll no longer see it, or any related comments and replies, in our Community. If you saved this post, you’ll no longer be able to see it in your Bookmarks.',
  'reportAndBlockPost.success.buttonText': 'OK, thanks',
  'reportAndBlockComment.pageHeaderTitle': 'Report and block',
  'reportAndBlockComment.title': 'Please tell us why you want to report and block this comment',
  'reportAndBlockComment.paragraphOne':
    'This information helps us understand the problem and take appropriate action faster.',
  'reportAndBlockComment.paragraphTwo':
    'Don’t worry, the member won’t know who reported and blocked their comment.',
  'reportAndBlockComment.buttons.cancelButtonText': 'Cancel',
  'reportAndBlockComment.buttons.okButtonText': 'Report and block',
  'reportAndBlockComment.alert.titleReportAndBlock': 'Report and block comment',
  'reportAndBlockComment.alert.descriptionReportAndBlock':
    'You won’t be able to unblock the comment and you’ll no longer be able to see it in our Community.',
  'reportAndBlockComment.alert.cancelButtonText': 'Cancel',
  'reportAndBlockComment.alert.okButtonText': 'Report and block',
  'reportAndBlockComment.success.paragraphOne': 'This comment has been reported and blocked',
  'reportAndBlockComment.success.paragraphTwo':
    'Thank you for keeping our Community safe and supportive for everyone.',
  'reportAndBlockComment.success.paragraphThree':
    'Our support team will review your report in the next 48 hours and take action if there’s anything that doesn’t follow our Community Guidelines.',
  'reportAndBlockComment.success.paragraphFour':
    'We’ve also blocked this comment so you’ll no longer see it, or any related replies, in our Community. If you saved this comment, you’ll no longer be able to see it in your Bookmarks.',
  'reportAndBlockComment.success.buttonText': 'Back to post',
  'reportAndBlockReply.pageHeaderTitle': 'Report and block',
  'reportAndBlockReply.title': 'Please tell us why you want to report and block this reply',
  'reportAndBlockReply.paragraphOne':
    'This information helps us understand the problem and take appropriate action faster.',
  'reportAndBlockReply.paragraphTwo':
    'Don’t worry, the member won’t know who reported and blocked their reply.',
  'reportAndBlockReply.buttons.cancelButtonText': 'Cancel',
  'reportAndBlockReply.buttons.okButtonText': 'Report and block',
  'reportAndBlockReply.alert.titleReportAndBlock': 'Report and block reply',
  'reportAndBlockReply.alert.descriptionReportAndBlock':
    'You won’t be able to unblock the reply and you’ll no longer be able to see it in our Community.',
  'reportAndBlockReply.alert.cancelButtonText': 'Cancel',
  'reportAndBlockReply.alert.okButtonText': 'Report and block',
  'reportAndBlockReply.success.paragraphOne': 'This reply has been reported and blocked',
  'reportAndBlockReply.success.paragraphTwo':
    'Thank you for keeping our Community safe and supportive for everyone.',
  'reportAndBlockReply.success.paragraphThree':
    'Our support team will review your report in the next 48 hours and take action if there’s anything that doesn’t follow our Community Guidelines.',
  'reportAndBlockReply.success.paragraphFour':
    'We’ve also blocked this reply so you’ll no longer see it in our Community. If you saved this reply, you’ll no longer be able to see it in your Bookmarks.',
  'reportAndBlockReply.success.buttonText': 'Back to post',
  'reportAndBlock.blockFailed': 'We have your report, but the block didn’t go through. Please try again.',
} as const;

/** More menu, settings, account deletion and notifications. */
export const account = {
  'more.logout': 'Log out',
  'more.plannerAppLink': 'Planner app',
  'more.plannerAppLinkDescription': 'Open the Planner app',
  'more.browserLink': 'Takes you to the Halvora website',
  'more.hvkBrowserLink': 'Takes you to the Halvora Kitchen website',
  'more.faq': 'Frequently asked questions',
  'more.podcast': 'Podcasts',
  'more.science': 'Halvora science',
  'more.hvk': 'Halvora Kitchen',
  'settings.version': 'Halvora Global App Version: {version}',
  'settings.push.title': 'Notifications',
  'settings.push.community': 'Community',
  'settings.push.other': 'Reminders and updates',
  'settings.myProfile.title': 'My profile',
  'settings.myProfile.titleDescription': 'Choose what other members can see on your profile.',
  'settings.myProfile.progressHeader': 'My progress',
  'settings.myProfile.progressDescription':
    'Your total weight loss is only shown to other members when this is public.',
  'settings.myProfile.progressToggle': 'Total weight loss',
  'settings.myProfile.awardsHeader': 'My awards',
  'settings.myProfile.awardsDescription': 'Celebrate with other members, or keep your awards to yourself.',
  'settings.myProfile.awardsToggle': 'Awards',
  'settings.myProfile.viewAsMember': 'Preview my profile',
  'settings.myProfile.viewAsMemberText': 'Take a look at your profile the way other members see it.\u200b',
  'settings.myProfile.communityHeader': 'My Community',
  'settings.myProfile.communityDescription':
    'Choose whether other members can see who you follow and who follows you.',
  'settings.myProfile.followToggle': 'Followers and following',
  'settings.restartJourney.title': 'Restart my journey',
  'settings.restartJourney.description':
    'Sometimes a fresh start is just what you need.\n\nIf you’ve had a break, or your goals have changed, you can restart your journey with a new starting weight and a new target.',
  'settings.restartJourney.restart': 'Restart',
  'settings.restartJourney.next': 'Next',
  'settings.restartJourney.notSay': 'I’d rather not say',
  'settings.restartJourney.whyRestart': 'Why would you like to restart?',
  'settings.restartJourney.whyRestartDescription': 'Your answer helps us to support you.\n',
  'settings.restartJourney.nextButton': 'Next',
  'settings.restartJourney.cancelButton': 'Cancel',
  'settings.restartJourney.closeButton': 'Close',
  'settings.restartJourney.modalContent.restartAvailableTitle': 'Restart your journey',
  'settings.restartJourney.modalContent.restartAvailableDescription': 'You can restart your journey now.',
  'settings.restartJourney.modalContent.restartAvailableSubtitle1': 'Are you sure you’d like to ',
  'settings.restartJourney.modalContent.restartAvailableSubtitle2': 'restart your journey?',
  'settings.restartJourney.modalContent.restartAvailableButton': 'Restart',
  'settings.restartJourney.modalContent.restartUnavailableTitle': 'Not just yet',
  'settings.restartJourney.modalContent.restartUnavailableSubtitle': 'You’ve only just restarted',
  'settings.restartJourney.modalContent.restartUnavailableDescription':
    'You can restart your journey again a little later.',
  'settings.restartJourney.modalContent.restartUnavailableButton': 'OK',
  'settings.restartJourney.heightAndWeight.pageTitle': 'Your height and weight',
  'settings.restartJourney.heightAndWeight.height': 'Height',
  'settings.restartJourney.heightAndWeight.description1': 'You’ve told us you’re ',
  'settings.restartJourney.heightAndWeight.description2':
    '. If you’d like to change this, tap here to update your details.',
  'settings.restartJourney.heightAndWeight.weight': 'Weight',
  'settings.restartJourney.heightAndWeight.description3': 'What’s your starting weight for your new journey?',
  'settings.restartJourney.heightAndWeight.why': 'Why do we ask for this?',
  'settings.restartJourney.heightAndWeight.buttonTitle': 'Next',
  'settings.restartJourney.heightAndWeight.errorMessage':
    "We’re sorry, the weight that you’ve entered is below our lowest acceptable starting weight. Please double-check the weight you've entered.",
  'settings.restartJourney.heightAndWeight.done': 'Done',
  'settings.restartJourney.heightAndWeight.cancel': 'Cancel',
  'settings.restartJourney.heightAndWeight.weightTitle': 'Your weight',
  'settings.restartJourney.heightAndWeight.heightTitle': 'Your height',
  'settings.restartJourney.heightAndWeight.tooltipText':
    'We’ll use your weight and your height to work out your Body Mass Index (BMI).',
  'settings.restartJourney.heightAndWeight.accessibility.heightTitle': 'Your height and weight. Height',
  'settings.restartJourney.heightAndWeight.accessibility.weightTitle': 'Your weight',
  'settings.restartJourney.heightAndWeight.accessibility.accessibilityLabel':
    '. If you’d like to change this, double tap to update your details.',
  'settings.restartJourney.heightAndWeight.accessibility.heightCalculation':
    'You’ve told us you’re {HEIGHT}, If you’d like to change this, click here to update your details',
  'settings.restartJourney.heightAndWeight.accessibility.heightState': '{ZERO} {UNIT}, {ONE} {DECIMAL}',
  'settings.restartJourney.heightAndWeight.accessibility.unit':
    '{FEET, select, null{feet} other{{FEET, plural, one{foot} other{feet}}}}',
  'settings.restartJourney.heightAndWeight.accessibility.decimal':
    '{INCH, select, null{inches} other{{INCH, plural, one{inch} other{inches}}}}',
  'settings.restartJourney.dateScreen.title': 'When would you like to start?',
  'settings.restartJourney.dateScreen.subtitleonline': 'Choose the date your new journey begins.',
  'settings.restartJourney.dateScreen.subtitlegroup':
    'Choose the date of the group session where your new journey begins.',
  'settings.restartJourney.dateScreen.why': 'Why do we ask for this?',
  'settings.restartJourney.dateScreen.next': 'Next',
  'settings.restartJourney.dateScreen.placeholder': 'Start date',
  'settings.restartJourney.dateScreen.errorTextSubscription':
    'Please choose a date after your first subscription with us.',
  'settings.restartJourney.dateScreen.tooltipText':
    'We’ll track your progress from this date, and it sets your weigh-in day.',
  'settings.restartJourney.dateScreen.errorText':
    "Please choose the date you'd like your fresh start to begin.",
  'settings.restartJourney.targetWeight.pageTitle': 'Your target weight',
  'settings.restartJourney.targetWeight.subtitle': 'What’s the weight you’d love to be?',
  'settings.restartJourney.targetWeight.button': 'Next',
  'settings.restartJourney.targetWeight.skipButton': 'Skip',
  'settings.groupTransfer.title': 'Move to a group',
  'settings.groupTransfer.transferGroupTitle': 'Join a Halvora group',
  'settings.groupTransfer.descGroup1':
    'Would you like to swap your online membership for a place in a friendly Halvora group? You’ll enjoy the support of your Consultant and fellow members every week.',
  'settings.groupTransfer.transferGroupTitle2': 'What happens next?',
  'settings.groupTransfer.detail1': 'Find a group near you',
  'settings.groupTransfer.detail2': 'Tell us when you’d like to start',
  'settings.groupTransfer.note':
    'We’ll take you to our website to find a group that suits you. Your online membership ends once you’ve joined your group, and you’ll keep your account and your progress.',
  'settings.groupTransfer.startMyTransfer': 'Start my transfer',
  'settings.groupTransfer.dot': '.',
  'settings.onlineTransfer.title': 'Move to online membership',
  'settings.onlineTransfer.transferGroupTitle': 'Join Halvora Online',
  'settings.onlineTransfer.descGroup1':
    'If you can’t get to your group any more, you can move to Halvora Online and carry on with your journey from home.\n\nWe’ll take you to our website to get you started.',
  'settings.onlineTransfer.transferGroupTitle2': 'What happens next?',
  'settings.onlineTransfer.note': 'You’ll keep your account and your progress.',
  'settings.notificationPermission.title': 'No notification permissions',
  'settings.notificationPermission.description': 'You must enable push messaging from your settings first.',
  'settings.notificationPermission.settings': 'Settings',
  'settings.notificationPermission.deny': 'Not now',
  'settings.managingData.title': 'Managing my data',
  'basket.errors.general': 'Sorry, we couldn’t check your basket. Please try again.',
  'basket.errors.outOfStock': 'Sorry, something in your basket is out of stock.',
  'basket.errors.shipping': 'Sorry, we couldn’t work out the cost of delivery.',
  'deleteAccount.title': 'Delete my account',
  'deleteAccount.subTitle': 'What deleting your account means',
  'deleteAccount.bulletPoint0': 'You’ll no longer be able to log in to our app or our website.',
  'deleteAccount.bulletPoint1': 'Once you’ve confirmed, we can’t cancel the deletion.',
  'deleteAccount.bulletPoint2': 'We can’t bring your account or your data back afterwards.',
  'deleteAccount.bulletPoint3pt1': 'If you’re an',
  'deleteAccount.bulletPoint3pt2':
    ', your membership will end and you won’t be able to use Halvora Online any more.',
  'deleteAccount.online': ' online member',
  'deleteAccount.group': ' group member',
  'deleteAccount.bulletPoint4pt1': 'If you’re a',
  'deleteAccount.bulletPoint4pt2':
    ', you can carry on going to your group, but you’ll lose your free access to our app.',
  'deleteAccount.buttonText': 'Delete my account',
  'deleteAccount.button2Text': 'Cancel',
  'deleteAccount.changedMind': 'I’ve changed my mind',
  'deleteAccount.pleaseDelete.title': 'Delete my account',
  'deleteAccount.pleaseDelete.buttonText': 'Delete my account',
  'deleteAccount.confirmDeleteModal.title': 'Are you sure?',
  'deleteAccount.confirmDeleteModal.description': "We'll be so sorry to see you go!",
  'deleteAccount.confirmDeleteModal.button1Text': 'Yes, completely delete my account',
  'deleteAccount.confirmDeleteModal.button2Text': "No, please don't delete my account",
  'deleteAccount.confirmDeleteModal.failed':
    'Sorry, we couldn’t confirm your request to delete your account. Please try again.',
  'deleteAccount.reason.description':
    'We’re sorry you’re thinking of leaving. Tell us why, and we’ll see if we can help.',
  'deleteAccount.reason.reason0': "I can't log in!",
  'deleteAccount.reason.reason2': 'I want to restart my weight loss journey',
  'deleteAccount.reason.reason3': 'The app isn’t working properly',
  'deleteAccount.reason.reason4': 'I have a new group card and PIN',
  'deleteAccount.reason.reason5': 'I’ve rejoined as a group or online member',
  'deleteAccount.reason.reason6': 'I want to delete all my data',
  'deleteAccount.reason.reason7': 'Something else',
  'deleteAccount.routes.header': 'Important information',
  'deleteAccount.routes.logInDescription':
    'You don’t need to delete your account if you can’t log in. You can reset your password in a couple of minutes.',
  'deleteAccount.routes.restartDescription':
    'You don’t need to delete your account to make a fresh start. You can restart your progress and keep your bookmarks and favourite recipes.',
  'deleteAccount.routes.cardAndPinDescription':
    'You don’t need to delete your account if you have a new group card and PIN.\n\nJust get in touch and we’ll link your new card to the account you already have.',
  'deleteAccount.routes.appNotWorkingDescription':
    'We’re sorry the app isn’t working as it should. Deleting your account won’t fix it, but our support team will be happy to help.',
  'deleteAccount.routes.rejoinedDescription':
    'Welcome back! You don’t need to delete your account to rejoin. We can link your new membership to the account you already have.',
  'deleteAccount.routes.otherDescription':
    'Whatever it is, we’d love to help. Please have a chat with us before you delete your account.',
  'deleteAccount.routes.deleteDescription':
    'We take great care of your personal data and follow strict procedures to keep it secure.\n\nIf you’d like us to, we can delete your account completely.\n\nPlease read the information below carefully, because deleting your account can’t be undone.',
  'deleteAccount.routes.RestartCTA': 'Restart your progress',
  'deleteAccount.routes.logInCTA': 'Reset your password',
  'deleteAccount.routes.changedMind': "No, I've changed my mind",
  'deleteAccount.routes.getInTouchSupport':
    'The quickest way to get in touch with our support team is via live chat, or give us a call on ',
  'deleteAccount.routes.getInTouch':
    'The quickest way to get in touch is via live chat, or give us a call on ',
  'deleteAccount.routes.continue': 'Would you still like to continue?',
  'deleteAccount.confirmTitle': 'Your account is now scheduled for deletion.',
  'deleteAccount.confirmDescription1':
    'Our support team may get in touch with you, and we’ll send you an email when your account has been deleted.',
  'deleteAccount.confirmDescription2': 'This can take up to 30 days.',
  'notification.comment-conversation': '{MEMBER} has taken part in the conversation {TITLE}',
  'notification.comment-created': '{MEMBER} commented on {TITLE}',
  'notification.comment-replied-created': '{MEMBER} replied to your comment on {TITLE}',
  'notification.group-meeting-starts-in-one-hour':
    'We’re glad you’re here! Your Halvora Group meeting starts at {TIME}. See you there!',
  'notification.group-start-reminder':
    'Reminder: your Halvora Group meets today at {TIME}. Join us then for new ideas, inspiration, and support.',
  'notification.onboarder':
    'You haven’t finished getting to know the three steps of Vittara. Tap here to go back to the quick tutorial.',
  'notification.received-an-award':
    'Congratulations! You earned the {AWARD} award! Click here to check it out.',
  'notification.reply-conversation': '{MEMBER} has taken part in the conversation {TITLE}',
  'notification.reply-created': '{MEMBER} replied to a comment on {TITLE}',
  'notification.there-is-a-new-week-in-your-program':
    "There's a new week in the 12 week programme for you to read. Enjoy!",
  'notification.today-is-your-weigh-in-day':
    'Today is your weigh-in day! Tracking your results is a great way to fuel your success!',
  'notification.tomorrow-is-your-weigh-in-day':
    'Tomorrow is your weigh-in day! Come back and enter your weight. Tracking your results is a great way to fuel your success!',
  'notification.vittara-guide': 'Refresh your Vittara knowledge with our quick-start guide',
  'notification.you-missed-your-weigh-in':
    'You missed your weigh-in. It’s not too late! Whatever the result, we’re here to support you. Weigh in now.',
  'notification.zets-allowance-change':
    'Your daily Kivos allowance has changed. Take a look at your Halvora essentials page to see your new allowance.',
  'notifications.markAllAsRead': 'Mark all as read',
  'notifications.markAsRead': 'Mark as read',
  'notifications.unreadTitle': '{COUNT} unread notifications',
} as const;

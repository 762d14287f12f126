/** Fitness apps and steps. */
export const wearables = {
  'wearables.a11yLastSynced': 'Last synced at {TIME} on {DATE}',
  'wearablesAnnouncement.header': 'Connect your fitness app',
  'wearablesAnnouncement.desc': 'See your workouts and your steps here in your Planner.',
  'wearablesAnnouncement.buttonA11y': 'Connect your fitness app',
  'wearablesAnnouncement.crossA11y': 'Close this announcement',
  'wearablesAnnouncement.alert.header': 'No problem!',
  'wearablesAnnouncement.alert.description':
    'If you change your mind, you can connect your fitness device or app at any time using the ‘More’ menu or the extra options tab in your Planner.',
  'wearablesAnnouncement.alert.button': 'Got it',
  'connectionLanding.title': 'Apps and devices',
  'connectionLanding.headerText': 'Connect your fitness app',
  'connectionLanding.betaText':
    'We’re still working on this feature, so you may spot the odd hiccup. Thank you for helping us to make it better.',
  'connectionLanding.bodyText':
    'Connect your fitness app and your workouts will count towards your activity awards.\n\nYou’ll see your workouts and your steps in your Planner each day.\n\nIf you need some help, take a look at our article or our FAQs.',
  'connectionLanding.findOutMore': 'Find out more',
  'connectionLanding.privacyPromise': 'Our Privacy Promise',
  'connectionLanding.apple': 'Apple Health',
  'connectionLanding.google': 'Google Fit',
  'connectionLanding.fitbit': 'Fitbit',
  'connectionLanding.connected': 'Connected',
  'connectionLanding.connectedA11y': ', connected',
  'connectionLanding.alertTitle': 'Oops!',
  'connectionLanding.alertDescription':
    'You’re already connected to a fitness app. To track your activity accurately, you can only connect to one app at a time. Please disconnect your current app before you add a new one.',
  'connectionLanding.disconnect': 'Disconnect',
  'connectionLanding.findOutFeature':
    'https://member.halvora.example/features/connect-your-fitness-tracker-to-the-app',
  'appleHealth.pageHeader': 'Apple Health',
  'appleHealth.prePermissionsHeader': 'Connect to Apple Health',
  'appleHealth.prePermissionsBody':
    'We’ll ask for your permission to read your workouts and your steps, so you can see them in your Planner.',
  'appleHealth.postPermissionBody': 'Your workouts and your steps will now appear in your Planner.',
  'appleHealth.connectedHeading': 'You’re connected!',
  'appleHealth.connectButton': 'Connect',
  'appleHealth.connectedButton': 'Done',
  'appleHealth.disconnectButton': 'Disconnect',
  'appleHealth.disconnectBody':
    'You’re connected to Apple Health. If you’d like to use a different fitness app, please disconnect this one first.',
  'appleHealth.tooltipText':
    'If you can’t see your workouts, you may need to change your permissions:\n\n1. Open the Health app\n2. Tap your profile picture\n3. Tap Apps\n4. Choose Halvora\n5. Tap Turn On All\n6. Check that data sources and access are switched on',
  'appleHealth.tooltipTitle': 'Can’t see your workouts?',
  'fitbitPermissions.pageHeader': 'Fitbit',
  'fitbitPermissions.prePermissionsHeader': 'Connect to Fitbit',
  'fitbitPermissions.prePermissionsBody':
    'We’ll ask for your permission to read your workouts and your steps, so you can see them in your Planner.',
  'fitbitPermissions.postPermissionsBody': 'Your workouts and your steps will now appear in your Planner.',
  'fitbitPermissions.connectButton': 'Connect',
  'fitbitPermissions.connectedHeading': 'You’re connected!',
  'fitbitPermissions.connectedButton': 'Done',
  'fitbitPermissions.disconnectButton': 'Disconnect',
  'fitbitPermissions.disconnectBody':
    'You’re connected to Fitbit. If you’d like to use a different fitness app, please disconnect this one first.',
  'fitbitPermissions.tooltipText':
    'If you can’t see your workouts, you may need to change your permissions.\n\nOn the Fitbit website:\n1. Log in and open your settings\n2. Go to the page for connected applications\n3. Check that Halvora can see your activity\n\nIn the Fitbit app:\n1. Tap your profile picture\n2. Open your settings\n3. Tap connected apps\n4. Choose Halvora\n5. Check that we can see your activity',
  'fitbitPermissions.tooltipTitle': 'Can’t see your workouts?',
  'googleConnection.title': 'Google Fit',
  'googleConnection.prePermissionHeader': 'Connect to Google Fit',
  'googleConnection.prePermissionBody':
    'With your permission, your workouts and your steps will appear in your Planner.',
  'googleConnection.connectButton': 'Connect',
  'googleConnection.connectedHeading': 'You’re connected!',
  'googleConnection.connectedButton': 'Done',
  'googleConnection.disconnectButton': 'Disconnect',
  'googleConnection.disconnectBody':
    'You’re connected to Google Fit. If you’d like to use a different fitness app, please disconnect this one first.',
  'googleConnection.tooltipText':
    'If you can’t see your workouts, you may need to change your permissions:\n\n1. Open your phone’s settings and choose Halvora\n2. Tap Permissions\n3. Allow physical activity',
  'googleConnection.tooltipTitle': 'Can’t see your workouts?',
  'stepCountPanel.noData': 'Nothing to show right now',
  'stepCountPanel.today': "Today's step count: {STEPS}",
  'stepCountPanel.pastDay': 'Total steps taken: {STEPS}',
  'stepCountPanel.iconA11y': 'Steps',
  'syncButton.sync': 'Sync',
  'syncButton.syncing': 'Syncing',
} as const;

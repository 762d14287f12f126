/** Coming back: rejoining and restarting the journey. */
export const rejoining = {
  'continueJourneyPanel.heading': 'Pick up my current journey',
  'continueJourneyPanel.bullet1':
    'Your previous journey started on {START_DATE} and you recorded {NUMBER_OF_WEIGHINS} weigh-ins',
  'continueJourneyPanel.bullet2': 'Your target weight was {TARGET_WEIGHT}',
  'continueJourneyPanel.modalBody': 'Please confirm that you’d like to pick up your previous journey',
  'continueJourneyPanel.modalContinueButton': 'Yes, continue',
  'rejoinRestartJourney.description':
    'It’s not been long since we last saw you, so you can pick up where you left off or make a fresh start.',
  'rejoinRestartJourney.or': 'or',
  'restartJourneyPanel.heading': 'Start my journey again',
  'restartJourneyPanel.bullet1': 'Your new journey will start today',
  'restartJourneyPanel.bullet2': 'We’ll use your current weight of {CURRENT_WEIGHT} as your starting weight',
  'restartJourneyPanel.bullet3': 'We’ll ask you to choose a new target weight',
  'restartJourneyPanel.bullet4':
    'We’ll remove your previous weight records, but you’ll keep your bookmarks and favourite recipes',
  'restartJourneyPanel.weightPickerLabel': 'Please share your target weight',
  'restartJourneyPanel.tooltipWhy': 'Why do we ask for this?',
  'restartJourneyPanel.tooltipText':
    'Your target weight helps you see how far you’ve come. You can change it at any time.',
  'restartJourneyPanel.targetWeightHelp': 'Need some help setting a target?',
  'restartJourneyPanel.modalBody': 'Please confirm that you’d like to start your journey again',
  'restartJourneyPanel.modalContinueButton': 'Yes, restart',
  'rejoiningMember.title': 'Welcome back',
  'rejoiningMember.continueButton': 'Continue',
  'rejoiningMember.halvoraText': 'Halvora',
  'rejoiningMember.welcomeBackHeaderA11y': 'Welcome back to Halvora Online',
  'rejoiningMember.validationErrorsA11y': 'Please double-check your details',
  'rejoiningMember.headerText': ' Halvora Online',
  'rejoiningMember.onlineText': 'Online',
  'rejoiningMember.formSubmissionError': 'Oops, something went wrong. Please try again in a moment.',
  'rejoiningMember.rejoinIntro.lapsedBold': 'It’s great to have you back!',
  'rejoiningMember.rejoinIntro.lapsedLessThan4Normal':
    ' To get off to the best start, why not take another look at your Vittara essentials, your food guides and our 7-day menus?\n\nBefore we take you to your homepage, we’d just like to check a few of your details.',
  'rejoiningMember.rejoinIntro.lapsedGreaterThan4Normal':
    ' We can’t wait to share all our tools and support with you again.\n\nSince your last visit we’ve added lots of new articles, recipes, podcast episodes, videos and live events.\n\nBefore we take you to your homepage, we’d just like to check that your info is up to date.',
  'rejoiningMember.rejoinIntro.continueButton': 'Check my info',
  'rejoiningMember.health.title': 'Your health',
  'rejoiningMember.health.description':
    'We’d like to check a few things about your health, so we can give you the right support.',
  'rejoiningMember.health.subHeading': 'Medical Information',
  'rejoiningMember.health.eatingDisorder':
    'Do you have an active eating disorder including anorexia or bulimia?',
  'rejoiningMember.health.medicalDiagnosis':
    'Do you have an active medical diagnosis of any of the following medical conditions:',
  'rejoiningMember.health.medicalCondition1': 'Cancer',
  'rejoiningMember.health.medicalCondition2': 'Liver or kidney disease',
  'rejoiningMember.health.pregnant': 'Are you pregnant?',
  'rejoiningMember.health.radioOptionYes': 'Yes',
  'rejoiningMember.health.radioOptionNo': 'No',
  'rejoiningMember.weightAndHeight.title': 'Your weight and height',
  'rejoiningMember.weightAndHeight.description': 'Please check that these are up to date.',
  'rejoiningMember.weightAndHeight.weightPickerLabel': 'What’s your current weight?',
  'rejoiningMember.weightAndHeight.heightPickerLabel': 'How tall are you?',
  'rejoiningMember.weightAndHeight.tooltipWhy': 'Why do we ask for this?',
  'rejoiningMember.weightAndHeight.tooltipText':
    'We’ll use your weight and your height to work out your Body Mass Index (BMI).',
  'rejoiningMember.weightAndHeight.validation.dangerousBMI':
    'We’re sorry, the BMI for this weight falls below what’s considered healthy for your height. Please double-check your weight and height. If your weight is correct, we’re not able to offer you membership at this time.',
  'rejoiningMember.weightAndHeight.validation.atRiskBMI':
    'We’re sorry, this weight falls below our minimum acceptable starting weight (which corresponds with a BMI of 20 – just above the lowest cut-off point of a healthy weight range). Please check you’ve entered it correctly.',
  'rejoiningMember.contactDetails.title': 'Your contact details',
  'rejoiningMember.contactDetails.description':
    'Please make sure your details are up to date. We’ll use this address for anything you order from us.',
  'rejoiningMember.contactDetails.firstName': 'First name',
  'rejoiningMember.contactDetails.lastName': 'Surname',
  'rejoiningMember.contactDetails.phoneNumber': 'Phone number',
  'rejoiningMember.oneFinalThing.descriptionNormal':
    'Before you dive in, take a few minutes to catch up with your',
  'rejoiningMember.oneFinalThing.descriptionNormal2':
    '– they’re the perfect way to get back into the swing of things.',
  'rejoiningMember.oneFinalThing.descriptionBold': ' Vittara essentials ',
  'rejoiningMember.oneFinalThing.vittaraButton': 'Your Vittara essentials',
  'rejoiningMember.oneFinalThing.laterButton': 'I’ll do this later',
  'rejoiningMember.oneFinalThing.tooltipText': 'Everything you need to know about Vittara.',
  'rejoiningMember.oneFinalThing.a11yHeading': 'One final thing',
  'subscribe.header': 'Join today',
  'subscribe.groupText':
    'If you’ve just joined a Halvora group, your membership comes with free access to our online service, TethraOnline.',
  'subscribe.joinNow':
    'Join online for our full eating plan, thousands of recipes, activity videos and a friendly Community that’s there for you day and night.',
  'subscribe.registerCard': 'Register for TethraOnline',
  'subscribe.signUp': 'Join now',
  'subscribe.our': 'Our',
  'subscribe.digitalOnly': 'digital-only',
  'subscribe.service': 'service',
  'subscribe.alreadyA': 'Already a\ngroup member?',
  'confirmationScreen.descriptionHeader': 'We’ve restarted your journey',
  'confirmationScreen.titleDescription':
    'Here’s to your fresh start! Why not begin with a quick look at your Vittara essentials?',
  'confirmationScreen.vittaraButton': 'Vittara essentials',
  'confirmationScreen.consultantCopy':
    'Don’t forget to let your Consultant know that you’ve restarted your journey.',
  'entryScreen.descriptionTitle': 'Ready for a fresh start?',
  'entryScreen.titleDescription':
    'Hi {FIRSTNAME}, sometimes you just want to wipe the slate clean and start again (and if that’s how you’re feeling now, we truly understand).',
  'entryScreen.descriptionDisclaimer':
    'Restarting clears your weight, your awards and your progress chart, and gives you ',
  'entryScreen.freshStart': 'a completely fresh start.',
  'heightAndWeight.hasLowBMI':
    'From the weight and height you’ve provided, your BMI indicates that you’re underweight for your height. Intentionally trying to lose weight to reach, and stay, within this range can be unhealthy.',
  'lastCheckScreen.descriptionHeader': 'Last check!',
  'lastCheckScreen.titleDescription': 'Are you sure you want to restart your journey?',
  'lastCheckScreen.lastCheckButton': 'Yes, restart my journey',
  'reviewRestartDetails.title': "Please confirm that you'd like to restart your journey",
  'reviewRestartDetails.description':
    "Yes, I'd like to restart my journey. I understand that this will reset my weight and my weight change so far, including my awards and my progress charts, and these can't be restored at a later date.",
  'reviewRestartDetails.newDetails': 'Your new details',
  'reviewRestartDetails.startDate': 'Start date',
  'reviewRestartDetails.startHeight': 'Start height',
  'reviewRestartDetails.startWeight': 'Start weight',
  'reviewRestartDetails.targetWeight': 'Target weight',
  'reviewRestartDetails.weighInDay': 'Weigh-in day',
  'reviewRestartDetails.weighInDescription': 'We’ve set your weigh-in day to match your new start date.',
  'reviewRestartDetails.button': 'Yes, I want to restart my journey',
  'reviewRestartDetails.targetSkipped': 'Not set',
  'reviewRestartDetails.halfInch': 'point five',
} as const;

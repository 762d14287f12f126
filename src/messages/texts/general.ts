/** Words that many screens share: units, Kivo values, likes, dates. */
export const general = {
  'general.loading': 'Loading',
  'general.post.isEdited': 'Edited',
  'general.post.createdDate': 'Posted {DATE}',
  'general.post.latestActivity': 'Latest activity {DATE}',
  'general.post.like.cta':
    '{TOTAL_LIKES, plural, =0{Like} one{{TOTAL_LIKES} Like} other{{TOTAL_LIKES, comma} Likes}}',
  'general.post.like.ctaUnlike':
    '{TOTAL_LIKES, plural, =0{Liked} one{{TOTAL_LIKES} Liked} other{{TOTAL_LIKES, comma} Liked}}',
  'general.post.like.label':
    '{TOTAL_LIKES, plural, =0{No likes just yet} one{{TOTAL_LIKES} Like} other{{TOTAL_LIKES, comma} Likes}}',
  'general.post.like.labelSentence':
    '{LAST_LIKED_USER, select, null{{TOTAL_LIKES} member{TOTAL_LIKES, plural, =1{} other{s}} liked this} other{{TOTAL_LIKES, plural, offset:1 =0{No likes just yet} =1{{LAST_LIKED_USER} liked this} =2{{LAST_LIKED_USER} and # other liked this} other{{LAST_LIKED_USER} and {TOTAL_LIKES, comma, subtract:1} others liked this}}}}',
  'general.post.noLike.label': 'No likes just yet',
  'general.post.comment.cta':
    '{TOTAL_COMMENTS, plural, =0{Comment} one{{TOTAL_COMMENTS} Comment} other{{TOTAL_COMMENTS} Comments}}',
  'general.post.comment.label':
    '{TOTAL_COMMENTS, plural, =0{No comments just yet} one{{TOTAL_COMMENTS} Comment} other{{TOTAL_COMMENTS} Comments}}',
  'general.post.reply.label': 'Reply',
  'general.post.read': 'Read this post',
  'general.post.readShort': 'Read',
  'general.actionButtons.back': 'Back',
  'general.actionButtons.bookmark': 'Bookmark',
  'general.actionButtons.print': 'Print',
  'general.tiles.foodRange': 'Our food range',
  'general.sort.newest': 'Most recent',
  'general.sort.oldest': 'Oldest',
  'general.sort.latestActivity': 'Latest activity',
  'general.sort.mostLiked': 'Most liked',
  'general.sort.selectSort': 'Sort by',
  'general.sort.relevance': 'Most relevant',
  'general.postType.post': 'Post',
  'general.postType.weigh-in': 'Weigh-in',
  'general.cta.backToCommunity': 'Back to the Community',
  'general.cta.bookmark': 'Bookmark',
  'general.cta.bookmarkAccessibility': 'Bookmark {TITLE}',
  'general.cta.bookmarked': 'Bookmarked',
  'general.cta.bookmarkedAccessibility': 'Bookmarked {TITLE}',
  'general.cta.bookmarkForLater': 'Bookmark for later',
  'general.cta.startAChat': 'Post',
  'general.cta.back': 'Back',
  'general.cta.save': 'Save',
  'general.cta.add': 'Add',
  'general.cta.remove': 'Remove',
  'general.cta.reject': 'Reject',
  'general.cta.removeQuestion': 'Remove?',
  'general.cta.next': 'Next',
  'general.cta.loadMore': 'Load more',
  'general.zets.label':
    '{ZETS, plural, =0{{HALF, select, 5{½ Kivo {ZETSTYPE}} other{FREE}}} =1{{ZETS}{HALF, select, 5{½} other{}} Kivo{HALF, select, 5{s} other{}} {ZETSTYPE}} other{{ZETS}{HALF, select, 5{½} other{}} Kivos {ZETSTYPE}}}',
  'general.zets.shortLabel':
    '{ZETS, plural, =0{{HALF, select, 5{½ Kivo} other{FREE}}} =1{{ZETS}{HALF, select, 5{½} other{}} Kivo{HALF, select, 5{s} other{}}} other{{ZETS}{HALF, select, 5{½} other{}} Kivos}}',
  'general.zets.noLabel':
    '{ZETS, plural, =0{{HALF, select, 5{½} other{0}}} =1{{ZETS}{HALF, select, 5{½} other{}} {HALF, select, 5{} other{}}} other{{ZETS}{HALF, select, 5{½} other{}}}}',
  'general.zets.perPerson': 'per serving',
  'general.zets.each': 'each',
  'general.forms.savedSuccesfully': 'The form has been saved successfully',
  'general.forms.sentSuccesfully': 'The form has been sent successfully',
  'general.forms.generalErrorMessage': "Oops, something's gone wrong! Please try again...",
  'general.measureUnit.height.feet.label': 'feet',
  'general.measureUnit.height.feet.labelAbbreviation': 'ft',
  'general.measureUnit.height.inches.label': 'inches',
  'general.measureUnit.height.inches.labelAbbreviation': 'in',
  'general.measureUnit.height.inches.name':
    '{HEIGHT, select, null{inches} other{{HEIGHT, plural, one{inche} other{inches}}}}',
  'general.measureUnit.height.inches.abbreviation':
    '{HEIGHT, select, null{ins} other{{HEIGHT, plural, one{in} other{ins}}}}',
  'general.measureUnit.height.meters.label': 'metres',
  'general.measureUnit.height.meters.labelAbbreviation': 'm',
  'general.measureUnit.height.meters.name':
    '{HEIGHT, select, null{metres} other{{HEIGHT, plural, one{metre} other{metres}}}}',
  'general.measureUnit.height.meters.abbreviation':
    '{HEIGHT, select, null{ms} other{{HEIGHT, plural, one{m} other{ms}}}}',
  'general.measureUnit.height.centimeters.label': 'centimetres',
  'general.measureUnit.height.centimeters.labelAbbreviation': 'cm',
  'general.measureUnit.height.centimeters.name':
    '{HEIGHT, select, null{centimetres} other{{HEIGHT, plural, one{centimetre} other{centimetres}}}}',
  'general.measureUnit.height.centimeters.abbreviation': '{HEIGHT} cm',
  'general.measureUnit.weight.pounds.label': 'pounds',
  'general.measureUnit.weight.pounds.weightLossAwardsLabel': 'pounds',
  'general.measureUnit.weight.pounds.labelAbbreviation': 'lbs',
  'general.measureUnit.weight.pounds.name':
    '{WEIGHT, select, null{pounds} other{{WEIGHT, plural, one{pound} other{pounds}}}}',
  'general.measureUnit.weight.pounds.abbreviation':
    '{WEIGHT, select, null{lbs} other{{WEIGHT, plural, one{lb} other{lbs}}}}',
  'general.measureUnit.weight.pounds.abbreviatedNumber':
    '{NUMBER, plural, =0{{HALF, select, 5{½ lb} other{}}} =1{{NUMBER}{HALF, select, 5{½} other{}} lb{HALF, select, 5{s} other{}}} other{{NUMBER}{HALF, select, 5{½} other{}} lbs}}',
  'general.measureUnit.weight.stone.label': 'stones',
  'general.measureUnit.weight.stone.weightLossAwardsLabel': 'stone',
  'general.measureUnit.weight.stone.labelAbbreviation': 'st',
  'general.measureUnit.weight.stone.name':
    '{WEIGHT, select, null{pounds} other{{WEIGHT, plural, one{pound} other{pounds}}}}',
  'general.measureUnit.weight.stone.abbreviation': 'st',
  'general.measureUnit.weight.stone.abbreviatedNumber':
    '{NUMBER, plural, =0{{HALF, select, 5{½\u00a0st} other{}}} =1{{NUMBER}{HALF, select, 5{½} other{}}\u00a0st{HALF, select, 5{s} other{}}} other{{NUMBER}{HALF, select, 5{½} other{}}\u00a0st}}',
  'general.measureUnit.weight.kilogram.label': 'kilograms',
  'general.measureUnit.weight.kilogram.weightLossAwardsLabel': 'kilograms',
  'general.measureUnit.weight.kilogram.labelAbbreviation': 'kg',
  'general.measureUnit.weight.kilogram.name':
    '{WEIGHT, select, null{kilograms} other{{WEIGHT, plural, one{kilogram} other{kilograms}}}}',
  'general.measureUnit.weight.kilogram.abbreviation':
    '{WEIGHT, select, null{kgs} other{{WEIGHT, plural, one{kg} other{kgs}}}}',
  'general.measureUnit.weight.kilogram.abbreviatedNumber': '{NUMBER} kg',
  'general.measureUnit.energy.kcal': 'kCal',
  'general.measureUnit.energy.kj': 'kJ',
  'general.measureUnit.energy.100g': 'per 100g',
  'general.measureUnit.energy.100ml': 'per 100ml',
  'general.measureUnit.energy.serving': 'per serving',
  'general.duration':
    '{HOURS, plural, =0{} one{{HOURS} hour} other{{HOURS} hours}} {MINUTES, plural, =0{} one{{MINUTES} minute} other{{MINUTES} minutes}}',
  'general.portionSize': '{TYPE, select, perperson{Serves} each{Makes} other{Serves}} {SERVINGS}',
  'general.plus': 'plus ',
  'general.weighIn.error.gainExcess':
    'Oops, it seems as though there has been a typing error. Please make sure that you have entered your current weight.',
  'general.weighIn.error.lossExcess':
    'Oops, it seems as though there has been a typing error. Please make sure that you have entered your current weight.',
  'general.weighIn.warning.gain':
    "The amount of weight you've gained since you last updated your progress is more than we would normally expect.\nPlease double check you have entered your weight correctly.",
  'general.weighIn.warning.loss':
    'The weight you’d like to lose this week is more than we’d recommend. Please check your commitment, or call our support team on 0808 157 0123.',
  'general.weighIn.warning.incorrectLoss':
    "The amount of weight you've lost since you last updated your progress looks incorrect.\nPlease double check you have entered your weight correctly.",
  'general.weighIn.warning.incorrectGain':
    "The amount of weight you've gained since you last updated your progress looks incorrect.\nPlease double check you have entered your weight correctly.",
  'general.weighIn.bmiLow': 'BMI is too low',
  'general.commitment.error.gainExcess':
    'Oops, it seems as though there has been a typing error. Please make sure that you have entered a valid commitment.',
  'general.commitment.error.lossExcess':
    'We’re sorry the weight you’d like to lose this week is more than we’d recommend. Please double check you’ve entered your weight loss commitment correctly. If you’d like to talk about this please contact our support team {SUPPORT_EMAIL}.',
  'general.commitment.warning.gainExcess':
    'The amount of weight you’d like to lose is more than we would normally expect. Please double check you’ve entered your weight loss commitment correctly. \nPlease click Finish to continue.',
  'general.commitment.warning.lossExcess':
    'The amount of weight you’d like to lose is more than we would normally expect. Please double check you’ve entered your weight loss commitment correctly. \nPlease click Finish to continue.',
  'general.commitment.bmiLow':
    'We’re sorry the weight you’d like to lose this week would take you below our lowest acceptable BMI for your height. Please double check you’ve entered your weight loss commitment correctly.',
  'general.user.isAdmin': 'Halvora team',
  'general.user.isNewMember': 'New member',
  'general.date.year': 'Year',
  'general.date.month': 'Month',
  'general.date.day': 'Day',
  'general.date.fullDate': 'Date',
  'general.date.error.ageNotAllowed': 'Age below 18 years is not allowed',
  'general.liveEvent.isAdmin': 'Halvora team',
  'commitment.error.gainExcess':
    'Oops, it seems as though there has been a typing error. Please make sure that you have entered a valid commitment.',
  'commitment.error.lossExcess':
    'Oops, it seems as though there has been a typing error. Please make sure that you have entered a valid commitment.',
  'medicalConditions.title': 'Your health',
  'medicalConditions.healthWarning':
    'Halvora is no substitute for your doctor’s advice. If you have a condition that could be affected by exercise or losing weight, please talk to your doctor first.',
  'medicalConditions.groupLabels.no': 'No',
  'medicalConditions.groupLabels.yes': 'Yes',
  'medicalConditions.groupLabels.arthritis': 'Arthritis',
  'medicalConditions.groupLabels.coeliacDisease': 'Coeliac disease',
  'medicalConditions.groupLabels.diabetes': 'Diabetes',
  'medicalConditions.groupLabels.foodAllergies': 'Food allergies',
  'medicalConditions.groupLabels.heartDisease': 'Heart disease',
  'medicalConditions.groupLabels.highCholesterol': 'High cholesterol',
  'medicalConditions.groupLabels.highBloodPressure': 'High blood pressure',
  'medicalConditions.groupLabels.ibs': 'IBS',
  'medicalConditions.groupLabels.lactoseIntolerance': 'Lactose intolerance',
  'medicalConditions.groupLabels.osteoporosis': 'Osteoporosis',
  'medicalConditions.groupLabels.pcos': 'PCOS',
  'medicalConditions.groupLabels.stroke': 'Stroke',
  'medicalConditions.groupLabels.weightLossSurgery': 'Weight loss surgery',
  'medicalConditions.submit': 'Save',
  'medicalConditions.informationBox': 'Your answers stay private.',
  'medicalConditions.online.intro': 'Do you have any medical conditions?',
  'medicalConditions.group.intro': 'Do you have any medical conditions your Consultant should know about?',
} as const;

import type { ImageSourcePropType } from 'react-native';

const pictures = <Key extends string>(table: Record<Key, ImageSourcePropType>) => table;

const logo = require('../../../assets/images/logo.webp');

/** Pictures that both markets show. */
export const baseImages = pictures({
  arrow: require('../../../assets/images/arrow.webp'),
  arrowLeft: require('../../../assets/images/arrowLeft.webp'),
  arrowRight: require('../../../assets/images/arrowRight.webp'),
  bmiChart: require('../../../assets/images/bmiChart.webp'),
  bronzeAward: require('../../../assets/images/bronzeAward.webp'),
  emailVerification: require('../../../assets/images/emailVerification.webp'),
  exploreOurCommunity: require('../../../assets/images/exploreOurCommunity.webp'),
  finalThingBackground: require('../../../assets/images/finalThingBackground.webp'),
  findMeAtRetailer: require('../../../assets/images/findMeAtRetailer.webp'),
  foodRange: require('../../../assets/images/foodRange.webp'),
  founderPortrait: require('../../../assets/images/founderPortrait.webp'),
  gettingStartedAward: require('../../../assets/images/gettingStartedAward.webp'),
  gettingToKnowYou: require('../../../assets/images/gettingToKnowYou.webp'),
  goldAward: require('../../../assets/images/goldAward.webp'),
  gradient: require('../../../assets/images/gradient.webp'),
  hvLogo: require('../../../assets/images/hvLogo.webp'),
  ipso: require('../../../assets/images/ipso.webp'),
  loginBackground: require('../../../assets/images/loginBackground.webp'),
  loginBowl: require('../../../assets/images/loginBowl.webp'),
  mask: require('../../../assets/images/mask.webp'),
  maskBottom: require('../../../assets/images/maskBottom.webp'),
  maskTop: require('../../../assets/images/maskTop.webp'),
  nutritionInfo: require('../../../assets/images/nutritionInfo.webp'),
  nutritionSpeed: require('../../../assets/images/nutritionSpeed.webp'),
  oneFinalThingScript: require('../../../assets/images/oneFinalThingScript.webp'),
  primaryBlack: require('../../../assets/images/primaryBlack.webp'),
  reallySorry: require('../../../assets/images/reallySorry.webp'),
  redArrow: require('../../../assets/images/redArrow.webp'),
  rejoinMemberIntro: require('../../../assets/images/rejoinMemberIntro.webp'),
  sent: require('../../../assets/images/sent.webp'),
  silverAward: require('../../../assets/images/silverAward.webp'),
  stridon: require('../../../assets/images/stridon.webp'),
  tick: require('../../../assets/images/tick.webp'),
  verifyEmail: require('../../../assets/images/verifyEmail.webp'),
  vittaraHero: require('../../../assets/images/vittaraHero.webp'),
  wearableConnectHeader: require('../../../assets/images/wearableConnectHeader.webp'),
  weighIndicator: require('../../../assets/images/weighIndicator.webp'),
  welcome: require('../../../assets/images/welcome.webp'),
  welcomeBackSwoosh: require('../../../assets/images/welcomeBackSwoosh.webp'),
  wereNearlyThere: require('../../../assets/images/wereNearlyThere.webp'),
  whiteArrowLrg: require('../../../assets/images/whiteArrowLrg.webp'),
  whiteArrowSml: require('../../../assets/images/whiteArrowSml.webp'),
});

/** The activity programme's goal medals exist in the UK only. */
export const ukImages = pictures({
  logo,
  bronzeXM: require('../../../assets/images/bronzeXM.webp'),
  silverXM: require('../../../assets/images/silverXM.webp'),
  goldXM: require('../../../assets/images/goldXM.webp'),
  platinumXM: require('../../../assets/images/platinumXM.webp'),
});

export const usImages = pictures({ logo });

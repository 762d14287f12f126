import { Dimensions, Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { ISIPAD } from '@/config/buildConfig';
import { isiOS, isiPhoneX } from '@/platform/system/platformFlags';
import { size } from './size';

type WindowSize = { width: number; height: number };

/** A phone may be lying on its side when the app starts, which then turns upright. */
export const uprightWindow = (): WindowSize => {
  const { width, height } = Dimensions.get('window');
  const screen = Dimensions.get('screen');
  // Lower than wide is also half of an upright screen that two apps share.
  const isLying = Platform.OS !== 'web' && width > Math.max(height, Math.min(screen.width, screen.height));
  return isLying ? { width: height, height: width } : { width, height };
};

// On its side an iPhone has no bar to measure.
const statusBar = initialWindowMetrics?.insets.top || (isiPhoneX ? 44 : 20);
const tabBar = isiPhoneX ? 83 : 49;
const isPhoneWithIOS = isiOS && !ISIPAD;

export const measure = ({ width, height }: WindowSize) => ({
  borderRadius: size(1),
  iPhoneSECardHeight: 432,
  iPhoneXBottomMargin: isiPhoneX ? 34 : 0,
  tabbedViewHeight: { flex: isiPhoneX ? 0 : 1, height: height - tabBar },
  bookmarkFooterHeight: { height: height - size(38) },
  iOSStatusBarHeight: isPhoneWithIOS ? statusBar : 0,
  FABTop: isPhoneWithIOS ? size(9) : size(3),
  screenWidth: width,
  screenHeight: height,
  navigationBar: size(21),
  homeHeaderBar: isiOS ? size(32) : size(21),
  largerDevice: width >= 375,
  postTileImageSize: width - size(8),
  commentImageSize: width - size(10),
  activityImageWidthSize: width - 33,
  activityImageHeightSize: width - size(40),
  activityCarouselHeightSize: width - size(56),
  activityCarouselWidthSize: width - size(27),
  recipeTileImageSize: (width - size(10)) / 2,
  successTileImageWidth: (width - size(10)) / 2,
  successTileImageHeight: ((width - size(8)) / 2) * 1.33,
  successTrendingTileImageHeight: width * 1.33,
  emotionContainerWidth: width - 30,
  emotionContainerHeight: width / 2,
  isCompactDevice: height <= 667,
  iPhoneSEHeight: 667,
  stepsToSuccessProgressBar: size(4),
  logoSpacing: size(20),
  buttonSmallSize: size(8),
  buttonMediumSize: size(10),
  buttonLargeSize: size(12),
  avatarImageSize: size(12),
  iconSize: size(5),
  flagSize: size(3),
  checkMarkSize: size(3),
  awardImageSize: size(23),
  latestAwardImageSize: size(30),
  profileImageSize: size(250),
  coverPhotoHeight: width * 0.5,
});

export type Metrics = ReturnType<typeof measure>;

/** Lengths that depend on the device. Those from the window are as it was at the start: else use `useMetrics`. */
export const metrics: Metrics = measure(uprightWindow());

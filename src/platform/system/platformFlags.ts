import { Dimensions, Platform } from 'react-native';
import { ISIPAD } from '@/config/buildConfig';

export const isiOS = Platform.OS === 'ios';
export const isAndroid = Platform.OS === 'android';

export const getIOSMajorVersion = (): number =>
  isiOS ? Number.parseInt(String(Platform.Version), 10) || 0 : 0;

export const isIOSVersionAtLeast = (version: number): boolean => getIOSMajorVersion() >= version;

/** From iOS 26 on, screens draw under a transparent tab bar. */
export const isDrawBehindTabsEnabled = isIOSVersionAtLeast(26);

/** Phones with a notch are the ones more than twice as long as they are wide. */
const measurementCheck = (width: number, height: number) =>
  Math.max(width, height) > 2 * Math.min(width, height);

const { width, height } = Dimensions.get('window');

export const isiPhoneX = isiOS && !ISIPAD && measurementCheck(width, height);

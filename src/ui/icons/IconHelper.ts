import type { ImageURISource } from 'react-native';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { isiOS } from '@/platform/system/platformFlags';
import { type GlyphImages, generateImages } from './generateImages';
import { type IconName, iconNames } from './iconNames';

const navigationIcons = [
  iconNames.CROSS,
  iconNames.ARROW_LEFT,
  iconNames.MENU_HOME,
  iconNames.MENU_COMMUNITY,
  iconNames.MENU_RECIPES,
  iconNames.MENU_SUCCESS,
  iconNames.EXTRA_OPTIONS,
  iconNames.NAVIGATION,
  iconNames.NOTIFICATIONS,
  iconNames.NOTIFICATIONS_ACTIVE,
  iconNames.CALENDAR,
  iconNames.COMMENT_BORDER,
  iconNames.MENU_WEIGHTLOSSPLANNER,
];

/** Native tabs take pictures, not elements: theirs are made before the tabs are. */
class IconHelper {
  icons: GlyphImages = {};

  async generateNavigationIconImages(): Promise<void> {
    const size = isiOS ? 20 : 30;
    this.icons = {};
    try {
      this.icons = (await generateImages(navigationIcons.map((name) => ({ name, size })))) ?? {};
    } catch (errorObject) {
      captureErrorReport({ errorMessage: 'Error with IconHelper', errorObject });
    }
  }

  getIcon(name: IconName): ImageURISource | undefined {
    return this.icons[name];
  }
}

export const iconHelper = new IconHelper();

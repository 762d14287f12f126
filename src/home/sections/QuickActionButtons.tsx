import { StyleSheet, useWindowDimensions } from 'react-native';
import { screenIds } from '@/config/screenIds';
import type { MessageKey } from '@/messages/catalogue';
import { type GoToPage, useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { SidewaysScroll } from '@/platform/controls/SidewaysScroll';
import { IconLabelButton } from '@/ui/buttons/IconLabelButton';
import { type IconName, iconNames } from '@/ui/icons/iconNames';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';

const { colors, metrics } = appTheme;

type QuickAction = {
  icon: IconName;
  label: MessageKey;
  open: (goToPage: GoToPage) => void;
  testID?: string;
  isOnlineOnly?: boolean;
};

const quickActions: QuickAction[] = [
  {
    icon: iconNames.BARCODE_SCANNER,
    label: 'quickActionButtons.foodSearch',
    open: (goToPage) => goToPage(screenIds.FOOD_SEARCH),
  },
  {
    icon: iconNames.VITTARA_ESSENTIALS_APPLE,
    label: 'quickActionButtons.vittaraEssentials',
    open: (goToPage) => goToPage(screenIds.STEPS_TO_SUCCESS),
  },
  {
    icon: iconNames.FOOD_GUIDE_DOC_APPLE,
    label: 'quickActionButtons.foodGuides',
    open: (goToPage) => goToPage(screenIds.FOOD_GUIDES_INTRO),
    testID: testIds.QUICK_ACCESS_BUTTON_FOOD_GUIDES,
  },
  {
    icon: iconNames.LIVE_MEMBER_EVENTS_TENT_WHITE,
    label: 'quickActionButtons.onlineMemberEvents',
    open: (goToPage) =>
      goToPage(screenIds.FEATURES_DETAIL, {
        passProps: { article: { link: '/features/online-member-events' } },
      }),
    isOnlineOnly: true,
  },
  {
    icon: iconNames.ACTIVITY,
    label: 'quickActionButtons.movessaEssentials',
    open: (goToPage) => goToPage(screenIds.MOVESSA_HUB),
    testID: testIds.QUICK_ACCESS_BUTTON_MOVESSA_ESSENTIALS,
  },
  {
    icon: iconNames.ACTIVITY_VIDEO_CLAPPING_BOARD,
    label: 'quickActionButtons.activityVideos',
    open: (goToPage) => goToPage(screenIds.MOVESSA_VIDEO_SEARCH),
    testID: testIds.QUICK_ACCESS_BUTTON_ACTIVITY_VIDEOS,
  },
  {
    icon: iconNames.PODCAST,
    label: 'quickActionButtons.podcast',
    open: (goToPage) => goToPage(screenIds.PODCAST),
  },
  {
    icon: iconNames.SUPPORT_ARTICLES,
    label: 'quickActionButtons.supportArticles',
    open: (goToPage) => goToPage(screenIds.FEATURES, { passProps: { isSubPage: true } }),
  },
];

/** More of them fit a tablet. */
const WIDEST_BUTTON = size(28);

export const QuickActionButtons = ({ isOnlineMember }: { isOnlineMember: boolean }) => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  const { width, fontScale } = useWindowDimensions();
  const buttonWidth = Math.min(width / 4, WIDEST_BUTTON) * Math.max(1, fontScale);
  return (
    <SidewaysScroll testID={testIds.QUICK_ACCESS_BUTTONS}>
      {quickActions
        .filter(({ isOnlineOnly }) => isOnlineMember || !isOnlineOnly)
        .map(({ icon, label, open, testID }) => (
          <IconLabelButton
            key={label}
            icon={icon}
            iconSize={size(9)}
            iconColor={colors.white}
            label={getMessage(label)}
            testID={testID}
            onPress={() => open(goToPage)}
            containerStyle={[styles.button, { width: buttonWidth }]}
            iconStyle={styles.disc}
            labelStyle={styles.label}
          />
        ))}
    </SidewaysScroll>
  );
};

const styles = StyleSheet.create({
  button: {
    flexDirection: 'column',
    rowGap: size(3),
    paddingVertical: size(6),
    paddingLeft: size(1),
    paddingRight: size(1),
  },
  disc: { ...circle(metrics.isCompactDevice ? size(16) : size(18)), backgroundColor: colors.brandRed },
  label: { fontSize: metrics.isCompactDevice ? 14 : size(4), color: colors.brandRed, textAlign: 'center' },
});

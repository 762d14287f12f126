import { Animated, StyleSheet } from 'react-native';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { isDrawBehindTabsEnabled, isiPhoneX } from '@/platform/system/platformFlags';
import { iconNames } from '../icons/iconNames';
import type { ScrollOffset } from '../lists/scrollingWidth';
import { testIds } from '../testIds';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import { FloatingButton } from './FloatingButton';

const { colors } = appTheme;
const unscrolled = new Animated.Value(0);

type StartChatButtonProps = {
  scrollY?: ScrollOffset;
  hiddenForA11y?: boolean;
  /** All else reaches the post composer. */
  [composerProp: string]: unknown;
};

export const StartChatButton = ({
  scrollY = unscrolled,
  hiddenForA11y = false,
  ...composerProps
}: StartChatButtonProps) => {
  const { getMessage, showModal } = useLocaleAndNavigation();
  return (
    <FloatingButton
      onPress={() => showModal(screenIds.CREATE_POST, { passProps: { ...composerProps } })}
      accessibilityLabel={getMessage('communityOverview.createPostAccessibility')}
      aria-hidden={hiddenForA11y || undefined}
      testID={testIds.POST_BUTTON}
      scrollY={scrollY}
      icon={iconNames.COMMENT_BORDER}
      iconColor={colors.primaryLight}
      label={getMessage('general.cta.startAChat')}
      labelColor={colors.primaryLight}
      labelWidth={45}
      wide={100}
      narrow={48}
      inset={10}
      pillStyle={styles.pill}
      containerStyle={styles.container}
    />
  );
};

const styles = StyleSheet.create({
  pill: { backgroundColor: colors.brandRed },
  container: {
    right: 0,
    marginRight: isiPhoneX ? size(8) : size(6),
    marginBottom: isDrawBehindTabsEnabled ? size(30) : size(14),
  },
});

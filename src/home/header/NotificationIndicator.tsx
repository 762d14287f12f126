/*
 * Draws the bell button of the home header, with a dot while something is unread. The container
 * reads the count from the store and hands it to the plain component, which can therefore be
 * rendered with a number of one's choice. The other props pass through both layers to Button
 * unchanged.
 */
import type { Ref } from 'react';
import { type Insets, StyleSheet, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useAppSelector } from '@/store/hooks';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';

const { colors, metrics } = appTheme;

type NotificationIndicatorProps = {
  totalUnread: number;
  onPress: () => void;
  testID?: string;
  hitSlop?: Insets;
  elementRef?: Ref<View>;
};

/**
 * The label carries the exact count for screen readers, while the picture tells only zero from
 * more: 3 and 30 unread give the same dot.
 */
export const NotificationIndicator = ({ totalUnread, ...button }: NotificationIndicatorProps) => {
  const { getMessage } = useLocaleAndNavigation();
  return (
    <Button
      {...button}
      accessibilityLabel={getMessage('appHome.account.notifications', { UNREAD: totalUnread })}
      backgroundStyle={styles.place}
    >
      <View>
        <Icon name={iconNames.NOTIFICATIONS} size={size(6)} color={colors.white} />
        {totalUnread > 0 && <View style={styles.dot} />}
      </View>
    </Button>
  );
};

/**
 * The count is left out of the props, and set after the spread, so that the store stays its one
 * source.
 */
export const NotificationIndicatorContainer = (props: Omit<NotificationIndicatorProps, 'totalUnread'>) => {
  const totalUnread = useAppSelector(({ notifications }) => notifications.totalUnread);
  return <NotificationIndicator {...props} totalUnread={totalUnread} />;
};

const styles = StyleSheet.create({
  // As wide as the avatar, so that the greeting stands in the middle.
  place: circle(metrics.avatarImageSize),
  dot: {
    ...circle(size(2)),
    position: 'absolute',
    top: 2,
    right: 2,
    borderWidth: 1,
    borderColor: colors.brandRed,
    backgroundColor: colors.white,
  },
});

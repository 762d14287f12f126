import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { LoadMoreButton } from '@/ui/buttons/LoadMoreButton';
import { GeneralErrorMessages } from '@/ui/controls/GeneralErrorMessages';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { createSkeletonItems } from '@/ui/lists/createSkeletonItems';
import { FlashList } from '@/ui/lists/FlashList';
import { Loaded, NextPage } from '@/ui/loading/Loaded';
import type { Load } from '@/ui/loading/useLoad';
import type { Write } from '@/ui/loading/useWrite';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { Notification, type NotificationProps, NotificationSkeleton } from './Notification';
import type { NotificationRecord } from './records';

const { baseStyle, colors } = appTheme;

const placeholders = createSkeletonItems({ pageId: screenIds.NOTIFICATIONS }).map(({ id }) => (
  <NotificationSkeleton key={id} />
));
const extractItemId = ({ id }: NotificationRecord) => `notification-${id}`;

type NotificationsProps = Pick<NotificationProps, 'weighInData' | 'markAsRead'> & {
  load: Load;
  notifications: NotificationRecord[];
  totalUnread: number;
  showLoadMore: boolean;
  loadMore: () => void;
  markAll: Write;
};

export const Notifications = ({
  load,
  notifications,
  totalUnread,
  showLoadMore,
  loadMore,
  markAll,
  ...row
}: NotificationsProps) => {
  const { getMessage, dismissModal } = useLocaleAndNavigation();
  const { bottom } = useSafeAreaInsets();
  const { status, nextPage } = load;
  const footer =
    nextPage === 'failed' || nextPage === 'offline' ? (
      <NextPage load={load} />
    ) : (
      <LoadMoreButton isLoadingMore={nextPage === 'loading'} loadMore={loadMore} />
    );

  return (
    <View style={styles.page}>
      <PageHeader
        type={PageHeaderType.MODAL}
        text={getMessage('appNavigationLinks.notifications')}
        leftButtonType={PageHeaderButtonType.CROSS}
        onLeftButtonPress={() => dismissModal()}
      />
      <Text aria-live="polite" style={styles.unread}>
        {getMessage('notifications.unreadTitle', { COUNT: totalUnread })}
      </Text>
      <View style={styles.list}>
        {status === 'loading' ? (
          placeholders
        ) : (
          <FlashList
            data={notifications}
            keyExtractor={extractItemId}
            renderItem={({ item, index }) => <Notification notification={item} index={index} {...row} />}
            // After a failure, what was held stays below the retry.
            ListHeaderComponent={<Loaded load={load} />}
            ListFooterComponent={status === 'loaded' && showLoadMore ? footer : null}
          />
        )}
      </View>
      <View style={[styles.bar, { paddingBottom: bottom + size(3) }]}>
        {markAll.status === 'failed' && (
          <GeneralErrorMessages errorMessage={getMessage('general.forms.generalErrorMessage')} />
        )}
        <ActionButton
          type="primary"
          text={getMessage('notifications.markAllAsRead')}
          isRunning={markAll.isPending}
          onPress={markAll.run}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.primaryLight },
  unread: { ...baseStyle.formal, padding: size(3), textAlign: 'center', backgroundColor: colors.warmTone100 },
  list: { flex: 1, overflow: 'hidden' },
  bar: {
    paddingHorizontal: size(4),
    paddingTop: size(3),
    borderTopWidth: 1,
    borderTopColor: colors.veryLightTone,
  },
});

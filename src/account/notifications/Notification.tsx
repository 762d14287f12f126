import { Pressable, StyleSheet, Text, View } from 'react-native';
import { AwardMap } from '@/common/awards/awardCatalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { DateTime } from '@/ui/controls/DateTime';
import type { ActionConfig } from '@/ui/controls/RowAction';
import { SlidingActionRow } from '@/ui/controls/SlidingActionRow';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { lineOf } from '@/ui/skeletons/skeletonStyles';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';
import type { WeighInFacts } from '@/weighin/weighInStatus';
import { getNotificationContent } from './notificationContent';
import { openNotification } from './openNotification';
import type { NotificationRecord } from './records';

const { baseStyle, colors } = appTheme;

const markAsReadAction: ActionConfig = {
  icon: iconNames.CHECKMARK,
  iconSize: 14,
  text: 'notifications.markAsRead',
  minWidth: size(25),
};

export type NotificationProps = {
  notification: NotificationRecord;
  weighInData: WeighInFacts;
  index: number;
  markAsRead: (id: string) => void;
};

export const Notification = ({ notification, weighInData, index, markAsRead }: NotificationProps) => {
  const { isTabPage, goToPage, dismissModal, showModal } = useLocaleAndNavigation();
  const { id, isRead, award, commentId, parentCommentId, createdDateUTC } = notification;
  const content = getNotificationContent({ ...notification, ...weighInData });
  // A corrected weight takes its award back.
  const isAwardGone = award?.kind === AwardMap.WEIGHT_AWARD && !award.type;
  if (!content || isAwardGone) return null;

  const markRead = () => {
    if (!isRead) markAsRead(id);
  };
  const open = () => {
    markRead();
    const link = {
      notificationId: id,
      notificationCommentId: commentId,
      parentCommentId,
      scrollToEndOnCommentsLoaded: !parentCommentId,
    };
    openNotification({ isTabPage, goToPage, dismissModal, showModal, ...link }, content);
  };

  const row = (
    <Pressable
      accessibilityRole="button"
      testID={`${testIds.NOTIFICATION}${index}`}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={open}
    >
      <Icon
        name={content.icon ?? iconNames.MENU_SUCCESS}
        size={20}
        color={isRead ? colors.darkTone : colors.white}
        style={[styles.disc, !isRead && styles.unreadDisc]}
      />
      <View style={styles.texts}>
        <Text style={[baseStyle.formalOriginalSmall, isRead && styles.read]}>{content.copy}</Text>
        <DateTime fromNow value={createdDateUTC} style={styles.time} />
      </View>
    </Pressable>
  );
  if (isRead) return row;
  return (
    <SlidingActionRow
      actionConfig={markAsReadAction}
      stackVertically
      shouldAnimateOut={false}
      onRemove={markRead}
    >
      {row}
    </SlidingActionRow>
  );
};

export const NotificationSkeleton = () => (
  <View aria-hidden style={styles.row}>
    <View style={styles.disc} />
    <View style={styles.texts}>
      <View style={styles.line} />
      <View style={[styles.line, styles.shortLine]} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: size(4),
    padding: size(4),
    borderBottomWidth: 1,
    borderBottomColor: colors.veryLightTone,
  },
  pressed: { backgroundColor: colors.veryLightTone },
  disc: { ...circle(size(10)), backgroundColor: colors.veryLightTone },
  unreadDisc: { backgroundColor: colors.brandRed },
  texts: { flex: 1, rowGap: size(1), userSelect: 'none' },
  read: { textDecorationLine: 'line-through', color: colors.darkTone56 },
  time: { ...baseStyle.primaryLightSmall, color: colors.darkTone56 },
  line: lineOf(baseStyle.primaryFootnote),
  shortLine: { width: '35%' },
});

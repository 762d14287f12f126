import { CONFIG } from '@/config/buildConfig';
import { screenIds } from '@/config/screenIds';
import { openURL } from '@/navigation/links/openURL';
import type { NavigationContextValue } from '@/navigation/localeAndNavigation';
import type { NotificationContent } from './notificationContent';
import { NotificationTypes } from './notificationTypes';

/** Among the bookmarks' tabs. */
const VITTARA_TAB = 1;

export type NotificationMoves = Pick<
  NavigationContextValue,
  'isTabPage' | 'goToPage' | 'dismissModal' | 'showModal'
>;

type Opening = NotificationMoves & {
  notificationId: string;
  notificationCommentId?: string;
  parentCommentId?: string;
  scrollToEndOnCommentsLoaded?: boolean;
};

export function openNotification(
  { isTabPage, goToPage, dismissModal, showModal, ...link }: Opening,
  content: NotificationContent,
): void {
  const { page, subject } = content;
  if (!page) return;
  const passProps = { notificationData: content };
  if (isTabPage(page)) dismissModal(page);
  else if (content.isWebLink) openURL(`${CONFIG.web?.member?.host ?? ''}${page}`);
  else if (subject)
    showModal(screenIds.COMMUNITY_DETAIL, { passProps: { ...subject, ...link, isModal: true } });
  else if (page === screenIds.AWARDS) goToPage(screenIds.AWARDS, { passProps }, false);
  else if (page === screenIds.STEPS_TO_SUCCESS) goToPage(screenIds.STEPS_TO_SUCCESS, { passProps }, false);
  else if (content.type === NotificationTypes.VITTARA_NOTIFICATION) {
    goToPage(screenIds.BOOKMARKS, { passProps: { preSelectTab: VITTARA_TAB } }, true);
  } else showModal(screenIds.WEIGH_IN, { passProps: { ...passProps, fromNotifications: true } });
}

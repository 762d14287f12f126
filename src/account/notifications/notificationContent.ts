import { RelatedEntityKind } from '@/common/interactions/interactionKinds';
import { createPath } from '@/config/createPath';
import { screenIds } from '@/config/screenIds';
import { webRoutes } from '@/config/webRoutes';
import { getMessage, hasMessage, type MessageKey } from '@/messages/catalogue';
import { dayjs } from '@/platform/dates';
import { debugLog } from '@/platform/reporting/debugLog';
import type { EntityId } from '@/store/entities/entityActions';
import { type IconName, iconNames } from '@/ui/icons/iconNames';
import { getWeighInStatus, type WeighInFacts } from '@/weighin/weighInStatus';
import { notificationTypeSlug } from './notificationTypeSlug';
import { NotificationTypes as Types } from './notificationTypes';
import type { NotificationRecord } from './records';

const log = debugLog('Notification');

export type NotificationContent = {
  icon?: IconName;
  copy: string;
  /** A screen id, or with `isWebLink` a path of the members' web site; absent where it leads nowhere. */
  page?: string;
  subject?: { article: { id: EntityId } };
  isWebLink?: boolean;
  type?: string;
};

type Source = NotificationRecord & WeighInFacts;

const getCopy = ({ message }: Source, slug: string, parameters?: Record<string, string>) => {
  const key = `notification.${slug}`;
  return message || (hasMessage(key) ? getMessage<MessageKey>(key, parameters) : '');
};

const getGroupPage = (containerId: EntityId, postId: EntityId) =>
  createPath(webRoutes.MY_HALVORA_GROUP_DETAIL, { containerId, postId });

const getCommunityNotification = (source: Source, icon: IconName): NotificationContent | null => {
  const { subject, commentAuthorUser, _type } = source;
  if (!subject) return null;
  const { id: postId, containerId, title = '' } = subject;
  return {
    icon,
    copy: getCopy(source, notificationTypeSlug(_type), {
      MEMBER: commentAuthorUser?.userName ?? '',
      TITLE: title,
    }),
    page: containerId ? getGroupPage(containerId, postId) : screenIds.COMMUNITY_DETAIL,
    subject: { article: { id: postId } },
    isWebLink: Boolean(containerId),
  };
};

const groupStartCopy = (source: Source) => {
  // Unlike all other times, one without a zone is local.
  const start = dayjs(source.startTimeUTC);
  const slug = start.diff(dayjs(), 'hour') <= 1 ? 'group-meeting-starts-in-one-hour' : 'group-start-reminder';
  return getCopy(source, slug, { TIME: start.format('h:mma') });
};

export const getWeighInPage = (facts: WeighInFacts) =>
  getWeighInStatus(facts).allow ? screenIds.WEIGH_IN : screenIds.HOME;

const { RECIPE, FEATURE, SUCCESS_STORY } = RelatedEntityKind;
const kindsWithoutContent: unknown[] = [RECIPE, FEATURE, SUCCESS_STORY];

/** What a notification says and where it leads; null for one that the app has nothing to show for. */
export function getNotificationContent(source: Source): NotificationContent | null {
  if (kindsWithoutContent.includes(source.subject?.kind)) return null;
  switch (source._type) {
    case Types.WEIGH_IN_TODAY:
    case Types.NEXT_WEIGH_IN:
    case Types.MISSED_WEIGH_IN:
      return {
        icon: iconNames.WEIGH_IN_NOTIFICATION,
        copy: getCopy(source, notificationTypeSlug(source._type)),
        page: getWeighInPage(source),
      };
    case Types.COMMENT_CREATED:
    case Types.COMMENT_CONVERSATION:
    case Types.WEIGH_IN_COMMENT_CREATED:
    case Types.WEIGH_IN_COMMENT_CONVERSATION:
      return getCommunityNotification(source, iconNames.COMMENT_BORDER);
    case Types.REPLY_CREATED:
    case Types.REPLY_CONVERSATION:
    case Types.COMMENT_REPLIED_CREATED:
    case Types.WEIGH_IN_REPLY_CREATED:
    case Types.WEIGH_IN_REPLY_CONVERSATION:
    case Types.WEIGH_IN_COMMENT_REPLY_CREATED:
      return getCommunityNotification(source, iconNames.REPLY_NOTIFICATION);
    case Types.POST_LIKED:
    case Types.COMMENT_LIKED:
    case Types.WEIGH_IN_POST_LIKED:
    case Types.WEIGH_IN_COMMENT_LIKED:
      return getCommunityNotification(source, iconNames.HEART_LIKE_BORDER);
    case Types.MENTION_POST_NOTIFICATION:
    case Types.MENTION_COMMENT_NOTIFICATION:
    case Types.MENTION_REPLY_NOTIFICATION:
      return getCommunityNotification(source, iconNames.MENTION);
    case Types.AWARD_ACHIEVED:
      return {
        copy: getCopy(source, 'received-an-award', { AWARD: 'No description added yet' }),
        page: screenIds.AWARDS,
      };
    case Types.NEW_WEEK:
      return { icon: iconNames.CALENDAR, copy: getCopy(source, 'there-is-a-new-week-in-your-program') };
    case Types.GROUP_START:
      return {
        icon: iconNames.COMMENT_BORDER,
        copy: groupStartCopy(source),
        page: webRoutes.MY_HALVORA_GROUP,
        isWebLink: true,
      };
    case Types.POPUP:
      return {
        icon: iconNames.COMMENT_BORDER,
        copy: getCopy(source, 'onboarder'),
        page: webRoutes.QUICK_START,
        isWebLink: true,
      };
    case Types.ZETS_ALLOWANCE_CHANGE:
      return {
        icon: iconNames.ZETS_ALLOWANCE,
        copy: getCopy(source, 'zets-allowance-change'),
        page: screenIds.STEPS_TO_SUCCESS,
      };
    case Types.VITTARA_NOTIFICATION:
      return {
        icon: iconNames.APP_PLANNER_ICON,
        copy: getCopy(source, 'vittara-guide'),
        page: screenIds.BOOKMARKS,
        type: source._type,
      };
    case Types.VITTARA_REMINDER:
      return {
        icon: iconNames.ZEROFOOD_BOLD,
        copy: getCopy(source, 'vittara-guide'),
        page: screenIds.STEPS_TO_SUCCESS,
      };
    default:
      log(`No notification found for type: ${source._type}`);
      return null;
  }
}

import { Category, DataLayerKeys } from '@/analytics/dataLayerConstants';
import { useTrackingPageData } from '@/analytics/useTrackingPageData';
import { statusOf } from '@/gateway/GatewayError';
import type { ScreenProps } from '@/navigation/localeAndNavigation';
import { useClose } from '@/navigation/useClose';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { getEntity } from '@/store/entities/entitiesReducer';
import type { EntityId } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import { useAppSelector } from '@/store/hooks';
import { makeIsLoadingSelector } from '@/store/slices/async';
import type { AppThunk } from '@/store/types';
import { useIsShown } from '@/ui/dialogs/useIsShown';
import { useLoad } from '@/ui/loading/useLoad';
import { GET_DISCUSSION_COMMENTS } from '../api/commentActions';
import { getPostDetail } from '../api/postActions';
import type { NotificationData } from '../options/blockReferences';
import { CommunityDetail } from './CommunityDetail';

export type PostScreenProps = NotificationData & {
  /** Only its id is used. */
  article: { id: EntityId; [field: string]: unknown };
  isModal?: boolean;
  showCommunityGroupHeader?: boolean;
  scrollToEndOnCommentsLoaded?: boolean;
  /** Openers send these along; the stored notification is what counts. */
  parentCommentId?: EntityId;
  trending?: boolean;
};

const areCommentsLoading = makeIsLoadingSelector(GET_DISCUSSION_COMMENTS);

const loadPost =
  (id: EntityId): AppThunk<Promise<'found' | 'gone' | false>> =>
  async (dispatch) => {
    try {
      await dispatch(getPostDetail(id));
      return 'found';
    } catch (errorObject) {
      if (statusOf(errorObject) === 404) return 'gone';
      const errorMessage = `Unable to retrieve community post ${id} - ${(errorObject as Error).message}`;
      captureErrorReport({ errorMessage, errorObject });
      return false;
    }
  };

export const CommunityDetailContainer = ({
  article: { id },
  componentId,
  isModal,
  showCommunityGroupHeader = true,
  scrollToEndOnCommentsLoaded,
  notificationId,
  notificationCommentId,
}: PostScreenProps & ScreenProps) => {
  const load = useLoad(() => loadPost(id), [id]);
  const close = useClose();
  const isShown = useIsShown();
  // By its own id: another post's screen may lie above this one.
  const post = useAppSelector(({ entities }) => getEntity(entities, entityTypes.POST, id));
  const title = load.data === 'found' && post?.title;
  useTrackingPageData(
    title
      ? { [DataLayerKeys.CONTENT_GROUP_NAME]: Category.COMMUNITY, [DataLayerKeys.NAME_COMMUNITY]: title }
      : undefined,
  );
  const communityGroup = useAppSelector(({ entities }) =>
    getEntity(
      entities,
      entityTypes.COMMUNITY_GROUP,
      post?.communityGroupId ?? post?.communityGroup?.id ?? '',
    ),
  );
  const { commentId, parentCommentId } =
    useAppSelector(({ entities }) => getEntity(entities, entityTypes.NOTIFICATION, notificationId ?? '')) ??
    {};
  const isLinkLoading = useAppSelector((state) => Boolean(notificationId) && areCommentsLoading(state));

  return (
    <CommunityDetail
      load={load}
      post={post && load.data === 'found' ? { ...post, communityGroup } : undefined}
      componentId={componentId}
      isModal={isModal}
      showCommunityGroupHeader={showCommunityGroupHeader}
      link={{
        commentId: commentId ?? notificationCommentId,
        commentDeeplink: parentCommentId || commentId,
        replyDeeplink: parentCommentId ? commentId : undefined,
      }}
      isLinkLoading={isLinkLoading}
      scrollToEndOnCommentsLoaded={scrollToEndOnCommentsLoaded}
      notificationData={{ notificationId, notificationCommentId }}
      onPostDeleted={() => isShown() && close()}
    />
  );
};

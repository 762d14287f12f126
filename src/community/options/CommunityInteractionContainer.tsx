import { userIdSelector } from '@/auth/account/accountSelectors';
import type { CommunityComment, CommunityPost } from '@/common/tiles/posts/records';
import { screenIds } from '@/config/screenIds';
import { formNames } from '@/forms/tables/formNames';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import type { EntityId } from '@/store/entities/entityActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { tellFailure } from '@/ui/banner/bannerActions';
import { useAttempt } from '@/ui/loading/useAttempt';
import { deleteComment } from '../api/commentActions';
import { deletePost } from '../api/postActions';
import { CommentFormField, PostFormField } from '../composerFields';
import {
  CommunityItemType,
  getBlockReferences,
  type NavigationFuncs,
  type NotificationData,
} from './blockReferences';
import { CommunityInteraction } from './CommunityInteraction';

/** A phone shows no second modal while the sheet is still on its way out. */
const SHEET_CLOSING_MS = 400;

export type OptionsProps = {
  type: CommunityItemType;
  data: { id: EntityId } & Pick<
    CommunityPost,
    'title' | 'text' | 'tags' | 'media' | 'isReportedByCurrentUser'
  > &
    Pick<CommunityComment, 'message'>;
  authorId?: EntityId;
  discussionId?: EntityId;
  /** The post's id for a comment, the comment's for a reply. */
  parentId?: EntityId;
  isReply?: boolean;
  /** Of what a comment or reply answers. */
  title?: { title?: string; text?: string };
  navigationFuncs: NavigationFuncs;
  notificationData?: NotificationData;
  /** Leaves the deleted post's screen, where going back won't do. */
  onPostDeleted?: () => void;
};

export const CommunityInteractionContainer = ({
  type,
  data,
  authorId,
  discussionId = '',
  parentId,
  isReply = false,
  title,
  navigationFuncs,
  notificationData,
  onPostDeleted,
}: OptionsProps) => {
  const { showModal, goToPage, goBack } = useLocaleAndNavigation();
  const dispatch = useAppDispatch();
  const attempt = useAttempt('Error deleting from the community');
  const isConnected = useAppSelector(({ network }) => network.isConnected);
  const isAuthor = useAppSelector((state) => String(userIdSelector(state)) === String(authorId));
  const { buttonCopy, blockScreen, reportScreen } = getBlockReferences(type);
  const isPost = type === CommunityItemType.POST;
  const { id, media } = data;
  const pictures = media ? [media.content] : [];

  const editPost = () =>
    showModal(screenIds.CREATE_POST, {
      passProps: {
        editPostId: id,
        initialValues: {
          [PostFormField.POST_TITLE]: data.title,
          [PostFormField.POST_BODY]: data.text,
          [PostFormField.POST_TAGS]: data.tags,
          [PostFormField.POST_MEDIA]: pictures,
        },
      },
    });
  const editComment = () =>
    showModal(screenIds.CREATE_COMMENT, {
      passProps: {
        id,
        parentId,
        oldImage: media,
        discussionId,
        initialValues: {
          [CommentFormField.COMMENT_BODY]: data.message,
          [CommentFormField.COMMENT_MEDIA]: pictures,
        },
        ...title,
        form: `${formNames.CREATE_COMMENT}/${parentId}/${id}`,
        isReply,
        isEdit: true,
        isEditMode: true,
      },
    });

  // It runs once the sheet is gone, so there is no component left to hold a write.
  const remove = async () => {
    const outcome = await attempt<unknown>(
      () => (isPost ? deletePost(id) : deleteComment(id, discussionId, isReply)),
      {},
    );
    if (outcome?.isDone === false) dispatch(tellFailure());
    else if (outcome && isPost) (onPostDeleted ?? goBack)();
  };

  const onceClosed = (act: () => unknown) => () => {
    navigationFuncs.dismissView();
    setTimeout(act, SHEET_CLOSING_MS);
  };
  const moderation = { type: buttonCopy, navigationFuncs, itemId: id, parentId, notificationData };

  return (
    <CommunityInteraction
      buttonCopy={buttonCopy}
      isAuthor={isAuthor}
      isConnected={isConnected}
      isReported={data.isReportedByCurrentUser}
      onClose={navigationFuncs.dismissView}
      onEdit={onceClosed(isPost ? editPost : editComment)}
      onDelete={onceClosed(remove)}
      onBlock={() => {
        navigationFuncs.dismissView();
        goToPage(screenIds.BLOCK_SCREEN, {
          passProps: { ...moderation, pageType: blockScreen, isReported: data.isReportedByCurrentUser },
        });
      }}
      onReport={() => {
        navigationFuncs.dismissView();
        goToPage(screenIds.REPORTING_AND_BLOCKING, { passProps: { ...moderation, pageType: reportScreen } });
      }}
    />
  );
};

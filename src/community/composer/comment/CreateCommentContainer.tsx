import { RelatedEntityKind } from '@/common/interactions/interactionKinds';
import type { CommunityComment, PostMedia } from '@/common/tiles/posts/records';
import { getEntity } from '@/store/entities/entitiesReducer';
import type { EntityId } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import { useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import {
  createCommunityComment,
  editCommunityComment,
  getNewestComments,
  showNewComment,
} from '../../api/commentActions';
import { openForEditing } from '../mentions/mentionText';
import type { Writing } from '../useComposer';
import { usePublishOnce } from '../usePublishOnce';
import { CreateComment, type CreateCommentProps } from './CreateComment';

export type CreateCommentScreenProps = Pick<
  CreateCommentProps,
  'title' | 'isReply' | 'isEdit' | 'charLimit'
> & {
  discussionId: EntityId;
  /** The comment that a reply answers. */
  parentId?: EntityId;
  /** These three are of what is edited. */
  id?: EntityId;
  oldImage?: PostMedia;
  initialValues?: { commentBody?: string; commentMedia?: string[] };
  /** Openers send these along; nothing reads them. */
  form?: string;
  text?: string;
  isEditMode?: boolean;
};

type CommentDraft = Writing & { discussionId: EntityId; parentId?: EntityId };

const adoptComment =
  (found: CommunityComment, changed?: Writing): AppThunk<Promise<{ data: CommunityComment }>> =>
  async (dispatch, getState) => {
    if (!changed) return { data: found };
    await dispatch(editCommunityComment(found.id, found.media, changed.text, changed.images));
    const edited = getEntity(getState().entities, entityTypes.COMMENT, found.id);
    return { data: { ...found, ...edited, media: edited?.media } };
  };

export const CreateCommentWithLocale = (props: CreateCommentScreenProps) => {
  const { discussionId, parentId, id = '', title, isReply, isEdit, oldImage, initialValues } = props;
  const mentions = useAppSelector(({ entities }) => getEntity(entities, entityTypes.COMMENT, id)?.mentions);

  const answered = isReply ? parentId : undefined;
  const publish = usePublishOnce<CommentDraft, CommunityComment, { data: CommunityComment }>({
    entityType: entityTypes.COMMENT,
    create: ({ text, images }) =>
      createCommunityComment(discussionId, title, RelatedEntityKind.POST, text, answered, images),
    readNewest: () => getNewestComments(discussionId, answered),
    hasWordsOf: ({ message }, { text }) => message?.trim() === text.trim(),
    adopt: adoptComment,
  });

  const send =
    (writing: Writing): AppThunk<Promise<void>> =>
    async (dispatch) => {
      if (isEdit) return dispatch(editCommunityComment(id, oldImage, writing.text, writing.images));
      const { data } = await dispatch(publish({ ...writing, discussionId, parentId: answered }));
      dispatch(showNewComment(discussionId, data));
    };

  return (
    <CreateComment
      title={title}
      isReply={isReply}
      isEdit={isEdit}
      charLimit={props.charLimit}
      initialBody={openForEditing(initialValues?.commentBody, mentions)}
      initialPicture={initialValues?.commentMedia?.[0]}
      send={send}
    />
  );
};

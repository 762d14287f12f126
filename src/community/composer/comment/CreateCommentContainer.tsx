import { RelatedEntityKind } from '@/common/interactions/interactionKinds';
import type { PostMedia } from '@/common/tiles/posts/records';
import { getEntity } from '@/store/entities/entitiesReducer';
import type { EntityId } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import { useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { createCommunityComment, editCommunityComment, showNewComment } from '../../api/commentActions';
import { openForEditing } from '../mentions/mentionText';
import type { Writing } from '../useComposer';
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

export const CreateCommentWithLocale = (props: CreateCommentScreenProps) => {
  const { discussionId, parentId, id = '', title, isReply, isEdit, oldImage, initialValues } = props;
  const mentions = useAppSelector(({ entities }) => getEntity(entities, entityTypes.COMMENT, id)?.mentions);

  const send =
    ({ text, images }: Writing): AppThunk<Promise<void>> =>
    async (dispatch) => {
      if (isEdit) return dispatch(editCommunityComment(id, oldImage, text, images));
      const answered = isReply ? parentId : undefined;
      const { data } = await dispatch(
        createCommunityComment(discussionId, title, RelatedEntityKind.POST, text, answered, images),
      );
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

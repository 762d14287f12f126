import { useRef, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { CommunityPost, PostTag } from '@/common/tiles/posts/records';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { GeneralErrorMessages } from '@/ui/controls/GeneralErrorMessages';
import type { Work } from '@/ui/loading/useAttempt';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import type { PostDraft } from '../../api/postActions';
import { PostFormField } from '../../composerFields';
import { postAlerts } from '../alertTexts';
import { ComposerPage } from '../ComposerPage';
import { MentionField } from '../mentions/MentionField';
import { openForEditing } from '../mentions/mentionText';
import { PhotoField } from '../photo/PhotoField';
import { createPostSchema } from '../schemas';
import { useComposer } from '../useComposer';
import { useKeyboardRoom } from '../useKeyboardRoom';
import { TitleField } from './TitleField';

const { baseStyle, colors } = appTheme;
const { POST_TITLE, POST_BODY } = PostFormField;
const BODY_TOP = 120;

export type CreatePostProps = {
  /** Taken once. */
  editPostData?: CommunityPost;
  groupName?: string;
  tags: readonly PostTag[];
  maxTitleCharacterCount?: number;
  charLimit?: number;
  send: (draft: PostDraft, previousPost?: CommunityPost) => Work<unknown>;
};

export const CreatePost = ({
  editPostData,
  groupName,
  tags,
  maxTitleCharacterCount = 75,
  charLimit = 2000,
  send,
}: CreatePostProps) => {
  const { getMessage, showModal, dismissModal } = useLocaleAndNavigation();
  const [post] = useState(editPostData);
  const title = useRef(post?.title ?? '');
  const [checkedTags, setTagValue] = useState(post?.tags ?? []);
  const { onInputFocus, ...keyboard } = useKeyboardRoom(BODY_TOP);

  const composer = useComposer({
    initialBody: openForEditing(post?.text, post?.mentions),
    initialPicture: post?.media?.content,
    validate: (text) => createPostSchema(getMessage)({ [POST_TITLE]: title.current, [POST_BODY]: text }),
    send: (writing) => send({ ...writing, title: title.current, tags: checkedTags }, post),
    reportAs: `Error ${post ? 'editing' : 'adding'} a community post`,
    isWorthKeeping: ({ text }) => Boolean(title.current || text || checkedTags.length),
    close: () => dismissModal(),
  });
  const { errors } = composer;
  const amount = { AMOUNT: checkedTags.length };

  return (
    <ComposerPage
      {...keyboard}
      composer={composer}
      title={getMessage('createPost.headerTitle')}
      alerts={postAlerts(Boolean(post))}
      publishText={getMessage('createPost.publishPost')}
      publishTestID={testIds.PUBLISH_POST_BUTTON}
    >
      <TitleField
        initial={post?.title ?? ''}
        charLimit={maxTitleCharacterCount}
        hasError={Boolean(errors[POST_TITLE])}
        onChange={(typed) => {
          title.current = typed;
        }}
      />
      <GeneralErrorMessages errorMessage={errors[POST_TITLE]} testID={testIds.POST_TITLE_ERROR} />
      <MentionField
        {...composer.bodyField}
        kind="Post"
        charLimit={charLimit}
        placeholder={getMessage('createPost.form.input.body.placeholder')}
        hasError={Boolean(errors[POST_BODY])}
        testID={testIds.POST_BODY_FIELD}
        onFocus={onInputFocus}
      />
      <GeneralErrorMessages errorMessage={errors[POST_BODY]} testID={testIds.POST_BODY_ERROR} />
      <PhotoField images={composer.images} onChange={composer.setImages} />
      <TextButton
        type="secondary"
        text={getMessage('createPost.tagButton', amount)}
        accessibilityLabel={getMessage('createPost.tagButtonA11y', amount)}
        testID={testIds.ADD_TAGS_BUTTON}
        onPress={() =>
          showModal(screenIds.TAG_SELECTOR, {
            passProps: { tags, setTagValue, checkedTags, editPostId: post?.id },
          })
        }
      />
      <Text style={styles.location}>
        {groupName
          ? getMessage('createPost.postGroup', { GROUP: groupName })
          : getMessage('createPost.postCommunity')}
      </Text>
    </ComposerPage>
  );
};

const styles = StyleSheet.create({
  location: { ...baseStyle.primaryFootnoteLight, textAlign: 'center', color: colors.darkTone56 },
});

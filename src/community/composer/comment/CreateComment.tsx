import { StyleSheet, Text } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { GeneralErrorMessages } from '@/ui/controls/GeneralErrorMessages';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { CommentFormField } from '../../composerFields';
import { commentAlerts } from '../alertTexts';
import { ComposerPage } from '../ComposerPage';
import { MentionField } from '../mentions/MentionField';
import { PhotoField } from '../photo/PhotoField';
import { createCommentSchema } from '../schemas';
import { type ComposerOptions, useComposer } from '../useComposer';
import { useKeyboardRoom } from '../useKeyboardRoom';

const { baseStyle, fonts } = appTheme;
const { COMMENT_BODY } = CommentFormField;
const BODY_TOP = 80;

const wordings = {
  Comment: {
    header: 'createComment.title',
    label: 'createPost.headerTitleLabel',
    spoken: 'createComment.commentTitleLabelA11y',
    publish: 'createComment.publishComment',
  },
  Reply: {
    header: 'createComment.replyTitle',
    label: 'createPost.replyTitleLabel',
    spoken: 'createComment.replyTitleLabelA11y',
    publish: 'createComment.publishReply',
  },
} as const;

export type CreateCommentProps = Pick<ComposerOptions, 'initialBody' | 'initialPicture' | 'send'> & {
  /** The post's title, or the name of the member who is answered. */
  title?: string;
  isReply?: boolean;
  isEdit?: boolean;
  charLimit?: number;
};

export const CreateComment = ({
  title = '',
  isReply = false,
  isEdit = false,
  charLimit = 2000,
  ...writing
}: CreateCommentProps) => {
  const { getMessage, dismissModal } = useLocaleAndNavigation();
  const { onInputFocus, ...keyboard } = useKeyboardRoom(BODY_TOP);
  const composer = useComposer({
    ...writing,
    validate: (text) => createCommentSchema(getMessage)({ [COMMENT_BODY]: text }),
    reportAs: `Error ${isEdit ? 'editing' : 'adding'} a community comment`,
    isWorthKeeping: ({ text, images }) => Boolean(text || images.length),
    close: () => dismissModal(),
  });
  const kind = isReply ? 'Reply' : 'Comment';
  const wording = wordings[kind];
  const error = composer.errors[COMMENT_BODY];

  return (
    <ComposerPage
      {...keyboard}
      composer={composer}
      title={getMessage(wording.header)}
      alerts={commentAlerts(isEdit, isReply)}
      publishText={getMessage(wording.publish)}
      publishTestID={testIds.PUBLISH_COMMENT_BUTTON}
    >
      <Text
        numberOfLines={1}
        accessibilityLabel={getMessage(wording.spoken, { TITLE: title })}
        style={baseStyle.primaryOriginal}
      >
        {getMessage(wording.label)}
        <Text style={styles.title}>{title}</Text>
      </Text>
      <MentionField
        {...composer.bodyField}
        kind={kind}
        charLimit={charLimit}
        placeholder={getMessage('createComment.form.input.comment.placeholder')}
        hasError={Boolean(error)}
        testID={testIds.COMMENT_BODY_FIELD}
        onFocus={onInputFocus}
      />
      <GeneralErrorMessages errorMessage={error} testID={testIds.COMMENT_BODY_ERROR} />
      <PhotoField images={composer.images} onChange={composer.setImages} />
    </ComposerPage>
  );
};

const styles = StyleSheet.create({ title: { fontFamily: fonts.SANS_SERIF_BOLD } });

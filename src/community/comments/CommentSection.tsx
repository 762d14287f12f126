import { StyleSheet, View } from 'react-native';
import { LocaleText } from '@/ui/controls/LocaleText';
import { Loaded } from '@/ui/loading/Loaded';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { CommentContainer } from './Comment';
import type { Discussion } from './discussion';
import { PagingButton } from './PagingButton';
import { type CommentListState, useCommentList } from './useCommentList';

const { baseStyle, colors } = appTheme;

export const CommentSection = ({
  comments,
  discussion,
}: {
  comments: CommentListState;
  discussion: Discussion;
}) => (
  <Loaded load={comments.load} isEmpty={comments.ids.length === 0 && !comments.hasNext} empty={null}>
    <View style={styles.section}>
      <LocaleText id="commentSection.title" accessibilityRole="header" style={styles.title} />
      {comments.ids.map((id) => (
        <CommentContainer key={id} id={id} discussion={discussion} />
      ))}
      {comments.hasNext && (
        <PagingButton
          label="communityInteractions.loadMoreComments"
          load={comments.load}
          onPress={comments.loadNext}
        />
      )}
    </View>
  </Loaded>
);

export const CommentSectionContainer = (discussion: Discussion) => (
  <CommentSection
    comments={useCommentList(discussion.discussionId, false, discussion.commentDeeplink)}
    discussion={discussion}
  />
);

const styles = StyleSheet.create({
  section: { paddingBottom: size(2), borderTopWidth: size(2), borderTopColor: colors.warmTone },
  title: { ...baseStyle.strong, ...baseStyle.secondaryHeaderTiemposMedium, padding: size(4) },
});

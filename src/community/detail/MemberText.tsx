import type { StyleProp, ViewStyle } from 'react-native';
import { decodeMentionsInPost, getMentionMatchesFromPost } from '@/common/tiles/posts/mentionCodec';
import type { PostMention } from '@/common/tiles/posts/records';
import { escapeHtml } from '@/ui/richText/escapeHtml';
import { RichText } from '@/ui/richText/RichText';

type MemberTextProps = { text: string; mentions?: PostMention[]; style?: StyleProp<ViewStyle> };

/** All that a member typed stays text; only the mentions that the service names become markup. */
const toMarkup = (text: string, mentions?: PostMention[]) =>
  text
    .split(/(<@!\d+>)/)
    .map((piece) => {
      const decoded = decodeMentionsInPost(piece, getMentionMatchesFromPost(piece), mentions);
      return decoded === piece ? escapeHtml(piece) : decoded;
    })
    .join('');

/** What a member has written, with its mentions and plain web addresses as links. */
export const MemberText = ({ text, mentions, style }: MemberTextProps) => (
  <RichText
    text={`<p>${toMarkup(text, mentions)}</p>`}
    parseUbb={false}
    addLineBreaks={false}
    linkify
    warnOnExternalLinksPressed
    containerStyle={style}
  />
);

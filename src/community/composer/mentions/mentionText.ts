import { decodeMentionsForEditPost, getMentionMatchesFromPost } from '@/common/tiles/posts/mentionCodec';
import type { PostMention } from '@/common/tiles/posts/records';
import type { EntityId } from '@/store/entities/entityActions';

export type Mention = { id: EntityId; userName: string };

/** A text as the member sees it, and the members whom they have chosen for it. */
export type MentionText = { text: string; tappedMentions: Mention[] };

/** The word that is being typed after an "@": from that sign up to the caret. */
type Tracking = { start: number; keyword: string };

const withMention = (mentions: Mention[], { id, userName }: Mention) =>
  mentions.some((held) => String(held.id) === String(id)) ? mentions : [...mentions, { id, userName }];

export function openForEditing(stored = '', mentions: readonly PostMention[] = []): MentionText {
  const tappedMentions = mentions.reduce<Mention[]>(
    (held, { id, userName }) => (id && userName ? withMention(held, { id, userName }) : held),
    [],
  );
  const text = decodeMentionsForEditPost(stored, getMentionMatchesFromPost(stored), mentions).replace(
    /<@!(\S+?)>/g,
    (token, name) => (tappedMentions.some(({ userName }) => userName === name) ? `@${name}` : token),
  );
  return { text, tappedMentions };
}

export const retyped = ({ tappedMentions }: MentionText, text: string): MentionText => ({
  text,
  tappedMentions: tappedMentions.filter(({ userName }) => text.includes(userName)),
});

/** Where an edit ended. Phones tell of the caret only after they have told of the text. */
export function caretAfterEdit(before: string, after: string) {
  let kept = 0;
  const most = Math.min(before.length, after.length);
  while (kept < most && before.at(-1 - kept) === after.at(-1 - kept)) kept += 1;
  return after.length - kept;
}

/** The "@" inside an e-mail address starts nothing, and neither does a mention that is complete. */
export function trackingAt({ text, tappedMentions }: MentionText, caret: number): Tracking | undefined {
  const keyword = /(?:^|\W)@([^\s@]*)$/.exec(text.slice(0, caret))?.[1];
  if (keyword === undefined || tappedMentions.some(({ userName }) => userName === keyword)) return undefined;
  return { start: caret - keyword.length - 1, keyword };
}

/** Puts the member in place of the tracked word, with a blank after the name to go on from. */
export function commitMention({ text, tappedMentions }: MentionText, tracking: Tracking, member: Mention) {
  const head = `${text.slice(0, tracking.start)}@${member.userName} `;
  const tail = text.slice(tracking.start + tracking.keyword.length + 1).replace(/^ /, '');
  return { text: head + tail, tappedMentions: withMention(tappedMentions, member), caret: head.length };
}

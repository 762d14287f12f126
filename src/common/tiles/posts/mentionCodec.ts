// A mention is typed as "@jo.n", stored as "<@!42>", edited as "<@!jo.n>" and shown as a link to the profile.
import { escapeHtml } from '@/ui/richText/escapeHtml';
import type { PostMention } from './records';

export const MENTIONS_REGEX = /<@!\d+>/g;

type MaybeText = string | null | undefined;
type Mentions = readonly PostMention[] | null | undefined;
type Member = { id: string | number; userName: string };

/** In the names of members who have no profile to open. */
const ANONYMOUS = 'HalvoraMember';
/** "@ann" is no mention of ann where it is the start of "@anna" or "@ann.b"; in "@ann.But" a sentence begins. */
const NAME_ENDS = '(?!_?[A-Za-z0-9]|[.][a-z0-9])';

const isMember = (mention: PostMention): mention is Member => Boolean(mention.id && mention.userName);
const storedForm = ({ id }: PostMention) => `<@!${id}>`;
const literally = (text: string) => text.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');

export const getMentionMatchesFromPost = (text: MaybeText): string[] => text?.match(MENTIONS_REGEX) ?? [];

export const encodeMentionsInPost = <Text extends MaybeText>(text: Text, picked: Mentions): Text | string => {
  if (!text || !picked) return text;
  return picked
    .filter(isMember)
    .sort((a, b) => b.userName.length - a.userName.length)
    .reduce<string>(
      (encoded, member) =>
        encoded.replace(new RegExp(`@${literally(member.userName)}${NAME_ENDS}`, 'g'), () =>
          storedForm(member),
        ),
      text,
    );
};

/** Cuts a typed text where `encodeMentionsInPost` finds mentions: they stand at the odd places. */
export const splitAtMentions = (text: string, picked: readonly Member[]): string[] => {
  const names = picked.map(({ userName }) => userName).sort((a, b) => b.length - a.length);
  return names.length
    ? text.split(new RegExp(`(@(?:${names.map(literally).join('|')})${NAME_ENDS})`))
    : [text];
};

const decoder =
  (write: (member: Member) => string) =>
  <Text extends MaybeText>(
    text: Text,
    matches: readonly string[] | null | undefined,
    mentions: Mentions,
  ): Text | string => {
    if (!text || !matches || !mentions) return text;
    return text.replace(MENTIONS_REGEX, (stored) => {
      const mention = matches.includes(stored) && mentions.find((each) => storedForm(each) === stored);
      return mention && isMember(mention) ? write(mention) : stored;
    });
  };

export const decodeMentionsInPost = decoder(({ id, userName }) => {
  const name = `@${escapeHtml(userName)}`;
  return userName.includes(ANONYMOUS) ? name : `<a href='profiles/${id}'>${name}</a>`;
});

export const decodeMentionsForEditPost = decoder(({ userName }) => `<@!${userName}>`);

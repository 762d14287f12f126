/*
 * Holds the community guidelines as one fixed page: a list of titled text blocks, each made by
 * `rule` and sent in the order written here.
 */
import { paragraphs } from '../articles/blocks';

/**
 * `title` stays a plain string, while the texts go through `paragraphs` and may carry markup, as
 * the link to the privacy policy does. A rule can have several texts: pass each as a further
 * argument.
 */
const rule = (title: string, ...texts: string[]) => ({
  _type: 'RichTextBlock',
  title,
  text: paragraphs(...texts),
});

export const communityGuidelines = {
  id: 'community-guidelines',
  slug: 'community-guidelines',
  title: 'Community guidelines',
  description: 'This is a place to share good weeks and hard ones. A few habits keep it that way.',
  nestedContent: [
    rule(
      'Be kind',
      'Write as you would speak to the person in the next chair. Never remark on somebody’s body or plate unless they have asked.',
    ),
    rule(
      'Share your experience',
      'Tell us what worked for you, and leave medical advice to doctors. We remove posts that promote fasting, pills or very fast weight loss.',
    ),
    rule(
      'Keep it in the room',
      'What members post stays here. Leave out addresses and phone numbers, and ask before sharing a photo of anyone else. Our <a href="/privacy-policy">privacy policy</a> says what we keep.',
    ),
    rule('No selling', 'Recommend a yogurt by all means, but please don’t advertise or collect money.'),
    rule(
      'If something isn’t right',
      'You can block or report any post, comment or member. A moderator reads every report, and nobody is told who made it.',
    ),
  ],
};

// Texts to develop against. The club's real ones come from its content service.

/** A link reaches a section by its anchor, as in "/privacy-policy#cookies". */
const section = (anchor: string, title: string, ...paragraphs: string[]) => [
  { _type: 'DeepLinkBlock', title: anchor },
  { _type: 'RichTextBlock', title, text: paragraphs.map((text) => `<p>${text}</p>`).join('') },
];

/**
 * `section` returns a pair of blocks, the anchor and then the text it leads to, so the list is an
 * array of pairs until `.flat()` removes one level. The six sections here become twelve blocks,
 * and without that call the page would hold arrays where blocks are expected. In each call the
 * first argument is the anchor, the second the visible title, and every further one a paragraph:
 * 'health' gives a 'DeepLinkBlock' titled 'health', then a 'RichTextBlock' with two `<p>`
 * elements. Keep each pair together when reordering.
 */
export const termsOfUse = {
  id: 'terms-of-use',
  slug: 'terms-of-use',
  pageVersion: 3,
  title: 'Terms of use',
  description: 'What you can expect from Halvora, and what we ask of you in return.',
  nestedContent: [
    section(
      'membership',
      'Your membership',
      'The app is for Halvora members, whether you come to a group or take part online. Your account is yours alone, so please keep your password to yourself.',
      'If your membership runs out, you are welcome to rejoin at any time.',
    ),
    section(
      'health',
      'Your health',
      'We offer an eating plan, ideas for moving more and the company of other members. None of it is medical advice, and we can’t promise any particular result.',
      'If you are pregnant, have a medical condition or take medication, talk to your GP or midwife before changing how you eat or exercise.',
    ),
    section(
      'food',
      'Food values and recipes',
      'We take care over our Kivo values, but makers do change their recipes, and an estimate is only an estimate. If you have an allergy, always read the label.',
    ),
    section(
      'community',
      'What you share',
      'Your posts and photos remain yours. By sharing them you let us show them to other members.',
      'Be kind, share only what you have the right to share, and don’t advertise. Our moderators may remove anything that breaks the community guidelines.',
    ),
    section(
      'cookies',
      'Cookies and your details',
      'Our <a href="/privacy-policy#cookies">privacy policy</a> explains what we keep, on your phone and with us, and why.',
    ),
    section(
      'leaving',
      'Leaving, and changes to these terms',
      'You can ask us to delete your account from the settings. If we change these terms in a way that matters, we will tell you first.',
    ),
  ].flat(),
};

/**
 * Built in the same way as the terms: five sections flatten to ten blocks. The anchors are part of
 * the links that lead here, so they can't be renamed freely: the terms link to
 * "/privacy-policy#cookies", which depends on the 'cookies' section below. Titles can change
 * without touching a link, since the anchor is a separate argument. Paragraphs go in as HTML
 * without escaping, as the `<strong>` in the last section shows. `pageVersion` is a number typed
 * in for each page on its own, so editing a text doesn't change it.
 */
export const privacyPolicy = {
  id: 'privacy-policy',
  slug: 'privacy-policy',
  pageVersion: 2,
  title: 'Privacy policy',
  description: 'You trust us with your diary and your weight. This is how we look after them.',
  nestedContent: [
    section(
      'details',
      'What we keep',
      'Your name, contact details and date of birth; your height, weigh-ins, food diary and activity; and anything you tell us about your diet or health.',
      'If you connect a tracker, we also keep the steps and workouts it sends until you disconnect it.',
    ),
    section(
      'purpose',
      'Why we keep it',
      'To run your membership, work out your progress and awards, and suggest recipes that suit you. We never sell your details.',
    ),
    section(
      'sharing',
      'Who can see it',
      'Other members see your user name, picture and posts. In the settings you decide whether they also see your weight loss, your awards and whom you follow.',
      'Your diary and your health answers are never shown to other members.',
    ),
    section(
      'cookies',
      'Cookies and similar storage',
      'The app stores a little on your phone to keep you signed in and remember your choices. Our forms use a cookie to check that a request really came from you.',
      'We also look at which screens are used, so that we can improve them.',
    ),
    section(
      'rights',
      'Your rights',
      'You can ask for a copy of your details, have them corrected, or have them deleted. Use <strong>Contact us</strong> in the app and our member support team will help.',
    ),
  ].flat(),
};

const tags = { r: 'p', b: 'strong', u: 'u', i: 'em' } as const;

const count = (text: string, part: string) => text.split(part).length - 1;

/** Tags left open are closed at the end of the text. */
const ensureTagsClosed = (text: string): string =>
  text +
  Object.keys(tags)
    .map((letter) =>
      `[/${letter}]`.repeat(Math.max(0, count(text, `[${letter}]`) - count(text, `[/${letter}]`))),
    )
    .join('');

/** The club's bracketed markup as HTML. */
export const transformUbbToHTML = (text: string): string =>
  ensureTagsClosed(text)
    .replace(/\[(\/?)([rbiu])\]/g, (_all, slash, letter: keyof typeof tags) => `<${slash}${tags[letter]}>`)
    .replaceAll('<div></div>', '<div>&nbsp;</div>');

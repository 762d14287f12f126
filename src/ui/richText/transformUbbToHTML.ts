const tags = { r: 'p', b: 'strong', u: 'u', i: 'em' } as const;

const count = (text: string, part: string) => text.split(part).length - 1;

/** The club's bracketed markup as HTML; tags left open are closed at the end of the text. */
export const transformUbbToHTML = (text: string): string => {
  const letters = Object.keys(tags) as (keyof typeof tags)[];
  const closers = letters.map((letter) =>
    `[/${letter}]`.repeat(Math.max(0, count(text, `[${letter}]`) - count(text, `[/${letter}]`))),
  );
  return (text + closers.join(''))
    .replace(/\[(\/?)([rbiu])\]/g, (_all, slash, letter: keyof typeof tags) => `<${slash}${tags[letter]}>`)
    .replaceAll('<div></div>', '<div>&nbsp;</div>');
};

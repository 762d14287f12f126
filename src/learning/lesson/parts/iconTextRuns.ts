import { type IconName, iconNames } from '@/ui/icons/iconNames';

const glyphs = new Map<string, IconName>([
  ['px', iconNames.SPEED],
  ['speed', iconNames.SPEED],
  ['protein', iconNames.PROTEIN],
  ['calcium', iconNames.CALCIUM],
  ['fibre', iconNames.FIBRE],
  ['wholegrain', iconNames.WHOLEGRAIN],
]);

type IconTextRun = { text: string } | { glyph: IconName | undefined };

const cleanUp = (html: string) =>
  html
    .replace(/<[^>]+>/g, '')
    .replace(/&nbsp;/gi, '')
    .replaceAll('&#38;', '&')
    .replaceAll('&#39;', "'")
    .replaceAll('&ndash;', '-');

/** Cuts a text at its "::code::" marks into what is drawn, and says what is spoken. */
export const toIconTextRuns = (html: string): { runs: IconTextRun[]; label: string } => {
  // Words stand at the even places, codes at the odd ones.
  const pieces = cleanUp(html).split(/::([\s\S]*?)::/);
  if (pieces.at(-1) === '') pieces.pop();
  return {
    runs: pieces.map((piece, place) => (place % 2 ? { glyph: glyphs.get(piece) } : { text: `${piece} ` })),
    label: pieces.map((piece, place) => (place % 2 ? `\n${piece} icon\n` : piece)).join(','),
  };
};

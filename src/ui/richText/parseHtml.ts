/**
 * Reads HTML into a tree in one pass over its tags, with a stack of open elements whose last one
 * receives each new node. The text before a tag is added before the tag is handled, which keeps
 * the order of the source. Elements join the tree as they open, so one that is never closed is
 * kept too. Comments, and scripts and styles up to their closing tags, are matched whole and
 * dropped.
 */
export type HtmlNode = HtmlText | HtmlElement;
/** `at` is the place in the source, which tells nodes apart. */
type HtmlText = { at: number; text: string };
export type HtmlElement = { at: number; name: string; href?: string; children: HtmlNode[] };

const characters: Record<string, string> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: '\u00a0',
  ndash: '–',
  mdash: '—',
  lsquo: '‘',
  rsquo: '’',
  ldquo: '“',
  rdquo: '”',
  hellip: '…',
  bull: '•',
  middot: '·',
  pound: '£',
  euro: '€',
  copy: '©',
  reg: '®',
  trade: '™',
  deg: '°',
  times: '×',
  frac12: '½',
  frac14: '¼',
  frac34: '¾',
  eacute: 'é',
  egrave: 'è',
  ecirc: 'ê',
  agrave: 'à',
  acirc: 'â',
  ccedil: 'ç',
  icirc: 'î',
  iuml: 'ï',
  ntilde: 'ñ',
  ouml: 'ö',
  uuml: 'ü',
};

/** The character that "&name;" stands for. */
export type NamedCharacter = (name: string) => string | undefined;

/**
 * Looks at own keys only, or a name such as "constructor" would find an inherited member.
 */
export const commonCharacter: NamedCharacter = (name) =>
  Object.hasOwn(characters, name) ? characters[name] : undefined;

/**
 * Goes over the text once, so a reference that results from decoding is not decoded again. Unknown
 * names stay as written, and so do numbers above 0x10ffff, on which String.fromCodePoint would
 * throw.
 */
export const decodeCharacterReferences = (text: string, named = commonCharacter): string =>
  text.replace(/&(?:#(\d{1,7})|#x([\da-f]{1,6})|([a-z][a-z\d]*));/gi, (all, decimal, hex, name) => {
    if (name) return named(name) ?? all;
    const code = decimal ? Number(decimal) : Number.parseInt(hex, 16);
    return code <= 0x10ffff ? String.fromCodePoint(code) : all;
  });

const aliases: Record<string, string> = { b: 'strong', i: 'em', del: 's', strike: 's' };
/**
 * These hold no content and are not put on the stack, so what follows becomes their sibling.
 */
const voids = new Set(['br', 'hr', 'img', 'input', 'wbr']);
const crossable = new Set(['strong', 'em', 'u', 's']);
const closedByTheirLike = new Set(['p', 'li']);

/**
 * Quoted values are matched as units, so a closing angle bracket inside one does not end the tag.
 */
const tag =
  /<!--[\s\S]*?-->|<(script|style)\b[\s\S]*?<\/\1\s*>|<(\/?)([a-z][a-z\d]*)((?:[^<>"']|"[^"]*"|'[^']*')*)>/gi;
const hrefAttribute = /\shref\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"']+))/i;

/** Reads the HTML of articles and posts. Never fails: what isn't a tag is text, and tags may cross. */
export const parseHtml = (html: string, named = commonCharacter): HtmlNode[] => {
  const root: HtmlElement = { at: -1, name: '', children: [] };
  const open = [root];
  const add = (node: HtmlNode) => (open.at(-1) ?? root).children.push(node);
  const addText = (from: number, to: number) => {
    if (to > from) add({ at: from, text: decodeCharacterReferences(html.slice(from, to), named) });
  };
  const begin = (element: HtmlElement) => {
    add(element);
    open.push(element);
  };
  const close = (name: string, at: number) => {
    const index = open.findLastIndex((element) => element.name === name);
    // Index 0 is the root, which must stay open, and -1 means that nothing of that name is open;
    // such a closing tag is ignored.
    if (index < 1) return;
    const [, ...crossed] = open.splice(index);
    if (!crossable.has(name)) return;
    // When bold ends with italics still open inside it, both have left the stack, and italics
    // opens again here for the text that follows. A crossed link is not opened again.
    for (const inner of crossed) {
      if (crossable.has(inner.name)) begin({ at, name: inner.name, children: [] });
    }
  };

  let position = 0;
  for (const match of html.matchAll(tag)) {
    const [all, , slash, rawName, attributes = ''] = match;
    const at = match.index;
    addText(position, at);
    position = at + all.length;
    if (!rawName) continue;

    const lowerName = rawName.toLowerCase();
    const name = aliases[lowerName] ?? lowerName;
    if (slash) {
      close(name, at);
      continue;
    }
    // A second p or li ends the one before it. In a nested list the innermost open element is the
    // list itself, so the outer item stays open.
    if (closedByTheirLike.has(name) && open.at(-1)?.name === name) open.pop();
    const href = name === 'a' ? hrefAttribute.exec(attributes) : null;
    const element: HtmlElement = { at, name, children: [] };
    if (href) element.href = decodeCharacterReferences(href[1] ?? href[2] ?? href[3] ?? '', named).trim();
    if (voids.has(name)) add(element);
    else begin(element);
  }
  addText(position, html.length);
  return root.children;
};

/*
 * Turns the tree of parsed HTML into a flat list of text blocks and lists that can be drawn one
 * below the other. toBlocks walks the nodes and hands down a Place, which gathers the tag, inline
 * looks and link that hold at that point. Runs are added to the shared current block until
 * addBlock closes it. List items go through toBlocks again, so lists nest, and blocks left without
 * text are dropped at the end.
 */
import type { HtmlTag } from '../theme/htmlStyle';
import type { HtmlElement, HtmlNode } from './parseHtml';
import { parseMessage, SEGMENT_URL } from './parseMessage';

type InlineTag = 'strong' | 'em' | 'u' | 's';
/**
 * What remains is p, li, the headings and div. The li comes only from addList, by way of the tag
 * parameter.
 */
export type TextTag = Exclude<HtmlTag, InlineTag | 'b' | 'i' | 'a' | 'ul'> | 'div';

/** The runs of one link share it. */
type Link = { href: string };
/** A piece of text in one look. `at` is its place in the source, which tells pieces apart. */
export type TextRun = { at: number; text: string; tags: readonly InlineTag[]; link?: Link };
export type TextBlock = { at: number; tag: TextTag; runs: TextRun[] };
/** What stands in a list without being an item has no marker. */
type ListEntry = { at: number; marker?: string; blocks: Block[] };
export type ListBlock = { at: number; entries: ListEntry[] };
export type Block = TextBlock | ListBlock;

type Place = { tag: TextTag; tags: readonly InlineTag[]; link?: Link };

const inlineTags: ReadonlySet<string> = new Set<InlineTag>(['strong', 'em', 'u', 's']);
const textTags: ReadonlySet<string> = new Set<TextTag>(['p', 'div', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6']);
const plainBlocks: ReadonlySet<string> = new Set(['table', 'tr', 'td', 'th', 'blockquote', 'hr']);
const hidingTags: ReadonlySet<string> = new Set(['span', 'table']);

const isElement = (node: HtmlNode): node is HtmlElement => 'name' in node;
/**
 * Looks at direct children only. An element with a span or table right inside it is left out with
 * all its content, but walk lets lists past this check, and the nodes given to toBlocks have no
 * parent here to be tested.
 */
const isHidden = ({ children }: HtmlElement) =>
  children.some((child) => isElement(child) && hidingTags.has(child.name));

/**
 * Drops blank runs at both ends, then trims the outer two that remain; a single run is trimmed on
 * both sides. Blank means spaces and line breaks, so a non-breaking space keeps its block. A text
 * that is blank throughout ends with no runs.
 */
const withoutEdges = ({ runs, ...block }: TextBlock): TextBlock => {
  const isBlank = ({ text }: TextRun) => /^[ \n]*$/.test(text);
  const first = runs.findIndex((run) => !isBlank(run));
  const kept = first < 0 ? [] : runs.slice(first, runs.findLastIndex((run) => !isBlank(run)) + 1);
  return {
    ...block,
    runs: kept.map((run, index) => {
      const text = index === 0 ? run.text.replace(/^[ \n]+/, '') : run.text;
      return { ...run, text: index === kept.length - 1 ? text.replace(/[ \n]+$/, '') : text };
    }),
  };
};

/**
 * Lays nodes out as texts and lists, one below the other. White space between them counts for nothing; line
 * breaks inside a text stay, because members write their posts with them.
 */
export const toBlocks = (nodes: readonly HtmlNode[], isLinkified = false, tag: TextTag = 'div'): Block[] => {
  const blocks: Block[] = [];
  let current: TextBlock | undefined;

  // The block is opened by its first run, not by its element, so empty elements leave nothing
  // behind.
  const addRun = (at: number, text: string, { tags, link, tag: blockTag }: Place) => {
    if (!current) {
      current = { at, tag: blockTag, runs: [] };
      blocks.push(current);
    }
    current.runs.push({ at, text, tags, link });
  };
  const addText = (at: number, source: string, place: Place) => {
    // Turns "a \t b \n c" into "a b\nc": runs of spaces shrink first, so at most one is left on
    // either side of a break.
    const text = source.replace(/[ \t\r]+/g, ' ').replace(/ ?\n ?/g, '\n');
    // Editors put the tag and the line break.
    const isAfterBreak = current?.runs.at(-1)?.text === '\n';
    const shown = isAfterBreak ? text.replace(/^\n/, '') : text;
    if (!isLinkified || place.link) {
      if (shown) addRun(at, shown, place);
      return;
    }
    for (const segment of parseMessage(shown)) {
      const link = segment.type === SEGMENT_URL ? { href: segment.url } : undefined;
      // Adding the segment's offset gives the runs cut from one text different places.
      addRun(at + segment.at, segment.text, { ...place, link });
    }
  };
  // Only li elements raise the count, so a nested list standing directly between two items doesn't
  // disturb their numbers. Text directly in the list is left out.
  const addList = ({ at, name, children }: HtmlElement) => {
    let count = 0;
    const entries = children.filter(isElement).map((child): ListEntry => {
      const isItem = child.name === 'li';
      if (isItem) count += 1;
      return {
        at: child.at,
        marker: isItem ? (name === 'ol' ? `${count}.` : '•') : undefined,
        blocks: toBlocks(isItem ? child.children : [child], isLinkified, 'li'),
      };
    });
    blocks.push({ at, entries });
  };
  // Closes the block on both sides: "<div>a<p>b</p>c</div>" gives three blocks, and without the
  // second reset "c" would join the paragraph.
  const addBlock = (add: () => void) => {
    current = undefined;
    add();
    current = undefined;
  };
  const walk = (children: readonly HtmlNode[], place: Place) => {
    for (const node of children) {
      if (!isElement(node)) addText(node.at, node.text, place);
      else if (node.name === 'br') addRun(node.at, '\n', place);
      else if (node.name === 'ul' || node.name === 'ol') addBlock(() => addList(node));
      else if (!isHidden(node)) walkElement(node, place);
    }
  };
  // Unknown tags are looked through, and only an href that isn't empty changes their place.
  const walkElement = ({ name, href, children }: HtmlElement, place: Place) => {
    if (textTags.has(name)) addBlock(() => walk(children, { ...place, tag: name as TextTag }));
    else if (plainBlocks.has(name)) addBlock(() => walk(children, place));
    else if (inlineTags.has(name)) walk(children, { ...place, tags: [...place.tags, name as InlineTag] });
    else walk(children, href ? { ...place, link: { href } } : place);
  };

  walk(nodes, { tag, tags: [] });
  // Trimming comes before the filter because it can leave a block without runs.
  return blocks
    .map((block) => ('runs' in block ? withoutEdges(block) : block))
    .filter((block) => !('runs' in block) || block.runs.length > 0);
};

/** Text search over a few hundred names: whole words first, then beginnings, and one slip forgiven. */

const wordsOf = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f'’]/g, '')
    .split(/[^a-z0-9%½]+/)
    .filter(Boolean)
    .map((word) => (word.length > 3 && !word.endsWith('ss') ? word.replace(/(?<=[a-z])s$/, '') : word));

/** Letters to change, add, drop or swap to get from one word to the other; more than `most` counts as `most + 1`. */
function slips(a: string, b: string, most = 2): number {
  if (Math.abs(a.length - b.length) > most) return most + 1;
  const at = (row: number[], index: number) => row[index] ?? Infinity;
  let [before, last] = [[] as number[], Array.from({ length: b.length + 1 }, (_, i) => i)];
  for (let i = 1; i <= a.length; i++) {
    const row = [i];
    for (let j = 1; j <= b.length; j++) {
      const change = a[i - 1] === b[j - 1] ? 0 : 1;
      row[j] = Math.min(at(last, j) + 1, at(row, j - 1) + 1, at(last, j - 1) + change);
      if (i > 1 && j > 1 && a[i - 1] === b[j - 2] && a[i - 2] === b[j - 1]) {
        row[j] = Math.min(at(row, j), at(before, j - 2) + 1);
      }
    }
    [before, last] = [last, row];
  }
  return Math.min(at(last, b.length), most + 1);
}

type Entry<Item> = { item: Item; names: string[]; words: Set<string>; isPlain: boolean };

type Found<Item> = { item: Item; missingWords: string[] };
type Explanation = {
  userRawSearchTerms: string;
  usedSearchTerms: string;
  changedSearchTerms: boolean;
};

const joints = new Set(['in', 'of', 'on', 'with', 'without']);
const commonWords = new Set(['a', 'an', 'and', 'in', 'of', 'on', 'or', 'the', 'to', 'with']);

export function makeSearch<Item>(
  items: readonly Item[],
  textOf: (item: Item) => { name: string; more?: string; isPlain?: boolean },
) {
  const entries: Entry<Item>[] = items.map((item) => {
    const { name, more = '', isPlain = false } = textOf(item);
    const names = wordsOf(name);
    return { item, names, words: new Set([...names, ...wordsOf(more)]), isPlain };
  });
  const vocabulary = new Map<string, number>();
  for (const { words } of entries) {
    for (const word of words) vocabulary.set(word, (vocabulary.get(word) ?? 0) + 1);
  }

  const isKnown = (word: string) =>
    vocabulary.has(word) || [...vocabulary.keys()].some((known) => known.startsWith(word));

  /** The nearest known word; of several equally near ones the most frequent. */
  function corrected(word: string): string {
    if (word.length < 4 || isKnown(word)) return word;
    const allowed = word.length < 7 ? 1 : 2;
    const near = [...vocabulary]
      .map(([known, count]) => ({ known, count, distance: slips(word, known, allowed) }))
      .filter(({ distance }) => distance <= allowed)
      .sort((a, b) => a.distance - b.distance || b.count - a.count);
    return near[0]?.known ?? word;
  }

  /** 0 for no match. What a name is about comes last or first: skimmed milk is milk, tea without milk is not. */
  function weight({ names, words }: Entry<Item>, word: string): number {
    const place = names.indexOf(word);
    const joint = names.findIndex((name) => joints.has(name));
    const subject = joint > 0 ? joint : names.length;
    if (place >= 0 && place < subject) return place === subject - 1 ? 10 : 9 - Math.min(place, 2);
    if (place >= 0) return 6;
    if (words.has(word)) return 5;
    const beginning = names.findIndex((name) => name.startsWith(word));
    if (beginning >= 0) return 4 - Math.min(beginning, 2) / 2;
    return [...words].some((known) => known.startsWith(word)) ? 2 : 0;
  }

  return (query: string): { found: Found<Item>[]; explanation: Explanation } => {
    const typed = wordsOf(query);
    const used = typed.map(corrected);
    const isChanged = used.some((word, index) => word !== typed[index]);
    const wanted = used.some((word) => !commonWords.has(word))
      ? used.filter((word) => !commonWords.has(word))
      : used;

    const ranked = entries
      .map((entry) => {
        const weights = wanted.map((word) => weight(entry, word));
        return {
          item: entry.item,
          missingWords: wanted.filter((_, index) => weights[index] === 0),
          score:
            weights.reduce((sum, value) => sum + value, 0) -
            entry.names.length / 10 +
            (entry.isPlain ? 1.2 : 0),
        };
      })
      .filter(({ missingWords }) => missingWords.length < wanted.length)
      .sort((a, b) => a.missingWords.length - b.missingWords.length || b.score - a.score);
    // The next best thing is worth a look only when nothing has every word.
    const fewest = ranked[0]?.missingWords.length;

    return {
      found: ranked
        .filter(({ missingWords }) => missingWords.length === fewest)
        .map(({ item, missingWords }) => ({ item, missingWords })),
      explanation: {
        userRawSearchTerms: query,
        usedSearchTerms: isChanged ? used.join(' ') : query,
        changedSearchTerms: isChanged,
      },
    };
  };
}

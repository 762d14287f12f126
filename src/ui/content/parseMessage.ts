export const SEGMENT_RAW = 'raw';
export const SEGMENT_URL = 'url';

/** `at` is where the segment begins. */
export type MessageSegment = { at: number; text: string } & (
  | { type: typeof SEGMENT_RAW }
  | { type: typeof SEGMENT_URL; url: string }
);

// Without "https" or "www" only endings that no sentence produces ("yes.so" is no address).
const address =
  /(?<![\w@./-])(?:(?:https?:\/\/|www\.)[^\s<>"]+|(?:[a-z\d-]+\.)+(?:com|org|net|uk|ie)(?![\w@-]|\.\w)(?:[/?#][^\s<>"]*)?)/gi;

const isBalanced = (text: string) => text.split('(').length >= text.split(')').length;

/** Ends an address before the punctuation of the sentence around it. */
const trimEnd = (found: string): string => {
  let end = found.length;
  while (/[.,:;!?'’”]/.test(found[end - 1]) || (found[end - 1] === ')' && !isBalanced(found.slice(0, end)))) {
    end -= 1;
  }
  return found.slice(0, end);
};

/** Cuts a text into web addresses and what stands between them. */
export const parseMessage = (message: string): MessageSegment[] => {
  const segments: MessageSegment[] = [];
  let position = 0;
  const addRaw = (end: number) => {
    if (end > position) {
      segments.push({ type: SEGMENT_RAW, at: position, text: message.slice(position, end) });
    }
  };
  for (const { 0: found, index } of message.matchAll(address)) {
    const text = trimEnd(found);
    addRaw(index);
    segments.push({
      type: SEGMENT_URL,
      at: index,
      text,
      url: /^https?:/i.test(text) ? text : `https://${text}`,
    });
    position = index + text.length;
  }
  addRaw(message.length);
  return segments;
};

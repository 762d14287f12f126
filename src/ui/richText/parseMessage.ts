export const SEGMENT_RAW = 'raw';
export const SEGMENT_URL = 'url';

/** `at` is where the segment begins. */
type MessageSegment = { at: number; text: string } & (
  | { type: typeof SEGMENT_RAW }
  | { type: typeof SEGMENT_URL; url: string }
);

// Without "https" or "www" only endings that no sentence produces ("yes.so" is no address).
const address =
  /(?<![\w@./-])(?:(?:https?:\/\/|www\.)[^\s<>"]+|(?:[a-z\d-]+\.)+(?:com|org|net|uk|ie)(?![\w@-]|\.\w)(?:[/?#][^\s<>"]*)?)/gi;

const count = (text: string, part: string) => text.split(part).length - 1;

/** Ends an address before the punctuation of the sentence around it. */
const trimEnd = (found: string): string => {
  let end = found.length;
  let unopened = count(found, ')') - count(found, '(');
  for (;;) {
    const last = found.charAt(end - 1);
    if (last === ')' && unopened > 0) unopened -= 1;
    else if (!/[.,:;!?'’”]/.test(last)) return found.slice(0, end);
    end -= 1;
  }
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

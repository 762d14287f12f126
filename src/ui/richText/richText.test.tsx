/*
 * Checks the way of a text from bracketed markup or HTML to blocks, links and presses. The tables
 * compare whole results: layOut parses the HTML, lays it out and writes the blocks as short
 * strings, so a wrong tag, split or link shows in one comparison. The later tests render RichText
 * through show, which clears the mocks first, and then look at what is on screen or at which of
 * openURL and systemAlert a press has called.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderInScreen, settle } from '@tests/harness';
import { openURL } from '@/navigation/links/openURL';
import { systemAlert } from '@/platform/system/systemAlert';
import { escapeHtml } from './escapeHtml';
import { isURLExternal } from './isURLExternal';
import { parseHtml } from './parseHtml';
import { RichText, type RichTextProps } from './RichText';
import { stripUbb } from './stripUbb';
import { type Block, toBlocks } from './textBlocks';
import { transformUbbToHTML } from './transformUbbToHTML';

jest.mock('@/navigation/links/openURL', () => ({ openURL: jest.fn() }));

// Open tags are closed in the fixed order p, strong, u, em, whatever order they were opened in, so
// the second case expects crossed tags. Capital letters and unknown words in brackets stay as
// written.
test.each([
  ['[b]word', '<strong>word</strong>', 'word'],
  ['[r][b]word', '<p><strong>word</p></strong>', 'word'],
  ['[r]a[/r][r]b[/r]', '<p>a</p><p>b</p>', 'a b '],
  ['[B]x[/B] [sic]', '[B]x[/B] [sic]', '[B]x[/B] [sic]'],
  ['a<div></div>[i]b[/i][u]c[/u]', 'a<div>&nbsp;</div><em>b</em><u>c</u>', 'abc'],
])('%s is %s', (text, html, stripped) => {
  expect(transformUbbToHTML(text)).toBe(html);
  expect(stripUbb(text)).toBe(stripped);
});

/** Blocks as short texts: "p: plain |strong+em: bold italic |<link> its text". */
const outline = (blocks: readonly Block[]): unknown[] =>
  blocks.map((block) =>
    'entries' in block
      ? block.entries.map(({ marker = '', blocks: inner }) => [marker, ...outline(inner)])
      : `${block.tag}: ${block.runs
          .map(({ text, tags, link }) =>
            [link && `<${link.href}>`, tags.join('+'), text].filter(Boolean).join(' '),
          )
          .join('|')}`,
  );
const layOut = (html: string, isLinkified = false) => outline(toBlocks(parseHtml(html), isLinkified));

// The fifth case loses its whole first paragraph because a span stands directly in it, while the
// sixth keeps a span that has no element around it. A non-breaking space counts as text, so the
// block that holds one stays.
test.each([
  ['<p>One</p>\n\n<p>Two\nlines<br />\nand more</p>', ['p: One', 'p: Two\nlines|\n|and more']],
  ['<p><strong>Hi</p></strong> you', ['p: strong Hi', 'div: you']],
  ['<b>a<i>b</b>c</i>', ['div: strong a|strong+em b|em c']],
  ['<p>Hello <p>there</p> you</p>', ['p: Hello', 'p: there', 'div: you']],
  ['<p>a <span>b</span></p><p>c</p>', ['p: c']],
  ['<span>a</span> b', ['div: a| b']],
  ['<table><tr><td>Egg</td><td>1</td></tr></table>', ['div: Egg', 'div: 1']],
  [
    '<ol>\n<li>a</li>\n<li>b<ul><li>c</li></ul></li></ol>',
    [
      [
        ['1.', 'li: a'],
        ['2.', 'li: b', [['•', 'li: c']]],
      ],
    ],
  ],
  ['I &lt;3 soup &amp; &#163;5 &pound;6 &bogus;', ['div: I <3 soup & £5 £6 &bogus;']],
  ['5 < 6 <3 <<b>x', ['div: 5 < 6 <3 <|strong x']],
  ['a<script>alert("<b>")</script><!-- <p> --><img src=x onerror=alert(1)>b', ['div: a|b']],
  ['<div>\u00a0</div><p> </p>', ['div: \u00a0']],
  ["<a href='profiles/12'>@Ann</a>", ['div: <profiles/12> @Ann']],
])('%s', (html, blocks) => expect(layOut(html)).toEqual(blocks));

// In the second case the match ends in "(y))": two closing brackets against one opening leave one
// unopened, so just the last bracket goes back to the sentence. Text inside an existing link keeps
// that link's address, even if it reads like another.
test.each([
  ['See https://a.example/b?c=1&d.', 'See |<https://a.example/b?c=1&d> https://a.example/b?c=1&d|.'],
  ['(www.a.example/x_(y)) yes.so', '(|<https://www.a.example/x_(y)> www.a.example/x_(y)|) yes.so'],
  ['halvora.com, ann@halvora.com', '<https://halvora.com> halvora.com|, ann@halvora.com'],
  ['<a href="https://a.example">https://b.example</a>', '<https://a.example> https://b.example'],
  ['<a href=https://a.example/>x</a>', '<https://a.example/> x'],
])('addresses in %s become links', (html, runs) => expect(layOut(html, true)).toEqual([`div: ${runs}`]));

// Only the host decides for a full address, not a fragment or a name that merely ends alike. URL
// parsers read the backslash as a slash, so the host there is else.example.
test.each([
  ['profiles/123', false],
  ['profiles/12a', true],
  ['https://www.halvora.example/recipes', false],
  ['http://shop.halvora.example', false],
  ['https://nothalvora.example', true],
  ['https://else.example/#https://halvora.example', true],
  ['https://else.example\\.halvora.example', true],
  ['', true],
])('"%s" leads away: %s', (link, isExternal) => expect(isURLExternal(link)).toBe(isExternal));

test('no post can keep the app busy', () => {
  // trimEnd counts the brackets once and then only lowers the number, so the work grows in step
  // with the length; a new count for each bracket would make it quadratic.
  const brackets = ')'.repeat(200_000);
  expect(layOut(`www.a.example${brackets}`, true)).toEqual([
    `div: <https://www.a.example> www.a.example|${brackets}`,
  ]);
});

/**
 * The mocks are cleared before each render, so call counts and calls[0] belong to the latest show,
 * even when a test calls it twice.
 */
const show = (props: RichTextProps) => {
  jest.clearAllMocks();
  return renderInScreen(<RichText {...props} />).navigation;
};
const post = { text: '[b]Hi[/b] https://else.example', linkify: true };

test('a link that leads away from the club asks first where the screen wants it', () => {
  const { goToPage, switchToTab } = show({ ...post, warnOnExternalLinksPressed: true });
  fireEvent.press(screen.getByRole('link'));
  expect(openURL).not.toHaveBeenCalled();
  // Without an alert the empty object leaves the title undefined, and the next comparison fails
  // with a readable difference.
  const { title, buttons = [] } = jest.mocked(systemAlert).mock.calls[0]?.[0] ?? {};
  expect([title, ...buttons.map(({ text }) => text)]).toEqual(['Just so you know…', 'Yes', 'Cancel']);
  // Cancel is pressed before Yes, since openURL would already have been called after Yes and the
  // check would prove nothing.
  buttons[1]?.onPress?.();
  expect(openURL).not.toHaveBeenCalled();
  buttons[0]?.onPress?.();
  expect(openURL).toHaveBeenCalledWith('https://else.example', goToPage, switchToTab);
});

// The first case leads away but doesn't ask for the warning; the second asks for it but stays
// inside the app.
test.each([[post], [{ text: '<a href="profiles/7">@Ann</a>', warnOnExternalLinksPressed: true }]])(
  '%j opens its link at once',
  (props) => {
    show(props);
    fireEvent.press(screen.getByRole('link'));
    expect(openURL).toHaveBeenCalledTimes(1);
    expect(systemAlert).not.toHaveBeenCalled();
  },
);

test('a title is a heading, and escaped markup is shown as it was written', () => {
  show({ title: 'Soup', text: '<p>Hot</p>' });
  expect(screen.getByRole('header')).toHaveTextContent('Soup');
  show({ text: `Salt & 'pepper' <b>`, escape: true });
  expect(screen.getByText(`<p>Salt & 'pepper' <b></p>`)).toBeTruthy();
  expect(escapeHtml(`&'"<`)).toBe('&amp;&apos;&quot;&lt;');
});

// "&amp;lt;" must end as "&lt;": a second pass would turn it into "<". "constructor" is a property
// that plain objects inherit, and it must not pass for a character's name.
test('rare named characters are read too, and only once', async () => {
  const text = '&frac23; cup, Sm&oslash;r &amp;lt; &constructor;';
  renderInScreen(<RichText text={text} />);
  // The full table of names comes from a dynamic import that an effect starts, so the final text
  // appears only after the first render.
  await settle();
  expect(screen.getByText('⅔ cup, Smør &lt; &constructor;')).toBeTruthy();
});

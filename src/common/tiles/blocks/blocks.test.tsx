/*
 * Renders `BlockContent` with raw records and checks the text that comes out, then walks a
 * carousel by its arrows and dots. Odd records go in beside sound ones, so reading and drawing are
 * tested together.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderInScreen } from '@tests/harness';
import { BlockContent } from './BlockContent';

/**
 * The second entry has markup, which must take effect and not show up as text.
 */
const listItems = [{ listItem: 'Chop' }, { listItem: '<b>Stir</b>' }];

// Each case gives a name, the raw blocks and the expected text. Texts are joined in drawing order
// without spaces, and the `null` table cell adds nothing.
test.each([
  ['a numbered list', [{ _type: 'ListBlock', title: 'Soup', listType: 0, listItems }], 'Soup1Chop2Stir'],
  ['any other list', [{ _type: 'ListBlock', listType: 3, listItems }], '•Chop•Stir'],
  [
    'a block by the fields of its kind',
    [{ _type: 'ListBlock', listType: 'dots', listItems, rows: 'none', image: 'none' }],
    '•Chop•Stir',
  ],
  ['a list without entries', [{ _type: 'ListBlock', title: 'Soup' }], 'Soup'],
  [
    'a table',
    [
      {
        _type: 'TableBlock',
        rows: [
          ['Day', 'Steps'],
          [null, 900],
        ],
      },
    ],
    'DaySteps900',
  ],
  ['text without its picture', [{ _type: 'RichTextWithImageBlock', title: 'A', text: 'b' }], 'Ab'],
  [
    'what is sound among odd entries',
    [
      null,
      { _type: 'NewBlock', text: 'x' },
      { _type: 'TextBlock', text: {} },
      { _type: 'TextBlock', text: 'Hi' },
    ],
    'Hi',
  ],
])('draws %s', async (_, blocks, text) => {
  await renderInScreen(<BlockContent blockContent={blocks} />);
  expect(screen.root).toHaveTextContent(text);
});

test('a carousel’s arrows stop at its ends', async () => {
  // The pictures have no `src`, so `BlockImage` draws nothing; captions and dots are enough here.
  const imageCarousel = ['a', 'b', 'c'].map((id) => ({ image: { id }, caption: id }));
  await renderInScreen(
    <BlockContent blockContent={[{ _type: 'ImageWithCaptionCarouselBlock', imageCarousel }]} />,
  );
  expect(screen.getByLabelText('View previous image')).toBeDisabled();

  await fireEvent.press(screen.getByLabelText('View next image'));
  expect(screen.getByLabelText('View image 2')).toBeSelected();
  // Image 3 is index 2, so the next arrow then aims at 3, which equals the count, and is disabled.
  await fireEvent.press(screen.getByLabelText('View image 3'));
  expect(screen.getByLabelText('View next image')).toBeDisabled();
});

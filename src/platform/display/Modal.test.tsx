import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal as BareModal, Platform, Text } from 'react-native';
import { Modal } from './Modal';

jest.unmock('@/platform/display/modalTurns');

const drawn = () => screen.queryAllByText(/./).map(({ props }) => props.children);
/** Tells of a modal what iOS does. */
const hasGone = (index: number) =>
  fireEvent(screen.UNSAFE_getAllByType(BareModal)[index] as never, 'dismiss');

const draw = (question: boolean, sheet: boolean, notice: boolean) => (
  <>
    <Modal visible={sheet}>
      <Text>sheet</Text>
      <Modal visible={question}>
        <Text>question</Text>
      </Modal>
    </Modal>
    <Modal visible={notice}>
      <Text>notice</Text>
    </Modal>
  </>
);

test('on an iPhone a modal waits for those beside it, and for those in it to close', () => {
  jest.useFakeTimers();
  render(draw(true, true, true));
  if (Platform.OS === 'android') {
    expect(drawn()).toEqual(['sheet', 'question', 'notice']);
    return;
  }
  expect(drawn()).toEqual(['sheet', 'question']);
  screen.rerender(draw(false, false, false));
  expect(drawn()).toEqual(['sheet']);
  hasGone(1);
  expect(drawn()).toEqual([]);
  // Wanted again while it still closes.
  screen.rerender(draw(false, true, true));
  expect(drawn()).toEqual([]);
  hasGone(0);
  expect(drawn()).toEqual(['sheet']);

  // iOS tells nothing of one that was unmounted.
  screen.rerender(
    <Modal key="other">
      <Text>other</Text>
    </Modal>,
  );
  expect(drawn()).toEqual([]);
  act(() => jest.advanceTimersByTime(1000));
  expect(drawn()).toEqual(['other']);
});

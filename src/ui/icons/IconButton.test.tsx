import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { addErrorBreadcrumb } from '@/platform/reporting/crashReporter';
import { glyphCodes } from './glyphs';
import { IconButton } from './IconButton';

const glyph = () => {
  const text = screen.getByText(String.fromCharCode(glyphCodes.plus), { includeHiddenElements: true });
  return StyleSheet.flatten(text.props.style);
};

test('a size of 0 and an empty colour count as not given', () => {
  render(<IconButton icon="plus" iconSize={0} iconColor="" accessibilityLabel="Add" onPress={() => {}} />);
  expect(glyph()).toMatchObject({ fontSize: 32, color: '#000000' });
});

test('a small icon is a full-sized target, and its touches are on record', () => {
  render(<IconButton icon="plus" iconSize={12} accessibilityLabel="Add" onPress={() => {}} />);
  const button = screen.getByRole('button', { name: 'Add' });
  expect(12 + 2 * button.props.hitSlop).toBeGreaterThanOrEqual(44);
  fireEvent(button, 'pressOut');
  expect(addErrorBreadcrumb).toHaveBeenCalledWith('plus');
});

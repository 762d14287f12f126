import { render, screen } from '@testing-library/react-native';
import { Text, TextInput } from 'react-native';
import { capTextScale } from './textScale';

test('texts and inputs grow to one and a half times at most, unless they say otherwise', () => {
  capTextScale();
  render(
    <>
      <Text>plain</Text>
      <Text maxFontSizeMultiplier={1}>fixed</Text>
      <TextInput testID="input" />
    </>,
  );
  expect(screen.getByText('plain').props.maxFontSizeMultiplier).toBe(1.5);
  expect(screen.getByTestId('input').props.maxFontSizeMultiplier).toBe(1.5);
  expect(screen.getByText('fixed').props.maxFontSizeMultiplier).toBe(1);
});

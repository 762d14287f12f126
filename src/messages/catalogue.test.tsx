/*
 * Checks the catalogue from both sides: what `getMessage` and `hasMessage` give at run time, and
 * which calls the compiler accepts. The texts are the app's own, so rewording one of them can
 * break an expectation here.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { getMessage, hasMessage, type MessageKey } from './catalogue';

/**
 * The cast keeps the type at two values, so the key built from it below is checked against the
 * texts of both fields.
 */
const field = 'email' as 'email' | 'cardNumber';

test('messages take their parameters', () => {
  expect(getMessage('general.cta.next')).toBe('Next');
  expect(getMessage('validation.errors.zip.required', { POSTAL_CODE: () => 'eircode' })).toBe(
    'Please fill in your eircode',
  );
  expect(getMessage(`validation.errors.${field}.required`)).toBe('Please fill in your email address');
  expect(getMessage('general.zets.shortLabel', { ZETS: '1', HALF: '5' })).toBe('1½ Kivos');
});

// The first query finds the whole sentence, the second the element nested in it, which shows that
// the element was put back and not turned into a string.
test('elements among the parameters appear in the text', () => {
  const weight = <Text>12 st</Text>;
  render(<Text>{getMessage('general.post.createdDate', { DATE: weight })}</Text>);
  expect(screen.getByText('Posted 12 st')).toBeTruthy();
  expect(screen.getByText('12 st')).toBeTruthy();
});

test('a key without text, and a text that fails, show the key and say why', () => {
  const log = jest.spyOn(console, 'log').mockImplementation(() => {});
  expect(hasMessage('general.nothing')).toBe(false);
  // An inherited property name such as `toString` must not pass for a key.
  expect(hasMessage('toString')).toBe(false);
  expect(getMessage('general.nothing' as MessageKey)).toBe('general.nothing');
  const likes = 'general.post.like.labelSentence';
  // The cast to any `MessageKey` lets the call compile without `TOTAL_LIKES`. The missing count
  // then fails the message, although null chooses a case of its own.
  expect(getMessage(likes as MessageKey, { LAST_LIKED_USER: null })).toBe(likes);
  expect(log).toHaveBeenLastCalledWith(
    "Error getting locale message: Can't apply offset:1 to argument `TOTAL_LIKES` with non-numerical value undefined.",
  );
});

test('misspelt keys and missing parameters do not compile', () => {
  const wrong = (rule: string) => [
    // @ts-expect-error
    getMessage('general.cta.nxt'),
    // @ts-expect-error not every rule has a text
    getMessage(`validation.errors.email.${rule}`),
    // @ts-expect-error POSTAL_CODE is printed
    getMessage('validation.errors.zip.required'),
    // @ts-expect-error LAST_LIKED_USER is printed in one case
    getMessage('general.post.like.labelSentence', { TOTAL_LIKES: 1 }),
  ];
  expect(wrong).toBeDefined();
  // What a text only chooses by, or has a case for, may be left out.
  expect(getMessage('medicalCheck.greeting')).toBe('Nice to meet you!');
  expect(getMessage('general.measureUnit.weight.kilogram.abbreviation')).toBe('kgs');
});

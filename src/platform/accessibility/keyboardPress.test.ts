/** @jest-environment jsdom */
import { pressByKeyboard } from './keyboardPress.web';

beforeAll(pressByKeyboard);

test.each([
  ['<div role="checkbox" tabindex="0">', ' ', true],
  ['<div role="link" tabindex="0">', 'Enter', true],
  ['<div role="link" tabindex="0">', ' ', false],
  ['<div role="tab" aria-disabled="true" tabindex="0">', ' ', false],
  ['<button role="button">', 'Enter', false],
  ['<a role="link" href="#x">', 'Enter', false],
])('%s is pressed by "%s": %s', (html, key, isPressed) => {
  document.body.innerHTML = html;
  const element = document.body.firstElementChild as HTMLElement;
  const onClick = jest.fn();
  element.addEventListener('click', onClick);
  for (const repeat of [false, true]) {
    element.dispatchEvent(new KeyboardEvent('keydown', { key, repeat, bubbles: true, cancelable: true }));
  }
  expect(onClick).toHaveBeenCalledTimes(isPressed ? 1 : 0);
});

import { Alert, AppState } from 'react-native';
import { isAndroid } from './platformFlags';
import { isAlertOpen, systemAlert } from './systemAlert';

jest.unmock('@/platform/system/systemAlert');

const show = () => {
  const onPress = jest.fn();
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue(undefined);
  systemAlert({ title: 'Question', buttons: [{ text: 'OK', onPress }] });
  const [, , buttons, options] = alert.mock.lastCall ?? [];
  return { onPress, press: () => buttons?.[0]?.onPress?.(), dismiss: () => options?.onDismiss?.() };
};

test('an alert is open until it is answered or closed, also when others came after it', () => {
  const first = show();
  const second = show();
  // Android has closed the first one by then.
  if (isAndroid) first.dismiss();
  expect(isAlertOpen()).toBe(true);
  second.press();
  expect(second.onPress).toHaveBeenCalledTimes(1);
  expect(isAlertOpen()).toBe(!isAndroid);
  first.press();
  expect(isAlertOpen()).toBe(false);
});

test('an alert that Android loses in the background holds back no other', () => {
  AppState.currentState = 'background';
  show();
  expect(isAlertOpen()).toBe(!isAndroid);
});

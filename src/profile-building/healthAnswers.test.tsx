import { fireEvent, screen } from '@testing-library/react-native';
import { renderInScreen } from '@tests/harness';
import type { ReactElement } from 'react';
import { addErrorBreadcrumb } from '@/platform/reporting/crashReporter';
import { WeighInEmotion } from '@/weighin/weekly/mood/WeighInEmotion';
import { PregnantConfirmationContainer } from '@/weighin/weekly/pregnant/PregnantConfirmation';
import { BuildProfileHealth } from './build/steps/BuildProfileHealth';
import { RejoinHealth } from './rejoin/steps/RejoinHealth';
import { YES } from './rejoin/values';

const formOf = (values: object) => ({ values, errors: {}, touched: {}, setFieldValue: jest.fn() }) as never;
const allYes = { healthEatingDisorder: YES, healthMedicalDiagnosis: YES, healthPregnant: YES };
const moodField = { input: { value: '', onChange: jest.fn() } } as never as Parameters<
  typeof WeighInEmotion
>[0];

test.each<[string, () => ReactElement]>([
  ['medical conditions', () => <BuildProfileHealth formState={formOf({ medical: 'None' })} />],
  ['a rejoiner’s health', () => <RejoinHealth formState={formOf(allYes)} isFemale />],
  ['the mood', () => <WeighInEmotion {...moodField} />],
  ['a pregnancy', () => <PregnantConfirmationContainer />],
])('what is pressed tells crash reports nothing of %s', (_what, draw) => {
  renderInScreen(draw());
  const roles = ['button', 'link', 'radio', 'checkbox'] as const;
  const pressable = roles.flatMap((role) => screen.queryAllByRole(role));
  for (const each of pressable) fireEvent(each, 'pressOut');
  const told = jest.mocked(addErrorBreadcrumb).mock.calls.map(([message]) => message);
  expect([...new Set(told)]).toEqual(['']);
});

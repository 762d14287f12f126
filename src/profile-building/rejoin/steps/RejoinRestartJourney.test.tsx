import { fireEvent, screen } from '@testing-library/react-native';
import { holdTime, openApp, settle } from '@tests/harness';
import { useSchemaForm } from '@/forms/stepper/useSchemaForm';
import type { Write } from '@/ui/loading/useWrite';
import { initialRejoinValues, type RejoinValues } from '../values';
import { RejoinRestartJourney } from './RejoinRestartJourney';

const memberDetails = { weightUnit: 0, heightUnit: 0, numberOfWeighIns: 0 } as const;

const onCancel = jest.fn();

const Step = ({ ending }: { ending: Pick<Write, 'status' | 'mustWait'> }) => {
  const formState = useSchemaForm<RejoinValues>({
    initialValues: initialRejoinValues({} as never),
    onSubmit: () => {},
  });
  return (
    <RejoinRestartJourney
      memberLapsedLessThan4Weeks
      formState={formState}
      memberDetails={memberDetails}
      ending={ending}
      onCancel={onCancel}
    />
  );
};

test.each([
  ['open', true, ''],
  ['closed', false, 'plannerBanner.syncFailed'],
])(
  'an overdue ending frees the question; it fails with the question %s: banner "%s"',
  async (_, isOpen, banner) => {
    const { store, render } = openApp();
    holdTime();
    const { rerender } = render(<Step ending={{ status: 'idle', mustWait: false }} />);
    fireEvent.press(screen.getAllByText('Continue')[0] as never);
    fireEvent.press(screen.getByText('Yes, continue'));
    await settle();
    const cancel = () => fireEvent.press(screen.getByText('Cancel'));

    rerender(<Step ending={{ status: 'pending', mustWait: true }} />);
    cancel();
    expect(screen.getByText('Yes, continue')).toBeTruthy();
    rerender(<Step ending={{ status: 'pending', mustWait: false }} />);
    if (!isOpen) cancel();
    rerender(<Step ending={{ status: 'failed', mustWait: false }} />);
    expect([
      screen.queryByText(/something went wrong/) !== null,
      store.getState().plannerNative.bannerInfo.localeId,
    ]).toEqual([isOpen, banner]);
  },
);

import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch } from '@/store/hooks';
import { tellFailure } from '@/ui/banner/bannerActions';
import { LocaleText } from '@/ui/controls/LocaleText';
import type { Write } from '@/ui/loading/useWrite';
import type { MemberDetails, StepProps } from '../values';
import { ConfirmationModal, type JourneyChoice } from './ConfirmationModal';
import { ContinueJourneyPanel, RestartJourneyPanel } from './panels';
import { RejoinStep, stepStyles } from './RejoinStep';

type Props = StepProps & {
  memberDetails: MemberDetails;
  memberLapsedLessThan4Weeks: boolean;
  ending: Pick<Write, 'status' | 'mustWait'>;
  /** For an ending that is still under way. */
  onCancel: () => void;
};

/** One dialog serves both choices and stays until the ending is through, so that never both are confirmed. */
export const RejoinRestartJourney = ({
  formState,
  memberDetails,
  memberLapsedLessThan4Weeks,
  ending,
  onCancel,
}: Props) => {
  const dispatch = useAppDispatch();
  const [choice, setChoice] = useState<JourneyChoice>();
  const isConfirmed = choice !== undefined && formState.values[`${choice}Confirmed`];

  const confirm = (confirmed: JourneyChoice) => {
    void formState.setFieldValue(`${confirmed}Confirmed`, true);
    void formState.handleSubmit();
  };
  const cancel = () => {
    onCancel();
    if (isConfirmed) void formState.setFieldValue(`${choice}Confirmed`, false);
    setChoice(undefined);
  };

  // Its text is in the dialog, which may have been closed on an overdue ending.
  const tellUnseen = useEffectEvent(() => {
    if (!isConfirmed) dispatch(tellFailure());
  });
  useEffect(() => {
    if (ending.status === 'failed') tellUnseen();
  }, [ending.status]);

  const panel = { formState, memberDetails };
  return (
    <RejoinStep>
      {memberLapsedLessThan4Weeks && (
        <>
          <LocaleText id="rejoinRestartJourney.description" style={stepStyles.centred} />
          <ContinueJourneyPanel {...panel} onContinue={() => setChoice('continueJourney')} />
          <LocaleText id="rejoinRestartJourney.or" style={stepStyles.centred} />
        </>
      )}
      <RestartJourneyPanel {...panel} onContinue={() => setChoice('restartJourney')} />
      <ConfirmationModal
        choice={ending.status === 'done' ? undefined : choice}
        isRunning={ending.status === 'pending'}
        mustWait={ending.mustWait}
        showFormSubmissionError={isConfirmed && ending.status === 'failed'}
        onCancel={cancel}
        onConfirm={confirm}
      />
    </RejoinStep>
  );
};

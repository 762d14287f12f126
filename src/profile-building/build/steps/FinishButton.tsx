import { getMessage } from '@/messages/catalogue';
import type { BuildProfileValues, StepProps } from '../values';
import { NextButton, SaveFailure } from './Question';

/** The sending of the whole profile. */
export type Finish = {
  run: (values: BuildProfileValues) => void;
  isRunning: boolean;
  mustWait: boolean;
  hasFailed: boolean;
};

export type LastStepProps = StepProps & { isGroupMember: boolean; finish: Finish };

type Props = { finish: Finish; onPress: () => void; testID: string };

export const FinishButton = ({ finish, ...button }: Props) => (
  <>
    {finish.hasFailed && <SaveFailure />}
    <NextButton {...button} text={getMessage('buildProfile.finishButton')} isRunning={finish.isRunning} />
  </>
);

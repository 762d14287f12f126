import { LocaleText } from '@/ui/controls/LocaleText';
import { type MemberDetails, rejoinFields, type StepProps } from '../values';
import { RejoinHeightPicker, RejoinWeightPicker, WhyWeAsk } from './pickers';
import { ContinueButton, RejoinStep, stepStyles } from './RejoinStep';

type Props = StepProps & Pick<MemberDetails, 'weightUnit' | 'heightUnit'>;

export const RejoinWeightAndHeight = ({ formState, weightUnit, heightUnit }: Props) => (
  <RejoinStep subject="weightAndHeight">
    <LocaleText id="rejoiningMember.weightAndHeight.weightPickerLabel" style={stepStyles.label} />
    <RejoinWeightPicker
      formState={formState}
      formFieldName={rejoinFields.CURRENT_WEIGHT}
      weightUnit={weightUnit}
    />
    <WhyWeAsk subject="rejoiningMember.weightAndHeight" />
    <LocaleText id="rejoiningMember.weightAndHeight.heightPickerLabel" style={stepStyles.label} />
    <RejoinHeightPicker
      formState={formState}
      formFieldName={rejoinFields.CURRENT_HEIGHT}
      heightUnit={heightUnit}
    />
    <WhyWeAsk subject="rejoiningMember.weightAndHeight" />
    <ContinueButton formState={formState} disabled={!formState.isValid} />
  </RejoinStep>
);

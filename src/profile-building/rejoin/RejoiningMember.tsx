import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RejoiningMemberScreenNames } from '@/analytics/recordingScreenNames';
import { FormStep } from '@/forms/stepper/FormStep';
import { FormStepper } from '@/forms/stepper/FormStepper';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { PageHeaderButtonType } from '@/ui/header/pageHeaderTypes';
import type { Write } from '@/ui/loading/useWrite';
import { appTheme } from '@/ui/theme/appTheme';
import { getRejoiningMemberValidationSchema } from './schemas';
import { RejoinContactDetails } from './steps/RejoinContactDetails';
import { RejoinHealth } from './steps/RejoinHealth';
import { RejoinIntro } from './steps/RejoinIntro';
import { RejoinRestartJourney } from './steps/RejoinRestartJourney';
import { RejoinWeightAndHeight } from './steps/RejoinWeightAndHeight';
import {
  type ContactDetails,
  initialRejoinValues,
  type MemberDetails,
  type RejoinValues,
  type StepProps,
} from './values';

type RejoiningMemberProps = {
  isFemale: boolean;
  memberLapsedLessThan4Weeks: boolean;
  contactDetails: ContactDetails;
  memberDetails: MemberDetails;
  ending: Pick<Write<[RejoinValues]>, 'run' | 'status' | 'mustWait'>;
  onCancel: () => void;
};

const step = (draw: (formState: StepProps['formState']) => ReactNode) => (
  <FormStep>{({ schemaFormProps }) => draw(schemaFormProps as unknown as StepProps['formState'])}</FormStep>
);

/** Only goes forward, and saves nothing before its end. */
export const RejoiningMember = ({
  isFemale,
  memberLapsedLessThan4Weeks,
  contactDetails,
  memberDetails,
  ending,
  onCancel,
}: RejoiningMemberProps) => {
  const { goBack } = useLocaleAndNavigation();
  return (
    <View style={styles.page}>
      <FormStepper
        index={0}
        initialValues={initialRejoinValues(contactDetails, memberDetails.height)}
        schema={getRejoiningMemberValidationSchema}
        isFemale={isFemale}
        routes={RejoiningMemberScreenNames}
        pageHeaderButtonType={PageHeaderButtonType.CROSS}
        onLeftButtonPress={() => {
          if (!ending.mustWait && ending.status !== 'done') goBack();
        }}
        updateProgress={(values, _actions, isLast) => {
          if (isLast && ending.status !== 'done') ending.run(values);
        }}
      >
        {step((formState) => (
          <RejoinIntro formState={formState} memberLapsedLessThan4Weeks={memberLapsedLessThan4Weeks} />
        ))}
        {step((formState) => (
          <RejoinHealth formState={formState} isFemale={isFemale} />
        ))}
        {step((formState) => (
          <RejoinWeightAndHeight
            formState={formState}
            weightUnit={memberDetails.weightUnit}
            heightUnit={memberDetails.heightUnit}
          />
        ))}
        {step((formState) => (
          <RejoinContactDetails formState={formState} />
        ))}
        {step((formState) => (
          <RejoinRestartJourney
            formState={formState}
            memberDetails={memberDetails}
            memberLapsedLessThan4Weeks={memberLapsedLessThan4Weeks}
            ending={ending}
            onCancel={onCancel}
          />
        ))}
      </FormStepper>
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: appTheme.colors.primaryLight100 } });

import { StyleSheet, View } from 'react-native';
import { phoneEntry } from '@/forms/tables/phoneNumbers';
import { getMessage } from '@/messages/catalogue';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { LocaleText } from '@/ui/controls/LocaleText';
import { testIds } from '@/ui/testIds';
import { size } from '@/ui/theme/size';
import type { StepProps } from '../values';
import { AddressInputFields } from './AddressInputFields';
import { ContactField } from './ContactField';
import { ContinueButton, RejoinStep, stepStyles } from './RejoinStep';

type HeadedProps = Omit<Parameters<typeof ContactField>[0], 'label'> & {
  field: 'firstName' | 'lastName' | 'phoneNumber';
};

const HeadedField = (props: HeadedProps) => {
  const id = `rejoiningMember.contactDetails.${props.field}` as const;
  return (
    <>
      <LocaleText id={id} style={stepStyles.label} />
      <ContactField {...props} useLabelAsPlaceholder label={getMessage(id)} />
    </>
  );
};

export const RejoinContactDetails = ({ formState }: StepProps) => {
  const { country } = formState.values;
  return (
    <RejoinStep subject="contactDetails">
      <View ref={maskSensitiveView} collapsable={false} style={styles.fields}>
        <HeadedField formState={formState} field="firstName" autoCapitalize="words" />
        <HeadedField formState={formState} field="lastName" autoCapitalize="words" />
        <AddressInputFields formState={formState} />
        <HeadedField
          key={country}
          formState={formState}
          field="phoneNumber"
          testID={testIds.PHONE_NUMBER_FIELD}
          {...phoneEntry(country)}
        />
      </View>
      <ContinueButton formState={formState} />
    </RejoinStep>
  );
};

const styles = StyleSheet.create({ fields: { gap: size(2) } });

import { View } from 'react-native';
import { FormValueProvider } from '@/forms/fields/FormValueProvider';
import type { BoundFormProps } from '@/forms/state/enhancedFormBinder';
import { Emphasis, Heading, Paragraph } from '../pageTexts';
import { ContactUsMessageInput } from './ContactUsMessageInput';
import { ContactUsPersonalInfoFormPanel } from './ContactUsPersonalInfoFormPanel';
import { ContactUsSubjectChoice } from './ContactUsSubjectChoice';
import { contactFormFields } from './contactForm';
import { useGetContactReasons } from './useGetContactReasons';

export type EmailUsPanelProps = Pick<BoundFormProps, 'handleSubmit' | 'submitSucceeded' | 'submitFailed'> & {
  isLoggedIn: boolean;
};

const subject = [contactFormFields.REASON_FOR_CONTACTING];

const NotSubmitted = ({ isLoggedIn, handleSubmit, submitFailed }: EmailUsPanelProps) => {
  const { data, ...load } = useGetContactReasons(isLoggedIn);
  return (
    <>
      <Paragraph>
        <Emphasis id="contactUsForm.emailUs.descriptionBold" />
        <Paragraph id="contactUsForm.emailUs.description" />
      </Paragraph>
      <ContactUsSubjectChoice fetchedContactReasons={data} {...load} />
      <FormValueProvider fields={subject}>
        <ContactUsPersonalInfoFormPanel isLoggedIn={isLoggedIn} />
      </FormValueProvider>
      <FormValueProvider fields={subject}>
        <ContactUsMessageInput fetchedContactReasons={data} {...{ isLoggedIn, handleSubmit, submitFailed }} />
      </FormValueProvider>
    </>
  );
};

const SubmitSuccess = () => (
  <View accessible accessibilityRole="alert" accessibilityLiveRegion="polite">
    <Heading id="contactUsForm.thankYou" />
    <Paragraph id="contactUsForm.successMessage" />
  </View>
);

export const EmailUsPanel = (props: EmailUsPanelProps) =>
  props.submitSucceeded ? <SubmitSuccess /> : <NotSubmitted {...props} />;

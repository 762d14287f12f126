import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { screenIds } from '@/config/screenIds';
import { ConnectedFormErrorMessages } from '@/forms/fields/ConnectedFormErrorMessages';
import { EnhancedField } from '@/forms/fields/EnhancedField';
import { fieldBox } from '@/forms/fields/fieldBox';
import { TextArea, type TextAreaProps } from '@/forms/fields/TextArea';
import type { FormValues } from '@/forms/rules/types';
import { useFormName } from '@/forms/state/FormContext';
import { useMending } from '@/forms/state/useMending';
import { getMessage } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useAppSelector } from '@/store/hooks';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { useWrite } from '@/ui/loading/useWrite';
import { TextLink } from '@/ui/richText/TextLink';
import { testIds } from '@/ui/testIds';
import { size } from '@/ui/theme/size';
import { ErrorText } from '../ErrorText';
import { Paragraph } from '../pageTexts';
import { contactFormFields } from './contactForm';
import { type ContactReason, needsDataSharing } from './contactReasons';

const field = contactFormFields.MESSAGE;
const fields = [field];

const MessageArea = (props: TextAreaProps) => (
  <TextArea {...props} multiline style={[styles.area, props.meta?.invalid && fieldBox.wrong]} />
);

type SharingProps = { reasonForContact: unknown; fetchedContactReasons: ContactReason[] };

const ThirdPartyDataSharing = ({ reasonForContact, fetchedContactReasons }: SharingProps) =>
  needsDataSharing(fetchedContactReasons, reasonForContact) && (
    <Paragraph id="contactUsForm.thirdPartyConsent" />
  );

const PrivacyLine = () => {
  const { goToPage } = useLocaleAndNavigation();
  return (
    <Paragraph id="contactUsForm.privacy">
      <TextLink
        onPress={() => goToPage(screenIds.PRIVACY_POLICY, { passProps: { reloadHomeContent: false } })}
      >
        <Text style={styles.link}>{getMessage('contactUsForm.privacyButton')}</Text>
      </TextLink>
      {getMessage('contactUsForm.dot')}
    </Paragraph>
  );
};

type ContactUsMessageInputProps = {
  formValues?: FormValues;
  fetchedContactReasons: ContactReason[];
  isLoggedIn: boolean;
  handleSubmit: () => Promise<unknown>;
  submitFailed: boolean;
  charLimit?: number;
  onInputFocus?: () => void;
};

export const ContactUsMessageInput = ({
  formValues,
  fetchedContactReasons,
  isLoggedIn,
  handleSubmit,
  submitFailed,
  charLimit = 25000,
  onInputFocus,
}: ContactUsMessageInputProps) => {
  const form = useFormName();
  const mend = useMending();
  const send = useWrite(handleSubmit, { failure: 'shownByScreen' });
  // By the button, the fields above may be out of sight.
  const hasFaultsAbove = useAppSelector(({ enhancedForm }) =>
    Object.keys(enhancedForm.validation[form]?.errors ?? {}).some((name) => name !== field),
  );
  const failure = hasFaultsAbove && !isLoggedIn ? 'checkDetails' : submitFailed && 'notSent';
  const reasonForContact = formValues?.reasonForContact;
  if (!reasonForContact) return null;
  return (
    <>
      <View>
        <EnhancedField
          name={field}
          component={MessageArea}
          placeholder={getMessage('contactUsForm.form.typeYourMessage')}
          charLimit={charLimit}
          testID={testIds.CONTACT_US_MESSAGE}
          onInputFocus={onInputFocus}
          onChange={() => mend(field)}
        />
        <ConnectedFormErrorMessages fields={fields} />
      </View>
      <ThirdPartyDataSharing {...{ reasonForContact, fetchedContactReasons }} />
      {!isLoggedIn && <PrivacyLine />}
      {failure && !send.isPending && <ErrorText text={getMessage(`contactUsForm.form.errors.${failure}`)} />}
      <ActionButton
        type="primary"
        text={getMessage('contactUsForm.form.submit')}
        testID={testIds.CONTACT_US_SEND_BUTTON}
        useReachable
        isRunning={send.isPending}
        onPress={() => {
          Keyboard.dismiss();
          send.run();
        }}
      />
    </>
  );
};

const styles = StyleSheet.create({
  area: { marginTop: 0, padding: size(3) },
  link: { textDecorationLine: 'underline' },
});

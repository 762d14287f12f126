import { StyleSheet, View } from 'react-native';
import { ConnectedFormErrorMessages } from '@/forms/fields/ConnectedFormErrorMessages';
import { ClearableDropdown } from '@/forms/fields/dropdown/ClearableDropdown';
import { EnhancedField } from '@/forms/fields/EnhancedField';
import { getMessage } from '@/messages/catalogue';
import { isAndroid } from '@/platform/system/platformFlags';
import { TextButton } from '@/ui/buttons/TextButton';
import { ErrorLine } from '@/ui/controls/ErrorLine';
import { Spinner } from '@/ui/loading/Spinner';
import { size } from '@/ui/theme/size';
import { contactFormFields } from './contactForm';
import type { ContactReason } from './contactReasons';

type ContactUsSubjectChoiceProps = {
  fetchedContactReasons: ContactReason[];
  loading: boolean;
  error: boolean;
  retry: () => void;
  focusTextInput?: (isRetailerRange: boolean) => void;
};

const field = contactFormFields.REASON_FOR_CONTACTING;
const fields = [field];

export const ContactUsSubjectChoice = ({
  fetchedContactReasons,
  loading,
  error,
  retry,
  focusTextInput,
}: ContactUsSubjectChoiceProps) => {
  if (loading) return <Spinner containerStyle={styles.waiting} />;
  if (error) {
    return (
      <>
        <ErrorLine>{getMessage('contactUsForm.emailUs.categoriesNotAvailableError')}</ErrorLine>
        <TextButton type="secondary" text={getMessage('searchResults.tryAgain')} onPress={retry} />
      </>
    );
  }
  return (
    <View>
      {fetchedContactReasons.length > 0 && (
        <EnhancedField
          name={field}
          component={ClearableDropdown}
          label={getMessage('contactUsForm.form.subject')}
          pickerTitle={getMessage('contactUsForm.picker.title')}
          pickerData={fetchedContactReasons}
          showAsModal={isAndroid}
          focusTextInput={focusTextInput}
        />
      )}
      <ConnectedFormErrorMessages fields={fields} />
    </View>
  );
};

const styles = StyleSheet.create({ waiting: { height: size(14) } });

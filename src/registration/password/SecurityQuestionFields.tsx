import { StyleSheet } from 'react-native';
import { useFormValues } from '@/forms/fields/FormValueProvider';
import { createSimpleRequiredValidation } from '@/forms/rules/createSimpleRequiredValidation';
import { passwordAndConfirm, securityAnswer } from '@/forms/rules/validationRules';
import { clearValidation } from '@/forms/state/enhancedFormActionTypes';
import { useFormName } from '@/forms/state/FormContext';
import { resetFormSection } from '@/forms/state/formState';
import { userDetailFields } from '@/forms/tables/formFieldNames';
import { getMessage } from '@/messages/catalogue';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { Loaded } from '@/ui/loading/Loaded';
import { useLoad } from '@/ui/loading/useLoad';
import { useTimelyLoad } from '@/ui/loading/useTimelyLoad';
import { testIds } from '@/ui/testIds';
import { size } from '@/ui/theme/size';
import { DropdownField } from '../controls/DropdownField';
import { EntryField } from '../controls/EntryField';
import type { DetailsTexts } from '../controls/Greeting';
import { Heading } from '../controls/Heading';
import { getSecurityQuestions } from '../securityQuestionActions';

const { SECURITY_QUESTION, SECURITY_ANSWER } = userDetailFields;

const ASKS_FOR_A_PHONE_NUMBER = '2';
const LONGEST_ANSWER = 255;

/** The password's rules and those of the question that stands in for it. */
export const secretsRules = {
  ...passwordAndConfirm,
  ...createSimpleRequiredValidation(SECURITY_QUESTION),
  ...securityAnswer,
};

type SecurityQuestionFieldsProps = { texts: DetailsTexts; nextField?: string };

export const SecurityQuestionFields = ({ texts, nextField }: SecurityQuestionFieldsProps) => {
  const load = useTimelyLoad(useLoad(getSecurityQuestions, []));
  const questions = useAppSelector((state) => state.securityQuestions);
  const isPhoneNumber = useFormValues([SECURITY_QUESTION]).securityQuestionId === ASKS_FOR_A_PHONE_NUMBER;
  const dispatch = useAppDispatch();
  const form = useFormName();
  // Words can't be mended on the keypad for numbers.
  const forgetOtherKind = (question: string | number) => {
    if ((question === ASKS_FOR_A_PHONE_NUMBER) === isPhoneNumber) return;
    dispatch(resetFormSection(form, SECURITY_ANSWER));
    dispatch(clearValidation(form, SECURITY_ANSWER));
  };
  return (
    <>
      <Heading look="label" id={`${texts}.pickSecurityAnswer`} />
      <DropdownField
        name={SECURITY_QUESTION}
        onChange={forgetOtherKind}
        pickerData={questions}
        pickerTitle={getMessage(`${texts}.securityQuestion`)}
        label={getMessage(`${texts}.securityQuestion`)}
        initialTitle={getMessage(`${texts}.choose`)}
        accessibilityLabel={getMessage(`${texts}.choose`)}
      >
        {questions.length === 0 && <Loaded load={load}>{null}</Loaded>}
      </DropdownField>
      <EntryField
        key={isPhoneNumber ? 'phoneNumber' : 'words'}
        name={SECURITY_ANSWER}
        nextField={nextField}
        label={`${texts}.securityAnswer`}
        autoComplete="off"
        maxLength={LONGEST_ANSWER}
        testID={testIds.SECURITY_ANSWER_FIELD}
        containerStyle={styles.answer}
        // Kept as it is typed, as it will be typed to recover the account.
        keyboardType={isPhoneNumber ? 'phone-pad' : 'default'}
      />
    </>
  );
};

const styles = StyleSheet.create({ answer: { marginTop: size(2) } });

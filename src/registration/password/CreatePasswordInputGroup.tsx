import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { getMemberPasswordValidationConfig } from '@/auth/account/accountApiActions';
import { useFormValues } from '@/forms/fields/FormValueProvider';
import { isPasswordValid, passwordValidationConfigSelector } from '@/forms/rules/passwordPolicy';
import { passwordFields } from '@/forms/tables/formFieldNames';
import { getMessage } from '@/messages/catalogue';
import { useAppSelector } from '@/store/hooks';
import { ErrorLine } from '@/ui/controls/ErrorLine';
import { LocaleText } from '@/ui/controls/LocaleText';
import { iconNames } from '@/ui/icons/iconNames';
import { useLoad } from '@/ui/loading/useLoad';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { EntryField, type EntryFieldProps, useFieldError } from '../controls/EntryField';
import { Heading } from '../controls/Heading';
import { registrationStyles } from '../controls/registrationStyles';
import { PasswordStrengthFeedback } from './PasswordStrengthFeedback';
import { lengthsOf, listedRequirements, unlistedNeed } from './passwordRequirements';

const { baseStyle, fonts } = appTheme;
const texts = 'createPasswordInputGroup';
const { PASSWORD, CONFIRM_PASSWORD } = passwordFields;

const SecretField = ({ what, ...field }: EntryFieldProps & { what: 'Password' | 'ConfirmPassword' }) => {
  const [isHidden, setIsHidden] = useState(true);
  return (
    <EntryField
      {...field}
      isPassword
      secureTextEntry={isHidden}
      textContentType="oneTimeCode"
      autoComplete="new-password"
      hasButton
      buttonIcon={isHidden ? iconNames.EYE_OPEN : iconNames.EYE_HIDE}
      iconAccessibilityLabel={getMessage(`${texts}.a11y${isHidden ? 'Show' : 'Hide'}${what}`)}
      onButtonPress={() => setIsHidden(!isHidden)}
    />
  );
};

/** Goes by the rules it has until the service's arrive. */
export const CreatePasswordInputGroup = () => {
  useLoad(getMemberPasswordValidationConfig, []);
  const rules = useAppSelector(passwordValidationConfigSelector);
  const password = String(useFormValues([PASSWORD]).password ?? '');
  const error = useFieldError(PASSWORD);

  const listed = listedRequirements(password, rules);
  const isRefused = error && !error.message && !isPasswordValid(password, rules);
  const need = isRefused && (unlistedNeed(password, rules) ?? listed.find(({ isMet }) => !isMet));
  return (
    <>
      <Heading look="label" id={`${texts}.title`} accessibilityLabel={getMessage(`${texts}.a11yTitle`)} />
      <LocaleText id={`${texts}.passwordGuidance`} params={lengthsOf(rules)} style={styles.guidance} />
      <SecretField
        what="Password"
        name={PASSWORD}
        nextField={CONFIRM_PASSWORD}
        label={`${texts}.password`}
        testID={testIds.PASSWORD_FIELD}
        containerStyle={registrationStyles.upper}
      />
      {need && (
        <ErrorLine style={styles.need}>
          {getMessage('passwordStrengthFeedback.refusal', { REQUIREMENT: need.text })}
        </ErrorLine>
      )}
      <SecretField
        what="ConfirmPassword"
        name={CONFIRM_PASSWORD}
        label={`${texts}.confirmPassword`}
        testID={testIds.CONFIRM_PASSWORD_FIELD}
        containerStyle={registrationStyles.lower}
      />
      <PasswordStrengthFeedback requirements={listed} />
    </>
  );
};

const styles = StyleSheet.create({
  guidance: { ...baseStyle.dataLabelsLarge, fontFamily: fonts.SANS_SERIF_BOLD, marginBottom: size(3) },
  need: { marginVertical: size(2) },
});

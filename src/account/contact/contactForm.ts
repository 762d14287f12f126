import { validateEmail, validateEmailForDiacritics } from '@/forms/rules/email';
import type { FormValidationConfig, RuleFunction, ValidationRule } from '@/forms/rules/types';
import { validationPrimitives } from '@/forms/rules/validationPrimitives';
import { phoneNumberByCountryFormatter } from '@/forms/tables/phoneNumbers';
import type { MessageKey } from '@/messages/catalogue';

export const contactFormFields = {
  FULL_NAME: 'name',
  EMAIL_ADDRESS: 'email',
  POSTCODE: 'postcode',
  TELEPHONE: 'telephone',
  PROFILE_ID: 'profileId',
  REASON_FOR_CONTACTING: 'reasonForContact',
  MESSAGE: 'message',
  REFERENCE: 'reference',
} as const;

export type ContactValues = Partial<
  Record<(typeof contactFormFields)[keyof typeof contactFormFields], string>
>;

const { required, maxLength } = validationPrimitives;

const rule = (test: RuleFunction, locale: MessageKey): ValidationRule => ({
  rule: test,
  message: { locale },
});
const atMost = (LENGTH: number, locale: MessageKey): ValidationRule => ({
  rule: (value) => maxLength(value, LENGTH),
  message: { locale, params: { LENGTH } },
});

export const contactRules: FormValidationConfig = {
  name: { validators: [rule(required, 'contactUsForm.form.errors.fullName.required')] },
  email: {
    validators: [
      rule(required, 'contactUsForm.form.errors.email.required'),
      rule(validateEmailForDiacritics, 'contactUsForm.form.errors.email.noDiacritics'),
      rule(validateEmail, 'contactUsForm.form.errors.email.invalid'),
    ],
  },
  postcode: {
    validators: [
      rule(required, 'contactUsForm.form.errors.postcode.required'),
      atMost(20, 'contactUsForm.form.errors.postcode.maxlength'),
    ],
  },
  telephone: {
    validators: [
      rule(required, 'contactUsForm.form.errors.telephone.required'),
      atMost(40, 'contactUsForm.form.errors.telephone.maxlength'),
      rule(
        (value) => phoneNumberByCountryFormatter(String(value)),
        'contactUsForm.form.errors.telephone.invalid',
      ),
    ],
  },
  message: { validators: [rule(required, 'contactUsForm.form.errors.message.required')] },
};

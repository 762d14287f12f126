import type { UnitSystem } from '@/config/unitSystem';
import type { SchemaForm } from '@/forms/stepper/useSchemaForm';
import { PHONE_NUMBER_MASK, phoneNumberByCountryFormatter } from '@/forms/tables/phoneNumbers';
import { instantOf } from '@/platform/dates';

export const rejoinFields = {
  HEALTH_EATING_DISORDER: 'healthEatingDisorder',
  HEALTH_MEDICAL_DIAGNOSIS: 'healthMedicalDiagnosis',
  HEALTH_MEDICAL_DIAGNOSIS_CHECKBOX: 'healthMedicalDiagnosisCheckbox',
  HEALTH_PREGNANT: 'healthPregnant',
  CURRENT_WEIGHT: 'currentWeight',
  CURRENT_HEIGHT: 'currentHeight',
  TARGET_WEIGHT: 'targetWeight',
  FIRST_NAME: 'firstName',
  LAST_NAME: 'lastName',
  PHONE_NUMBER: 'phoneNumber',
  COUNTRY: 'country',
  ADDRESS_LINE_1: 'addressLine1',
  ADDRESS_LINE_2: 'addressLine2',
  ADDRESS_LINE_3: 'addressLine3',
  CITY: 'city',
  COUNTY: 'county',
  STATE: 'state',
  ZIP: 'zip',
  RESTART_JOURNEY_CONFIRMED: 'restartJourneyConfirmed',
  CONTINUE_JOURNEY_CONFIRMED: 'continueJourneyConfirmed',
} as const satisfies Record<string, keyof RejoinValues>;

/** Positions of the two answers to a health question. */
export const YES = 0;
export const UNANSWERED = -1;

/** What belongs to one country, and means nothing in another. */
export const noAddress = {
  addressLine1: '',
  addressLine2: '',
  addressLine3: '',
  city: '',
  county: '',
  state: '',
  zip: '',
  phoneNumber: '',
};
const noContactDetails = { firstName: '', lastName: '', country: '', ...noAddress };

export type ContactDetails = typeof noContactDetails;

export const contactDetailsOf = (source: Partial<ContactDetails> | null): ContactDetails => {
  const details = { ...noContactDetails };
  for (const field of Object.keys(details) as (keyof ContactDetails)[])
    details[field] = source?.[field] ?? '';
  return details;
};

export type HealthField = 'healthEatingDisorder' | 'healthMedicalDiagnosis' | 'healthPregnant';

export type RejoinValues = ContactDetails &
  Record<HealthField | 'currentWeight' | 'currentHeight' | 'targetWeight', number> & {
    healthMedicalDiagnosisCheckbox?: boolean;
    restartJourneyConfirmed: boolean;
    continueJourneyConfirmed: boolean;
  };

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** In its country's groups, as the field shows it. One that doesn't fit is asked for again rather than cut. */
const groupedNumber = ({ phoneNumber, country }: ContactDetails) => {
  if (!PHONE_NUMBER_MASK[country]) return phoneNumber;
  const grouped = phoneNumberByCountryFormatter(phoneNumber.trim(), country);
  // A 0 may stand there in place of the country's code.
  return digitsOf(phoneNumber).endsWith(digitsOf(grouped).slice(1)) ? grouped : '';
};

export const initialRejoinValues = (contactDetails: ContactDetails, height = 0): RejoinValues => ({
  ...contactDetails,
  phoneNumber: groupedNumber(contactDetails),
  healthEatingDisorder: UNANSWERED,
  healthMedicalDiagnosis: UNANSWERED,
  healthPregnant: UNANSWERED,
  currentWeight: 0,
  currentHeight: height,
  targetWeight: 0,
  restartJourneyConfirmed: false,
  continueJourneyConfirmed: false,
});

export type MemberDetails = {
  startDateUTC?: string;
  targetWeight?: number | null;
  weightUnit: UnitSystem;
  heightUnit: UnitSystem;
  height?: number;
  numberOfWeighIns: number;
};

export type StepProps = { formState: SchemaForm<RejoinValues> };

const FOUR_WEEKS = 28 * 24 * 60 * 60 * 1000;

/** Without a date, too. */
export const hasLapsedLessThan4Weeks = (expirationDateUTC: string | undefined, now: number) =>
  !(now - instantOf(expirationDateUTC) >= FOUR_WEEKS);

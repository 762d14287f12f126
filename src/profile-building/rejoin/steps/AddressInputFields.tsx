import { Fragment } from 'react';
import { ClearableDropdown } from '@/forms/fields/dropdown/ClearableDropdown';
import { type ByCountry, countryCode } from '@/forms/tables/countries';
import { getMessage } from '@/messages/catalogue';
import { isAndroid } from '@/platform/system/platformFlags';
import { countryList } from '@/registration/address/countryList';
import { LocaleText } from '@/ui/controls/LocaleText';
import { testIds } from '@/ui/testIds';
import { noAddress, type StepProps } from '../values';
import { ContactField } from './ContactField';
import { FieldError, stepStyles } from './RejoinStep';

const postalCodeLabels: ByCountry<string> = { US: 'Zipcode', GB: 'Postcode', IE: 'Eircode', CY: 'Postcode' };

export const AddressInputFields = ({ formState }: StepProps) => {
  const { country } = formState.values;
  const title = countryList.find(({ value }) => value === country)?.title;
  const label = getMessage('addressInputFields.country');
  const lines = [
    ['addressLine1', testIds.ADDRESS_LINE_1],
    ['addressLine2', testIds.ADDRESS_LINE_2],
    ['addressLine3', testIds.ADDRESS_LINE_3],
    ['city', testIds.CITY_OR_TOWN],
    [country === countryCode.US ? 'state' : 'county', testIds.COUNTY],
  ] as const;

  const changeCountry = (chosen: string | number) => {
    if (chosen !== country)
      formState.resetForm({ ...formState.values, ...noAddress, country: String(chosen) });
  };

  return (
    <>
      <LocaleText id="addressInputFields.yourAddress" accessibilityRole="header" style={stepStyles.label} />
      <ClearableDropdown
        input={{ value: country, onChange: changeCountry }}
        pickerData={countryList}
        pickerTitle={label}
        label={label}
        initialTitle={title}
        showAsModal={isAndroid}
        accessibilityLabel={title ?? getMessage('addressInputFields.countryA11y')}
      />
      <FieldError formState={formState} field="country" />
      {/* The fields read the form only at first. */}
      <Fragment key={country}>
        {lines.map(([field, testID]) => (
          <ContactField
            key={field}
            formState={formState}
            field={field}
            label={getMessage(`addressInputFields.${field}`)}
            autoCapitalize="words"
            testID={testID}
          />
        ))}
        <ContactField
          formState={formState}
          field="zip"
          label={postalCodeLabels[country] ?? 'Postal code'}
          autoCapitalize="characters"
          testID={testIds.POSTCODE}
        />
      </Fragment>
    </>
  );
};

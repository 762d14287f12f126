import { useState } from 'react';
import { useFormValues } from '@/forms/fields/FormValueProvider';
import { clearValidation } from '@/forms/state/enhancedFormActionTypes';
import { useFormName } from '@/forms/state/FormContext';
import { changeField } from '@/forms/state/formState';
import { addressFields } from '@/forms/tables/formFieldNames';
import { getMessage } from '@/messages/catalogue';
import { useAppDispatch } from '@/store/hooks';
import { TextButton } from '@/ui/buttons/TextButton';
import { testIds } from '@/ui/testIds';
import { DropdownField } from '../controls/DropdownField';
import { EntryField } from '../controls/EntryField';
import { QuestionGroup } from '../controls/QuestionGroup';
import { registrationStyles as styles } from '../controls/registrationStyles';
import { countryList } from './countryList';
import { GooglePlacesInput } from './GooglePlacesInput';
import { addressOf, lookedUpFields } from './places';

const texts = 'onlineRegistrationPersonalDetails';
const { COUNTRY } = addressFields;

const lines = [
  [addressFields.ADDRESS_LINE_1, 'address1', testIds.ADDRESS_LINE_1, 'address-line1'],
  [addressFields.ADDRESS_LINE_2, 'address2', testIds.ADDRESS_LINE_2, 'address-line2'],
  [addressFields.ADDRESS_LINE_3, 'address3', testIds.ADDRESS_LINE_3, 'off'],
  [addressFields.CITY_OR_TOWN, 'town', testIds.CITY_OR_TOWN, undefined],
  [addressFields.COUNTY, 'county', testIds.COUNTY, undefined],
  [addressFields.ZIP_OR_POSTAL, 'postcode', testIds.POSTCODE, 'postal-code'],
] as const;

const ManualAddress = () => {
  const { country } = useFormValues([COUNTRY]);
  return (
    <>
      {lines.map(([name, label, testID, autoComplete], index) => (
        <EntryField
          key={name}
          name={name}
          nextField={lines[index + 1]?.[0]}
          label={`${texts}.${label}`}
          testID={testID}
          autoComplete={autoComplete}
          autoCapitalize={name === addressFields.ZIP_OR_POSTAL ? 'characters' : 'words'}
          containerStyle={index === 0 ? styles.upper : styles.middle}
        />
      ))}
      <DropdownField
        name={COUNTRY}
        pickerData={countryList}
        pickerTitle={getMessage(`${texts}.country`)}
        initialTitle={countryList.find(({ value }) => value === country)?.title}
        accessibilityLabel={getMessage(`${texts}.a11yCountry`)}
        containerStyle={styles.lower}
      />
    </>
  );
};

/** Searched for or typed; what a search finds is shown line by line, to be checked. */
export const AddressFields = () => {
  const dispatch = useAppDispatch();
  const form = useFormName();
  const [isManual, setIsManual] = useState(false);

  const show = (manual: boolean, values: [field: string, value: string][] = []) => {
    for (const [field, value] of values) dispatch(changeField(form, field, value));
    dispatch(clearValidation(form, lookedUpFields));
    setIsManual(manual);
  };

  return isManual ? (
    <>
      <ManualAddress />
      <TextButton
        type="secondary"
        text={getMessage(`${texts}.search`)}
        onPress={() =>
          show(
            false,
            lookedUpFields.map((field) => [field, '']),
          )
        }
        style={styles.button}
      />
    </>
  ) : (
    <>
      <QuestionGroup validationFields={[]}>
        <GooglePlacesInput updateAddressForm={(details) => show(true, addressOf(details))} />
      </QuestionGroup>
      <TextButton
        key="manual"
        type="secondary"
        text={getMessage(`${texts}.manual`)}
        testID={testIds.ENTER_ADDRESS_MANUALLY_BUTTON}
        onPress={() => show(true)}
        style={styles.button}
      />
    </>
  );
};

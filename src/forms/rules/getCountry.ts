import { marketConfig } from '@/config/marketConfig';
import { addressFields } from '../tables/formFieldNames';
import type { FormValues } from './types';

/** The country of the form's section when the form has that section, else of the form itself. */
export const getCountry = (values: FormValues, section: string): string => {
  const holder = (values[section] as FormValues | undefined) ?? values;
  return (holder[addressFields.COUNTRY] as string) || marketConfig.defaultCountry;
};

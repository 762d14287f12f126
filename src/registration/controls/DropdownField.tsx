import type { ComponentProps, ReactNode } from 'react';
import { ClearableDropdown } from '@/forms/fields/dropdown/ClearableDropdown';
import { EnhancedField } from '@/forms/fields/EnhancedField';
import { useMending } from '@/forms/state/useMending';
import { isAndroid } from '@/platform/system/platformFlags';
import { FieldError } from './EntryField';
import { QuestionGroup } from './QuestionGroup';

type DropdownFieldProps = Omit<ComponentProps<typeof ClearableDropdown>, 'input' | 'showAsModal'> & {
  name: string;
  onChange?: (value: string | number) => void;
  children?: ReactNode;
};

/** One choice of several, with what is wrong with it. */
export const DropdownField = ({ name, onChange, children, ...dropdown }: DropdownFieldProps) => {
  const mend = useMending();
  const change = (value: string | number) => {
    mend(name);
    onChange?.(value);
  };
  return (
    <QuestionGroup validationFields={[name]}>
      <EnhancedField
        name={name}
        component={ClearableDropdown}
        onChange={change}
        showAsModal={isAndroid}
        {...dropdown}
      />
      {children}
      <FieldError field={name} />
    </QuestionGroup>
  );
};

import { createContext, useContext } from 'react';

/** The form that encloses an input, and the section of its values in which the input stands. */
type EnclosingForm = { form: string; section?: string };

export const FormContext = createContext<EnclosingForm | null>(null);

const useEnclosingForm = () => {
  const enclosing = useContext(FormContext);
  if (!enclosing) throw new Error('Fields must stand inside a bound form');
  return enclosing;
};

export const useFormName = () => useEnclosingForm().form;

/** A field's name in the whole form's values. */
export const useFieldName = (name: string) => {
  const { section } = useEnclosingForm();
  return section ? `${section}.${name}` : name;
};

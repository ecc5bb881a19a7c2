import { useState } from 'react';

import type { FormField } from './FormInput';

/** Keeps what a field reports: `<FormInput {...name} onChange={changeName} />`. */
export function useFormField(initial: FormField = { value: '' }) {
  const [field, setField] = useState(initial);
  const change = (report: FormField | ((current: FormField) => FormField)) =>
    setField(current => ({ ...current, ...(typeof report === 'function' ? report(current) : report) }));
  return [field, change] as const;
}

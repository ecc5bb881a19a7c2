import { useRef, useState, type ReactNode } from 'react';

import { mapValues } from '@/core/collections';

type FormHandle<Values, Result> = {
  state: Partial<Values>;
  /** Fields that aren't named keep their values. */
  onChange: (change: Partial<Values>) => void;
  /** Empties every field. */
  onReset: () => void;
  onSubmit: () => Result;
};

type Props<Values, Result> = {
  initialState?: Partial<Values>;
  onSubmit: (values: Partial<Values>) => Result;
  children: (form: FormHandle<Values, Result>) => ReactNode;
};

/** Holds the values of a form for the fields that its child draws. */
export function Form<Values extends object, Result = void>({
  initialState = {},
  onSubmit,
  children,
}: Props<Values, Result>) {
  const [state, setState] = useState(initialState);
  // A change and a submit may come in one go, before the next draw.
  const latest = useRef(state);

  const take = (values: Partial<Values>) => {
    latest.current = values;
    setState(values);
  };
  const form: FormHandle<Values, Result> = {
    state,
    onChange: change => take({ ...latest.current, ...change }),
    onReset: () => take(mapValues(latest.current, () => undefined)),
    onSubmit: () => onSubmit(latest.current),
  };
  return <Fields form={form}>{children}</Fields>;
}

type FieldsProps<Values, Result> = Pick<Props<Values, Result>, 'children'> & { form: FormHandle<Values, Result> };

const Fields = <Values, Result>({ form, children }: FieldsProps<Values, Result>) => children(form);

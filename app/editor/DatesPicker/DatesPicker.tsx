import { useState } from 'react';

import { pickBy } from '@/core/collections';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';

import { DatesEditor, modes, type DatesEditorProps } from './DatesEditor';

const callbacks = ['saveAction', 'onInitialDatesUpdate', 'onUpdateDates', 'getMinDate', 'getMaxDate'];

/** A link can open the screen too, with nothing but texts: in place of a function or a list they don't count. */
const readParams = (params: DatesEditorProps = {}): DatesEditorProps =>
  pickBy(
    params,
    (value, name) =>
      (!callbacks.includes(name) || typeof value === 'function') && (name !== 'disabledFields' || Array.isArray(value)),
  );

/** Gives the dates that it was opened with back to its caller, as the member has changed them. */
export function DatesPicker({ route: { key, params } }: ScreenProps<DatesEditorProps>) {
  const [{ saveAction, ...given }] = useState(() => readParams(params));
  return (
    <DatesEditor
      {...given}
      saveAction={
        saveAction &&
        (chosen => {
          saveAction(chosen);
          navigationService.goBack({ key });
        })
      }
    />
  );
}

DatesPicker.modes = modes;

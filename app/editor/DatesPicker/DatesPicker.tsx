import { useState } from 'react';

import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';

import { DatesEditor, modes } from './DatesEditor';

/** Gives the dates that it was opened with back to its caller, as the member has changed them. */
export function DatesPicker({ route: { key, params } }: ScreenProps<'DatesPicker'>) {
  const [{ saveAction, ...given }] = useState(params);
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

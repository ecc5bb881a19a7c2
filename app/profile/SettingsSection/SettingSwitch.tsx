import { useState } from 'react';

import { Switch } from '@/components/kit/inputs/Switch';
import { isRTL } from '@/core/text/direction';

import { SettingRow } from './SettingRow';

type Props = { title: string; hint?: string; value?: boolean; onChange: (value: boolean) => void; testID?: string };

/** A setting that is on or off. It turns back by itself when the change was refused. */
export function SettingSwitch({ title, hint, value = false, onChange, testID }: Props) {
  // The switch keeps its own state; a new one is drawn where that is no longer the setting's.
  const [drawn, setDrawn] = useState({ value, key: 0 });
  if (drawn.value !== value) setDrawn({ value, key: drawn.key + 1 });

  const change = (next: boolean) => {
    setDrawn({ value: next, key: drawn.key });
    onChange(next);
  };
  return (
    <SettingRow title={title} hint={hint}>
      <Switch
        key={drawn.key}
        active={value}
        onChange={change}
        forceRTL={isRTL(title)}
        aria-label={title}
        testID={testID}
      />
    </SettingRow>
  );
}

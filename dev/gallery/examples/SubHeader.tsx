import { useState, type ComponentProps } from 'react';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { SubHeader } from '@/components/kit/layout/SubHeader';
import { vardumColors } from '@/core/tokens';

import type { Examples } from '../examples';
import type { Words } from '../words';

type Props = Partial<ComponentProps<typeof SubHeader>> & { count?: number; words: Words };

function Strip({ count = 2, words: { word, name, title }, ...stripProps }: Props) {
  const [active, setActive] = useState('word');
  const tabs = [
    { name: word, value: 'word' },
    { name, value: 'name', counter: 12, showRedDotIndicator: true },
    { name: title, value: 'title' },
  ];
  return <SubHeader {...stripProps} tabs={tabs.slice(0, count)} activeTab={active} onTabChange={setActive} />;
}

export const examples: Examples = {
  'One tab': words => <Strip words={words} count={1} />,
  'Two tabs': words => <Strip words={words} />,
  'With an action': words => (
    <Strip words={words} action={<IconButton isAwesomeIcon name="filter" onPress={() => {}} />} />
  ),
  'Three tabs': words => <Strip words={words} count={3} />,
  'The whole width': words => <Strip words={words} fullWidth activeUnderlineColor={vardumColors.azure} />,
  'Three tabs over the whole width': words => <Strip words={words} fullWidth count={3} />,
};

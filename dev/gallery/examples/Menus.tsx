import { useState } from 'react';
import { View } from 'react-native';

import { TextButton } from '@/components/kit/buttons/TextButton';
import { ListMenu, ListMenuModal } from '@/components/lists/listMenu';
import type { ListMenuProps } from '@/components/lists/listMenu/ListMenu';
import type { MenuId, MenuRecord } from '@/components/lists/listMenu/menuRecord';
import { slotPath } from '@/store/slots/paths';

import type { Examples } from '../examples';
import type { Words } from '../words';

const Menu = (props: ListMenuProps<MenuRecord>) => {
  const [selectedIds, setSelectedIds] = useState<readonly MenuId[]>(['2']);
  return (
    <ListMenu
      isSelectable
      selectedIds={selectedIds}
      onSelect={({ allSelected }) => setSelectedIds(allSelected)}
      {...props}
    />
  );
};

const records = ({ name, title, sentence, word }: Words): MenuRecord[] => [
  { id: '1', name },
  { id: '2', text: title, icon: { name: 'users', weight: 'solid', size: 18 }, extraProps: { withBorder: true } },
  { id: '3', text: sentence, extraProps: { itemsCount: 12, rightSideIcon: 'chevron-right' } },
  { id: '4', text: word },
];

function Sheet(words: Words) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <TextButton onPress={() => setIsOpen(true)}>{words.word}</TextButton>
      {isOpen && (
        <ListMenuModal<MenuRecord>
          isHeaderShown
          headerText={words.title}
          isSelectable
          closeOnClick
          onClose={() => setIsOpen(false)}
          query={{
            reducerStatePath: slotPath('friendships', 'recommended'),
            apiQuery: { domain: 'friendships', key: 'recommended' },
            extraTopComponentsData: records(words).slice(1, 2),
          }}
        />
      )}
    </View>
  );
}

export const examples: Examples = {
  'one of them': words => <Menu items={records(words)} />,
  'any of them': words => (
    <Menu items={records(words)} isMultiSelect isUnselectDisabled={false} checkboxStyle="rectangle" />
  ),
  'with round boxes at the end': words => <Menu items={records(words)} checkboxStyle="radialEnd" />,
  'in a sheet, from the server': Sheet,
};

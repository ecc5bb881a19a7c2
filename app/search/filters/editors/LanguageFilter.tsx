import { useState } from 'react';
import { ScrollView } from 'react-native';

import { ListMenu } from '@/components/lists/listMenu/ListMenu';
import { checkboxStyles } from '@/core/vocabulary/interface';
import { i18n } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';

import type { EditorProps } from './EditorProps';
import { editorStyles } from './editorStyles';
import { NothingFound } from './NothingFound';
import { SearchBand } from './SearchBand';
import { toggle } from './toggle';

/** Languages that the app speaks. */
export function LanguageFilter({ chosen, color, change }: EditorProps) {
  const { t } = useTexts();
  const [text, setText] = useState('');
  const query = text.trim().toLowerCase();
  const found = i18n.languagesDescriptorArray.filter(language => language.text?.toLowerCase().includes(query));
  return (
    <>
      <SearchBand value={text} placeholder={t('filters.nationalityGroup.search')} color={color} onChange={setText} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={editorStyles.content}>
        <ListMenu
          isSelectable
          isMultiSelect
          checkboxStyle={checkboxStyles.RECTANGLE}
          items={found.map(({ id, text: name }) => ({ id, text: name }))}
          selectedIds={chosen.languages ?? []}
          activeColor={color}
          onClick={({ id }) => change({ languages: toggle(chosen.languages ?? [], String(id)) })}
        />
        {found.length === 0 && <NothingFound query={text.trim()} />}
      </ScrollView>
    </>
  );
}

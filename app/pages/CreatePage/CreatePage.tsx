import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { TextInput } from '@/components/kit/inputs/TextInput';
import { Text } from '@/components/kit/texts/Text';
import { SuggestionItem } from '@/components/shared/entity/pages/SuggestionItem';
import { SimpleHeader } from '@/components/shared/headers/SimpleHeader';
import type { PageRecord } from '@/core/records/community';
import type { SearchHit } from '@/core/records/search';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { getPage } from '@/store/actions/pageActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { supersetSearchService } from '@/store/requests/supersetSearchService';
import { selectCommunity, selectNationalityGroup } from '@/store/selectors/member';

type Params = {
  headerTitle?: string;
  /** What the page is for. */
  type?: string;
  themeColor?: string;
  /** Answers whether it takes the page. */
  onSelectExistingPage?: (page: PageRecord) => boolean | Promise<boolean>;
};

/** Stands for the form of pages, which is still to be built: it finds those that exist, and says so. */
export function CreatePage({ route: { key, params } }: ScreenProps<Params>) {
  const { type = 'page', themeColor = vardumColors.green, onSelectExistingPage } = params ?? {};
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const [name, setName] = useState('');
  const [term, setTerm] = useState('');
  const [isRefused, setIsRefused] = useState(false);
  const found = usePages(term);

  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => void (isOpen.current = false);
  }, []);
  const { submit: choose } = useSubmit(async (pageId: string) => {
    const { page } = await dispatch(getPage({ pageId }));
    // Whoever has left meanwhile has changed their mind.
    if (isOpen.current) setIsRefused(!(await onSelectExistingPage?.(page)));
  });

  return (
    <View style={styles.screen}>
      <SimpleHeader
        title={textOf(params?.headerTitle) ?? t('page.create.screen_header')}
        themeColor={themeColor}
        cancelAction={() => navigationService.goBack({ key })}
      />
      <View style={styles.form}>
        <Text bold alignLocale size={16}>
          {t(`page.create.part1.${type}.header`)}
        </Text>
        <TextInput
          autoFocus
          height={45}
          maxLength={50}
          value={name}
          placeholder={t(`page.create.part1.${type}.placeholder`)}
          caretColor={themeColor}
          debounceTime={250}
          onChange={text => setName(text ?? '')}
          onChangeDebounced={text => setTerm(text ?? '')}
          containerStyle={[styles.field, { borderColor: themeColor }]}
          testID={`${type}Title`}
        />
        <Text alignLocale size={13} lineHeight={18} color={vardumColors.b60}>
          {isRefused
            ? 'This page belongs to somebody else. Claiming it is still to be built.'
            : 'Creating a page is still to be built. Pages that exist can be chosen.'}
        </Text>
      </View>
      <ScrollView keyboardShouldPersistTaps="handled">
        {found.map(({ objectID, name: title = '', thumbnail }) => (
          <SuggestionItem
            key={objectID}
            isSecondaryStyle
            showLocation={false}
            themeColor={themeColor}
            item={{ title, mediaUrl: thumbnail, pageId: objectID }}
            onPressItem={() => void choose(objectID)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const nothing: SearchHit[] = [];

/** The pages around the member whose names match. */
function usePages(term: string) {
  const communityId = useAppSelector(selectCommunity)?.id;
  const { id: nationalityGroupId, regionIds } = useAppSelector(selectNationalityGroup) ?? {};
  const [answer, setAnswer] = useState({ term: '', hits: nothing });
  useEffect(() => {
    let isLatest = true;
    void supersetSearchService
      .searchPages({ term, communityId, nationalityGroupId, regionIds })
      .then(({ hits = nothing }) => isLatest && setAnswer({ term, hits }));
    return () => void (isLatest = false);
  }, [term, communityId, nationalityGroupId, regionIds]);
  return answer.hits;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.white },
  form: { gap: 15, padding: 15, paddingTop: 25 },
  field: { borderWidth: 1, borderRadius: 10 },
});

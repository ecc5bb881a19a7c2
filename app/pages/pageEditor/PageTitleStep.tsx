import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View, type TextInput as PlatformTextInput } from 'react-native';

import { QueryCancelIcon } from '@/components/kit/buttons/QueryCancelIcon';
import { TextInput } from '@/components/kit/inputs/TextInput';
import { dropShadow } from '@/components/kit/layout/dropShadow';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import type { PageSuggestion } from '@/components/shared/entity/pages/SuggestionItem';
import { pageEditorTypes, type PageEditorProps } from '@/components/shared/PageEditor';
import images from '@/core/images';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { useAppSelector } from '@/store/hooks';
import { selectMember } from '@/store/selectors/member';

import { OwnPagesList } from './OwnPagesList';
import { isForDeal } from './submitRules';
import { SuggestionsList } from './SuggestionsList';

const { PAGE, LIST_ITEM } = pageEditorTypes;

type Props = PageEditorProps & {
  /** What was chosen is still loading. */
  isChoosing: boolean;
  onChoose: (item: PageSuggestion) => void;
};

/** The page's name, and what goes by that name already. */
export function PageTitleStep({ type, form, themeColor, isChoosing, ...props }: Props) {
  const { t } = useTexts();
  const input = useRef<PlatformTextInput>(null);
  const [searchText, setSearchText] = useState('');
  const ownsPages = useAppSelector(state => Boolean(selectMember(state)?.totals?.ownedPages));
  const withOwnPages = type === LIST_ITEM && ownsPages;
  const placeholder = t(`page.create.part1.${type}.placeholder`);

  const choose = ({ item }: { item: PageSuggestion }) => {
    keyboard.dismiss();
    props.onChoose(item);
  };

  return (
    <Pressable
      accessible={false}
      // In a browser, a tap into the field itself arrives here too.
      onPress={({ target }) => target !== input.current && input.current?.blur()}
      style={styles.step}>
      {!withOwnPages && (
        <View style={styles.picture}>
          <Image source={getPicture(type)} resizeMode="contain" style={type === PAGE ? styles.wide : styles.high} />
        </View>
      )}
      <View style={styles.top}>
        {!searchText && (
          <Text bold alignLocale size={16} lineHeight={20} color={vardumColors.b30} role="heading">
            {t(`page.create.part1.${type}.header`)}
          </Text>
        )}
        <TextInput
          ref={input}
          autoFocus
          height={45}
          maxLength={50}
          returnKeyType="done"
          value={form.title}
          placeholder={placeholder}
          aria-label={placeholder}
          caretColor={themeColor}
          debounceTime={250}
          onChange={title => props.updateForm({ title })}
          onChangeDebounced={text => setSearchText(text ?? '')}
          onFocus={props.onTitleInputFocus}
          onSubmitEditing={keyboard.dismiss}
          containerStyle={[styles.field, { borderColor: themeColor }]}
          containerFocusStyle={dropShadow(themeColor, { opacity: 0.2, offsetY: 2, radius: 8 })}
          inputStyle={styles.title}
          testID={`${type}Title`}>
          {isForDeal(type) && Boolean(form.title) && (
            <QueryCancelIcon
              size={18}
              onPress={() => props.updateForm({ title: null })}
              style={[styles.clear, isRTL(form.title) && styles.clearOnLeft]}
            />
          )}
        </TextInput>
      </View>
      {withOwnPages && !searchText && <OwnPagesList type={type} themeColor={themeColor} onSelectionPress={choose} />}
      {Boolean(searchText) && (
        <SuggestionsList
          searchText={searchText}
          themeColor={themeColor}
          withBorderTop={!isForDeal(type)}
          isWaiting={isChoosing}
          onSelectionPress={choose}
        />
      )}
    </Pressable>
  );
}

function getPicture(type: Props['type']) {
  if (isForDeal(type)) return images.deals.gift_box_men;
  return type === PAGE ? images.pageCreation.lady2 : images.pageCreation.lady;
}

const styles = StyleSheet.create({
  step: { flex: 1 },
  picture: { position: 'absolute', top: 180, left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
  wide: { width: '100%', maxWidth: 344, height: 133 },
  high: { width: 280, height: 244 },
  top: { gap: 15, paddingTop: 25, paddingHorizontal: 15, paddingBottom: 15 },
  field: { borderWidth: 1, borderRadius: 10, backgroundColor: vardumColors.white },
  title: { paddingHorizontal: 15, fontSize: 16 },
  clear: { top: 12, right: 12 },
  clearOnLeft: { right: 'auto', left: 12 },
});

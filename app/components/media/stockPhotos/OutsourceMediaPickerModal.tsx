import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { SearchInput } from '@/components/kit/inputs/SearchInput';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { ModalWindow } from '@/components/kit/sheets/ModalWindow';
import { Spinner } from '@/components/kit/states/Spinner';
import { Text } from '@/components/kit/texts/Text';
import type { StockPhotoRecord } from '@/core/records/stockPhoto';
import { uiConstants, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { closeOutsourceMediaPickerModal } from '@/store/actions/generalActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { StockPhotoPicker } from '@/store/overlays';

import { selectStockPhoto } from './selectStockPhoto';
import { StockPhotoGrid } from './StockPhotoGrid';

/** Lets the member choose a stock photo, for whoever has asked for one. */
export function OutsourceMediaPickerModal() {
  const picker = useAppSelector(({ general }) => general.mediaModal);
  return <ModalWindow isOpen={Boolean(picker)}>{picker && <StockPhotos picker={picker} />}</ModalWindow>;
}

const SEARCH_PAUSE = 700;

function StockPhotos({ picker }: { picker: StockPhotoPicker }) {
  const { t } = useTexts();
  const isRightToLeft = useIsRightToLeft();
  const dispatch = useAppDispatch();
  const [text, setText] = useState<string | null>(null);
  const [query, setQuery] = useState('');
  const [selected, setSelected] = useState<StockPhotoRecord>();

  const search = (words: string | null) => {
    setQuery(words?.trim() ?? '');
    // Nobody shall send a photo that has left the screen.
    setSelected(undefined);
  };
  const toggle = (photo: StockPhotoRecord) => setSelected(current => (current?.id === photo.id ? undefined : photo));
  const { submit: select, isBusy: isCopying } = useSubmit((photo: StockPhotoRecord) =>
    dispatch(selectStockPhoto(picker, photo)),
  );

  const { source } = picker;
  return (
    <View style={styles.backdrop}>
      <View style={styles.panel}>
        <View style={[turnedRow(isRightToLeft), styles.bar]}>
          <View style={[styles.side, isRightToLeft && styles.atRight]}>
            <Touchable onPress={() => dispatch(closeOutsourceMediaPickerModal())}>
              <Text size={16} lineHeight={24} color={vardumColors.green}>
                {t('image_picker.modal.close_button')}
              </Text>
            </Touchable>
          </View>
          <Text bold center size={16} lineHeight={24} color={vardumColors.b30} role="heading" style={styles.title}>
            {t('image_picker.modal.title') + t(`image_picker.source_name.${source}`)}
          </Text>
          <View style={[styles.side, !isRightToLeft && styles.atRight]}>
            {isCopying ? (
              <Spinner color={vardumColors.green} style={styles.copying} />
            ) : (
              <Touchable disabled={!selected} onPress={() => selected && select(selected)}>
                <Text
                  size={16}
                  lineHeight={24}
                  bold={Boolean(selected)}
                  color={selected ? vardumColors.green : vardumColors.b70}>
                  {t('image_picker.modal.select_button')}
                </Text>
              </Touchable>
            )}
          </View>
        </View>
        <View style={[styles.choice, isCopying && styles.waiting]}>
          <SearchInput
            value={text}
            placeholderText={t('image_picker.modal.placeholder')}
            debounceTime={SEARCH_PAUSE}
            onChange={setText}
            onChangeDebounced={search}
            onCancel={() => setText('')}
            containerStyle={styles.search}
            containerFocusStyle={styles.searching}
          />
          <StockPhotoGrid source={source} query={query} selectedId={selected?.id} onPressPhoto={toggle} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    paddingTop: uiConstants.PHONE_BAR_HEIGHT_TRANSLUCENT,
    backgroundColor: vardumColors.paleBlack,
  },
  panel: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: vardumColors.paleGreyTwo,
  },
  bar: { padding: 15 },
  // Equal sides keep the title in the middle.
  side: { flexGrow: 1, flexBasis: 50, alignItems: 'flex-start' },
  atRight: { alignItems: 'flex-end' },
  title: { flexShrink: 1 },
  copying: { margin: 0, height: 24 },
  choice: { flex: 1 },
  // What is being copied stays the selected one.
  waiting: { opacity: 0.5, pointerEvents: 'none' },
  search: {
    marginHorizontal: 15,
    marginBottom: 15,
    borderWidth: 1,
    borderColor: vardumColors.greyB90,
    borderRadius: 10,
    backgroundColor: vardumColors.white,
  },
  searching: { borderColor: vardumColors.green },
});

import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

import { useKeyboard } from '@/components/kit/hooks/useKeyboard';
import { SlidingSheet } from '@/components/kit/sheets/SlidingSheet';
import type { FilterProps } from '@/components/shared/Filter';
import { ModalHeader } from '@/components/shared/modals/parts/ModalHeader';
import type { FilterValues } from '@/core/records/filter';
import { vardumColors } from '@/core/tokens';
import { filterTypes } from '@/core/vocabulary/filters';
import { useTexts } from '@/i18n/useTexts';
import { analytics } from '@/telemetry/analytics';

import { editorStyles } from './editors/editorStyles';
import { plainEditors, searchingEditors } from './filterEditors';
import { getResult, startFrom } from './filterModel';
import { getFilterColor } from './getFilterColor';
import { getFilterValueForAnalytics } from './getFilterValueForAnalytics';

const NOTHING: FilterValues = {};

/** The sheet that edits one kind of filter. Its owner learns of the choice once the sheet has gone. */
export function Filter({ applyFilter, clearFilter, closeFilter, ...props }: FilterProps) {
  const { filterType, values = NOTHING, postType, entityType, screenName, isWithAnalytics = true } = props;
  const { themeColor, title, actionButtonText, okButtonDisabledColor = vardumColors.disabledGrey } = props;
  const { t } = useTexts();
  const { height } = useWindowDimensions();
  const { isKeyboardShown } = useKeyboard();
  const [chosen, setChosen] = useState(() => startFrom(filterType, values, props.maxPrice));
  const tellOwner = useRef(closeFilter);

  const submit = (final: FilterValues, close: () => void) => {
    const filterValue = getFilterValueForAnalytics(filterType, final);
    if (isWithAnalytics && filterValue) {
      const place = { filterName: filterType, screenName, contentType: postType ?? entityType };
      analytics.actionEvents.filter({ ...place, filterValue }).dispatch();
    }
    const result = getResult(filterType, final, values);
    tellOwner.current = result ? () => applyFilter(result) : clearFilter;
    close();
  };

  const color = themeColor ?? getFilterColor({ postType, entityType });
  const SearchingEditor = searchingEditors[filterType];
  const PlainEditor = plainEditors[filterType];
  // The catalog words both kinds of countries in one place.
  const section = filterType === filterTypes.ORIGIN_COUNTRY ? filterTypes.COUNTRY : filterType;
  const roomAbove = isKeyboardShown ? ABOVE_WITH_KEYBOARD : (props.containerPaddingTop ?? Math.min(250, height * 0.3));
  return (
    <SlidingSheet onClose={() => tellOwner.current()} roomAbove={roomAbove} style={SearchingEditor && styles.high}>
      {close => {
        const change = (fields: FilterValues, { submits } = { submits: false }) => {
          const next = { ...chosen, ...fields };
          setChosen(next);
          if (submits) submit(next, close);
        };
        const editor = { ...props, chosen, color, change };
        return (
          <>
            <ModalHeader
              headerText={title ?? t(`filters.${section}.header`)}
              okButtonText={actionButtonText ?? t('filters.ok_button.default')}
              okButtonColor={color}
              okButtonDisabledColor={okButtonDisabledColor}
              okButtonDisabled={props.isOkButtonDisabled?.(chosen)}
              onPressOk={() => submit(chosen, close)}
            />
            {SearchingEditor && <SearchingEditor {...editor} />}
            {PlainEditor && (
              <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={editorStyles.content}>
                <PlainEditor {...editor} />
              </ScrollView>
            )}
          </>
        );
      }}
    </SlidingSheet>
  );
}

const ABOVE_WITH_KEYBOARD = 100;

const styles = StyleSheet.create({ high: { flexGrow: 1 } });

import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { SlidingSheet } from '@/components/kit/sheets/SlidingSheet';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { ListMenu, type ListMenuProps } from './ListMenu';
import type { MenuRecord } from './menuRecord';

type Props<Item> = ListMenuProps<Item> & {
  headerText?: string;
  isHeaderShown?: boolean;
  /** The header's button, which closes the sheet and then calls `onFilter`. */
  isSubmitVisible?: boolean;
  onFilter?: () => void;
  closeOnClick?: boolean;
  /** When the sheet has gone. */
  onClose?: () => void;
};

/** A menu in a sheet, which comes as soon as it is drawn. */
export function ListMenuModal<Item extends MenuRecord>({
  headerText = '',
  isHeaderShown = false,
  isSubmitVisible = true,
  onFilter,
  closeOnClick = false,
  onClose,
  onClick,
  ...menu
}: Props<Item>) {
  const { t } = useTexts();
  const isSubmitted = useRef(false);
  const finish = () => {
    if (isSubmitted.current) onFilter?.();
    onClose?.();
  };
  return (
    <SlidingSheet onClose={finish}>
      {close => {
        const submit = () => {
          isSubmitted.current = true;
          close();
        };
        const list = (
          <ListMenu
            {...menu}
            onClick={press => {
              onClick?.(press);
              if (closeOnClick) close();
            }}
          />
        );
        return (
          <>
            {isHeaderShown && (
              <TurningRow text={headerText} style={styles.header}>
                <Text bold size={16} lineHeight={20} role="heading" numberOfLines={1} style={styles.title}>
                  {headerText}
                </Text>
                {isSubmitVisible && (
                  <Touchable hitSlop={15} onPress={submit}>
                    <Text bold size={16} lineHeight={20} color={vardumColors.green}>
                      {t('filters.ok_button.default')}
                    </Text>
                  </Touchable>
                )}
              </TurningRow>
            )}
            <View style={styles.list}>
              {menu.query ? (
                list
              ) : (
                <ScrollView keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
                  {list}
                </ScrollView>
              )}
            </View>
          </>
        );
      }}
    </SlidingSheet>
  );
}

const styles = StyleSheet.create({
  header: { justifyContent: 'space-between', gap: 10, height: 60, paddingHorizontal: 15 },
  title: { flexShrink: 1 },
  list: { flexShrink: 1, paddingHorizontal: 15, paddingBottom: 20 },
});

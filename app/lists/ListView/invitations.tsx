import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import type { ListRecord } from '@/core/records/community';
import { commonStyles, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

/** At the end of a list to which members may add. */
export function ListItemsFooter({ onAddItem }: { onAddItem: () => void }) {
  const { t } = useTexts();
  const { width } = useWindowDimensions();
  const add = t('list.view.add_button');
  return (
    <View style={styles.footerArea}>
      <Touchable
        activeOpacity={1}
        onPress={onAddItem}
        style={[styles.footer, { width: width - 30 }]}
        testID="addListItem">
        <AwesomeIcon name="list-ul" weight="solid" size={42} color={vardumColors.b90} />
        <Text center size={15} lineHeight={20} color={vardumColors.b60}>
          {t('list.view.items_list_footer')}
        </Text>
        <TurningRow text={add} style={styles.add}>
          <AwesomeIcon name="plus-circle" weight="solid" size={16} color={vardumColors.green} />
          <Text size={15} color={vardumColors.green}>
            {add}
          </Text>
        </TurningRow>
      </Touchable>
    </View>
  );
}

/** The same, as a button above the items. */
export function ListCallToAction({ cta, onPress }: { cta?: ListRecord['cta']; onPress: () => void }) {
  const { t } = useTexts();
  return (
    <View style={styles.callArea}>
      <Touchable activeOpacity={1} onPress={onPress} style={styles.call} testID="listCallToAction">
        <Text bold center size={15} numberOfLines={1} color={vardumColors.white}>
          {cta?.title || t('list.view.cta.title')}
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  footerArea: { marginTop: 20, paddingVertical: 20, borderTopWidth: 1, borderTopColor: vardumColors.b90 },
  footer: {
    gap: 10,
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    height: 175,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderRadius: 10,
    borderStyle: 'dashed',
    borderColor: vardumColors.b80,
  },
  add: { gap: 6 },
  callArea: { marginTop: 15, marginHorizontal: 15 },
  call: {
    justifyContent: 'center',
    height: 45,
    paddingHorizontal: 15,
    borderRadius: 10,
    backgroundColor: vardumColors.green,
    ...commonStyles.greenBtnShadow,
  },
});

import { ScrollView, StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { Icon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { offsetFromTop } from '@/components/shared/headers/postEditor/offsetFromTop';
import { isEqual } from '@/core/collections';
import { isRTL } from '@/core/text/direction';
import { uiConstants, vardumColors } from '@/core/tokens';
import { postUiDefinitions, uiColorDefinitions, uiDefinitions } from '@/core/vocabulary/looks';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';

import { getOfferedPostTypes, type Offer } from './offeredPostTypes';

type Props = Offer & { onTypeChanged: (type: string) => void };

/** The kinds of post to choose from, below the first row of the editor's header. */
export function PostTypePicker({ onTypeChanged, ...offer }: Props) {
  const types = useAppSelector(state => getOfferedPostTypes(state, offer), isEqual);
  return (
    <View style={styles.panel}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.list} testID="postTypePicker">
        {types.map((type, index) => (
          <TypeRow key={type} type={type} isLast={index === types.length - 1} onPress={() => onTypeChanged(type)} />
        ))}
      </ScrollView>
    </View>
  );
}

type RowProps = { type: string; isLast: boolean; onPress: () => void };

function TypeRow({ type, isLast, onPress }: RowProps) {
  const { t } = useTexts();
  const text = t(`post_editor.post_type_definitions.${type}.text`);
  const { name, color = uiColorDefinitions[type] } = postUiDefinitions[type] ?? {};
  const general = uiDefinitions[type];
  const isRightToLeft = isRTL(text);
  return (
    <Touchable
      onPress={onPress}
      style={[turnedRow(isRightToLeft), styles.row, !isLast && styles.line]}
      testID={`${type}PostType`}>
      <View style={styles.glyph}>
        <Icon
          name={name ?? general?.name ?? ''}
          isAwesomeIcon={!general?.isVardumIcon}
          weight="solid"
          size={22}
          color={color}
        />
      </View>
      <Text alignLocale size={16} lineHeight={20} numberOfLines={1} color={vardumColors.b30} style={styles.text}>
        {text}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    top: offsetFromTop,
    bottom: 0,
    left: 0,
    right: 0,
    overflow: 'hidden',
    borderTopRightRadius: 15,
    backgroundColor: vardumColors.white,
  },
  list: { paddingHorizontal: 15, paddingBottom: uiConstants.FOOTER_MARGIN_BOTTOM },
  row: { gap: 15, height: 70 },
  line: { borderBottomWidth: 1, borderBottomColor: vardumColors.b90 },
  glyph: { alignItems: 'center', width: 30 },
  text: { flex: 1, minWidth: 0 },
});

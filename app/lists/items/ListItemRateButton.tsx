import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { Text } from '@/components/kit/texts/Text';
import { commonStyles, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

type Props = { isRated?: boolean; onChange: () => void };

/** Leads to the member's review of an item's page. */
export function ListItemRateButton({ isRated = false, onChange }: Props) {
  const { t } = useTexts();
  return (
    <Touchable activeOpacity={0.5} onPress={onChange} style={styles.button} testID="listItemRateButton">
      <View style={[styles.disc, isRated ? styles.rated : commonStyles.smallShadow]}>
        <AwesomeIcon
          {...(isRated
            ? ({ name: 'check', weight: 'solid', size: 16, color: vardumColors.b70 } as const)
            : ({ name: 'star', weight: 'light', size: 18, color: vardumColors.b30 } as const))}
        />
      </View>
      <Text center size={13} lineHeight={16} color={isRated ? vardumColors.b70 : vardumColors.b30}>
        {t(isRated ? 'list.item.view.rated' : 'list.item.view.rate')}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', gap: 4, minWidth: 44 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: vardumColors.white,
  },
  rated: { backgroundColor: vardumColors.paleGreyTwo },
});

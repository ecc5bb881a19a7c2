import { ScrollView, StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { AwesomeIcon } from '@/components/kit/icons';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { Header } from '@/components/shared/headers/Header';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';

/** What the members of a group have agreed to. */
export function GroupRules({ route: { params } }: ScreenProps<'GroupRules'>) {
  const { t } = useTexts();
  const { openActionSheet } = params;
  const rules = textOf(params.rules);
  const title = t('groups.rules.header');
  return (
    <View style={styles.screen}>
      <Header
        hasBackButton
        isHideSearch
        title={textOf(params.name)}
        rightComponent={
          openActionSheet && <IconButton name="more-horizontal" iconSize={28} onPress={openActionSheet} />
        }
      />
      <TurningRow text={title} style={styles.title}>
        <AwesomeIcon name="badge-check" weight="solid" size={24} color={vardumColors.green} />
        <Text bold size={20} lineHeight={25} color={vardumColors.b30} role="heading">
          {title}
        </Text>
      </TurningRow>
      <ScrollView contentContainerStyle={styles.rules}>
        <Text size={16} lineHeight={24} color={vardumColors.b30} style={isRTL(rules) ? styles.right : styles.left}>
          {rules}
        </Text>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.white },
  title: {
    gap: 10,
    height: 60,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: vardumColors.b90,
    backgroundColor: vardumColors.paleGreyTwo,
  },
  rules: { paddingHorizontal: 15, paddingVertical: 20 },
  left: { textAlign: 'left' },
  right: { textAlign: 'right' },
});

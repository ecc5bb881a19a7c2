import { ScrollView, StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { Text } from '@/components/kit/texts/Text';
import { GroupRulesTitle } from '@/components/shared/entity/groups/GroupRulesTitle';
import { Header } from '@/components/shared/headers/Header';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';

/** What the members of a group have agreed to. */
export function GroupRules({ route }: ScreenProps<'GroupRules'>) {
  const { name, openActionSheet } = route.params;
  const rules = useNeededParam(textOf(route.params.rules), route);
  if (rules === undefined) return null;
  return (
    <View style={styles.screen}>
      <Header
        hasBackButton
        isHideSearch
        title={textOf(name)}
        rightComponent={
          openActionSheet && <IconButton name="more-horizontal" iconSize={28} onPress={openActionSheet} />
        }
      />
      <GroupRulesTitle />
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
  rules: { paddingHorizontal: 15, paddingVertical: 20 },
  left: { textAlign: 'left' },
  right: { textAlign: 'right' },
});

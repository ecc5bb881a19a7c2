import { StyleSheet, View } from 'react-native';

import { vardumColors } from '@/core/tokens';

import { IconButton } from '../buttons/IconButton';
import { VardumIcon } from '../icons';
import { Text } from '../texts/Text';

type Props = { icon: string; title: string; content: string; onRefresh?: () => void };

/** Takes the place of what failed. With `onRefresh` its icon is a button. */
export function ErrorStateLayout({ icon, title, content, onRefresh }: Props) {
  return (
    <View style={styles.page}>
      {onRefresh ? (
        <IconButton
          name={icon}
          size="xlarge"
          iconSize={45}
          iconColor="white"
          aria-label={content}
          style={styles.button}
          onPress={onRefresh}
        />
      ) : (
        <VardumIcon name={icon} size={100} color={vardumColors.emptyGrey} />
      )}
      <Text center medium size={22} lineHeight={30} color={vardumColors.placeholderGrey} style={styles.text}>
        {title}
      </Text>
      <Text center size={15} lineHeight={22} color={vardumColors.placeholderGrey} style={styles.text}>
        {content}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 42.5 },
  button: { marginBottom: 25, borderRadius: 35, backgroundColor: vardumColors.emptyGrey },
  text: { marginBottom: 9 },
});

import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { VardumIcon } from '@/components/kit/icons';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';

type Props = { text: string; icon?: string; style?: StyleProp<ViewStyle> };

/** A search that has found nothing. */
export const EmptySearch = ({ text, icon = 'search-big', style }: Props) => (
  <View style={[styles.page, style]}>
    <VardumIcon name={icon} size={50} color={vardumColors.emptyGrey} />
    <Text center medium size={22} lineHeight={28} color={vardumColors.placeholderGrey}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingVertical: 30,
    paddingHorizontal: 50,
  },
});

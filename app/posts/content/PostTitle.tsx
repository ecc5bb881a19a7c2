import { StyleSheet } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';

type Props = { children: string; isPostPage?: boolean; isDeal?: boolean };

/** The title of a post: two lines of it, and all of it on the post's page. */
export function PostTitle({ children, isPostPage = false, isDeal = false }: Props) {
  const { size, lineHeight } = looks[isPostPage ? 'page' : 'card'][isDeal ? 'deal' : 'other'];
  return (
    <Text
      bold
      alignLocale
      role="heading"
      size={size}
      lineHeight={lineHeight}
      numberOfLines={isPostPage ? undefined : 2}
      color={vardumColors.b30}
      style={isPostPage && styles.onPage}
      testID={children}>
      {children}
    </Text>
  );
}

const looks = {
  card: { deal: { size: 18, lineHeight: 24 }, other: { size: 20, lineHeight: 28 } },
  page: { deal: { size: 24, lineHeight: 30 }, other: { size: 22, lineHeight: 28 } },
};

const styles = StyleSheet.create({ onPage: { marginTop: 4, marginBottom: 3 } });

import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { commonStyles, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { useUser } from '../hooks/useUser';
import { AwesomeIcon } from '../icons';
import { Avatar } from '../pictures/Avatar';
import { PlaceholderRectangle } from '../states/PlaceholderRectangle';
import { Text } from '../texts/Text';

type Props = {
  /** The main look's invitation. */
  text?: string;
  /** The green look, which says "Post" alone. */
  isSecondary?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onPress: () => void;
};

/** Invites the member to write a post. */
export function PostButton({ text, isSecondary = false, style, testID = 'postButton', onPress }: Props) {
  const { t } = useTexts();
  const label = t('home.post_button');
  if (isSecondary) {
    return (
      <Pressable style={[commonStyles.shadow, styles.secondary, style]} onPress={onPress}>
        <AwesomeIcon name="plus-circle" weight="solid" size={16} color={vardumColors.white} style={styles.plus} />
        <Text bold size={15} color={vardumColors.white} testID={testID}>
          {label}
        </Text>
      </Pressable>
    );
  }
  return (
    <Pressable style={[commonStyles.shadow, styles.main, style]} onPress={onPress}>
      <OwnAvatar />
      <Text size={16} lineHeight={18} color={vardumColors.b60} numberOfLines={1} style={styles.text} testID={testID}>
        {text}
      </Text>
      <Text bold size={15} color={vardumColors.azure} style={styles.label}>
        {label}
      </Text>
    </Pressable>
  );
}

/** Stands there until its screen has loaded. */
export function PostButtonEmptyState() {
  return (
    <View style={[commonStyles.shadow, styles.main]}>
      <OwnAvatar />
      <PlaceholderRectangle width="45%" borderRadius={18} style={styles.placeholder} />
    </View>
  );
}

function OwnAvatar() {
  const user = useUser();
  return (
    <Avatar
      size="medium1"
      entityId={user?.id}
      name={user?.name}
      themeColor={user?.themeColor}
      thumbnail={user?.media?.thumbnail}
      linkable={false}
      style={styles.avatar}
    />
  );
}

const styles = StyleSheet.create({
  main: { flexDirection: 'row', alignItems: 'center', height: 55, marginHorizontal: 10, borderRadius: 15 },
  avatar: { marginHorizontal: 10 },
  text: { flex: 1, textAlign: 'left' },
  label: { marginLeft: 10, marginRight: 15 },
  placeholder: { marginTop: 12 },
  secondary: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 45,
    borderRadius: 10,
    backgroundColor: vardumColors.green,
  },
  plus: { marginRight: 5 },
});

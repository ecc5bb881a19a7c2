import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { isRTL } from '@/core/text/direction';
import { commonStyles, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { useUser } from '../hooks/useUser';
import { AwesomeIcon } from '../icons';
import { turnedRow } from '../layout/TurningRow';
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
  const direction = turnedRow(isRTL(text || label));
  if (isSecondary) {
    return (
      <Pressable role="button" style={[commonStyles.shadow, direction, styles.secondary, style]} onPress={onPress}>
        <AwesomeIcon name="plus-circle" weight="solid" size={16} color={vardumColors.white} />
        <Text bold size={15} color={vardumColors.white} testID={testID}>
          {label}
        </Text>
      </Pressable>
    );
  }
  return (
    <Pressable role="button" style={[commonStyles.shadow, direction, styles.main, style]} onPress={onPress}>
      <OwnAvatar />
      <Text
        alignLocale
        size={16}
        lineHeight={18}
        color={vardumColors.b60}
        numberOfLines={1}
        style={styles.text}
        testID={testID}>
        {text}
      </Text>
      <Text bold size={15} color={vardumColors.azure}>
        {label}
      </Text>
    </Pressable>
  );
}

/** Stands there until its screen has loaded. */
export function PostButtonEmptyState() {
  return (
    <View style={[commonStyles.shadow, turnedRow(false), styles.main]}>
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
    />
  );
}

const styles = StyleSheet.create({
  main: { gap: 10, height: 55, marginHorizontal: 10, paddingHorizontal: 10, borderRadius: 15 },
  text: { flex: 1 },
  placeholder: { marginTop: 12 },
  secondary: {
    justifyContent: 'center',
    gap: 5,
    height: 45,
    borderRadius: 10,
    backgroundColor: vardumColors.green,
  },
});

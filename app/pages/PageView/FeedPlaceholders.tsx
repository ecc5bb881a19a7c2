import { StyleSheet, View } from 'react-native';

import { TextButton } from '@/components/kit/buttons/TextButton';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

/** In an empty feed, for who could fill it. */
export const FeedPlaceholderOwner = () => (
  <View style={[styles.box, styles.forOwner]}>
    <Words whose="owner" />
  </View>
);

export function FeedPlaceholderVisitor({ onInvite }: { onInvite: () => void }) {
  const { t } = useTexts();
  return (
    <View style={styles.box}>
      <Words whose="visitor" />
      <TextButton size="large" onPress={onInvite} customStyle={styles.button} testID="inviteToEmptyFeed">
        {t('page.view.sub_tab_1.visitor_empty_state.invite_friends_button')}
      </TextButton>
    </View>
  );
}

function Words({ whose }: { whose: 'owner' | 'visitor' }) {
  const { t } = useTexts();
  const texts = `page.view.sub_tab_1.${whose}_empty_state`;
  return (
    <>
      <Text medium center size={22} lineHeight={30} color={vardumColors.b60}>
        {t(`${texts}.header`)}
      </Text>
      <Text center size={15} lineHeight={23} color={vardumColors.b60} style={styles.text}>
        {t(`${texts}.text`)}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 300,
    padding: 50,
    backgroundColor: vardumColors.fillGrey,
  },
  forOwner: { padding: 48 },
  text: { marginTop: 10 },
  button: { marginTop: 30 },
});

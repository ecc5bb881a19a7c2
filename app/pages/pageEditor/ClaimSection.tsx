import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { NewTextButton } from '@/components/kit/buttons/NewTextButton';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { ClaimModal } from './ClaimModal';

type Props = { pageId?: string; themeColor: string; onClaimed: () => void };

/** A page that exists belongs to somebody: maybe to the member. */
export function ClaimSection({ pageId, themeColor, onClaimed }: Props) {
  const { t } = useTexts();
  const [isClaiming, setIsClaiming] = useState(false);
  return (
    <View style={styles.section}>
      <Text center size={16} lineHeight={22} color={vardumColors.b30}>
        {t('page.create.part2.existing_page_disclaimer')}
      </Text>
      <NewTextButton
        width={200}
        customColor={themeColor}
        activeOpacity={0.7}
        onPress={() => setIsClaiming(true)}
        textStyle={styles.label}
        testID="claimOwnership">
        {t('page.create.part2.claim_ownership')}
      </NewTextButton>
      <ClaimModal
        isModalVisible={isClaiming}
        pageId={pageId}
        onCancelAction={() => setIsClaiming(false)}
        onDoneAction={() => {
          setIsClaiming(false);
          onClaimed();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { alignItems: 'center', gap: 20, paddingVertical: 10 },
  label: { color: vardumColors.white },
});

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { AwesomeIcon } from '@/components/kit/icons';
import { mirrored, turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { postTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';

type Props = {
  header?: ReactNode;
  postType?: string;
  navigateToAll?: () => void;
  color?: string;
};

const typesWithoutLink: (string | undefined)[] = [postTypes.STATUS_UPDATE, postTypes.NEWS];

/** A carousel begins where its title does. */
export function useIsTurned(header: ReactNode) {
  const isInterfaceRightToLeft = useIsRightToLeft();
  return typeof header === 'string' ? isRTL(header) : isInterfaceRightToLeft;
}

/** What a carousel shows, and the way to all of it. */
export function SuggestedItemsHeader({ header, postType, navigateToAll, color = vardumColors.greenBlue }: Props) {
  const { t } = useTexts();
  const isRightToLeft = useIsTurned(header);
  const row = turnedRow(isRightToLeft);
  return (
    <View style={[row, styles.header]}>
      <View style={styles.title}>
        {typeof header === 'string' ? (
          <Text bold alignLocale size={22} lineHeight={28} role="heading">
            {header}
          </Text>
        ) : (
          header
        )}
      </View>
      {navigateToAll && !typesWithoutLink.includes(postType) && (
        <Touchable hitSlop={reach} onPress={navigateToAll} style={[row, styles.link]} testID="seeAllSuggestions">
          <Text size={14} lineHeight={20} color={color}>
            {t('feed.suggested_items.see_all')}
          </Text>
          <AwesomeIcon
            name="arrow-circle-right"
            weight="solid"
            size={14}
            color={color}
            style={mirrored(isRightToLeft)}
          />
        </Touchable>
      )}
    </View>
  );
}

const reach = { left: 15, top: 5, right: 5, bottom: 5 };

const styles = StyleSheet.create({
  header: { gap: 10, marginBottom: 15, marginHorizontal: 15 },
  title: { flex: 1 },
  link: { gap: 5 },
});

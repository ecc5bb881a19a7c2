import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { VardumIcon } from '@/components/kit/icons';
import { mirrored, turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { AvatarsList, type AvatarRecord } from '@/components/shared/AvatarsList';
import { uniqBy } from '@/core/collections';
import { vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

type Props = {
  pageId: string;
  totalSaves: number;
  totalFollowed: number;
  /** The first of each. */
  savers?: readonly AvatarRecord[];
  followers?: readonly AvatarRecord[];
};

/** Whoever likes a page, for its owner. */
export function SaversAndFollowersSummary({ pageId, totalSaves, totalFollowed, savers = [], followers = [] }: Props) {
  const { t, p } = useTexts();
  const isRightToLeft = useIsRightToLeft();
  const counts = [
    totalSaves > 0 && t('page.view.saved_count', { count: totalSaves }),
    totalFollowed > 0 && p(totalFollowed, 'page.view.followers_count'),
  ];
  return (
    <Touchable
      activeOpacity={0.7}
      onPress={() => navigationService.navigate(screenNames.SaversAndFollowers, { pageId })}
      style={styles.summary}
      testID="saversAndFollowers">
      <Text alignLocale size={13} lineHeight={18} color={vardumColors.b60}>
        {counts.filter(Boolean).join(' • ')}
      </Text>
      <View style={[turnedRow(isRightToLeft), styles.people]}>
        <AvatarsList list={uniqBy([...savers, ...followers], 'id')} maxAvatars={8} />
        <VardumIcon name="right-arrow" size={16} color={vardumColors.b60} style={mirrored(isRightToLeft)} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  summary: { gap: 8, paddingHorizontal: 15, paddingVertical: 15 },
  people: { justifyContent: 'space-between' },
});

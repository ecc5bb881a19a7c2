import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { pick } from '@/core/collections';
import { isIOS } from '@/core/device';
import type { ProfileRecord } from '@/core/records/member';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

type Props = Pick<ProfileRecord, 'user' | 'pages'> & { isViewingOwnProfile: boolean };

const NO_BREAK_SPACE = '\u00A0';

/** "Owner of 3 Pages: Café Shemesh, …": the number leads to their list, each name to its page. */
export function OwnedPagesLine({ user, pages, isViewingOwnProfile }: Props) {
  const { t } = useTexts();
  const { data = [], totalCount = 0 } = pages ?? {};
  const ownerOf = t('profile.view.owner_of');
  const isRightToLeft = isRTL(ownerOf);

  const openPages = () =>
    navigationService.navigate(screenNames.ProfilePagesList, {
      user: pick(user, 'id', 'name'),
      isOwnProfile: isViewingOwnProfile,
    });
  // Android finds no links in a line that reads from the right.
  const openFromLine = isRightToLeft && !isIOS ? openPages : undefined;
  const look = { size: 16, lineHeight: 22, color: vardumColors.b30 } as const;
  const link = { ...look, color: vardumColors.azure, role: 'link' } as const;
  return (
    <View style={[turnedRow(isRightToLeft), styles.line]}>
      <Text {...look} onPress={openFromLine} style={styles.whole}>
        {ownerOf}
        {NO_BREAK_SPACE}
      </Text>
      {totalCount > 1 && (
        <Text {...link} onPress={openPages} style={styles.whole}>
          {t('profile.view.owner_of_pages', { count: totalCount })}
          {NO_BREAK_SPACE}
        </Text>
      )}
      {/* Names in other letters are cut at their own end. */}
      <Text {...look} numberOfLines={1} onPress={openFromLine} style={styles.names}>
        {data.map(({ id, name }, index) => (
          <Fragment key={id}>
            {index > 0 && ', '}
            <Text {...link} onPress={() => navigationService.navigate(screenNames.PageView, { entityId: id })}>
              {name}
            </Text>
          </Fragment>
        ))}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexShrink: 1 },
  whole: { flexShrink: 0 },
  names: { flexShrink: 1 },
});

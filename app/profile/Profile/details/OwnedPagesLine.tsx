import { Fragment } from 'react';
import { StyleSheet } from 'react-native';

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
  return (
    <Text
      size={16}
      lineHeight={22}
      numberOfLines={1}
      color={vardumColors.b30}
      // Android finds no links in a line that reads from the right.
      onPress={isRightToLeft && !isIOS ? openPages : undefined}
      style={[styles.line, isRightToLeft && styles.right]}>
      {ownerOf}
      {NO_BREAK_SPACE}
      {totalCount > 1 && (
        <>
          <Text size={16} lineHeight={22} color={vardumColors.azure} role="link" onPress={openPages}>
            {t('profile.view.owner_of_pages', { count: totalCount })}
          </Text>
          {NO_BREAK_SPACE}
        </>
      )}
      {data.map(({ id, name }, index) => (
        <Fragment key={id}>
          {index > 0 && ', '}
          <Text
            size={16}
            lineHeight={22}
            color={vardumColors.azure}
            role="link"
            onPress={() => navigationService.navigate(screenNames.PageView, { entityId: id })}>
            {name}
          </Text>
        </Fragment>
      ))}
    </Text>
  );
}

const styles = StyleSheet.create({
  line: { flexShrink: 1 },
  right: { textAlign: 'right', writingDirection: 'rtl' },
});

import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { AwesomeIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import type { ProfileRecord } from '@/core/records/member';
import { vardumColors } from '@/core/tokens';
import { screenGroupNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

import { describeAge, describeRelationship, describeWork } from './describeMember';
import { OwnedPagesLine } from './OwnedPagesLine';

type Props = {
  profile: ProfileRecord;
  isViewingOwnProfile: boolean;
  navigateToEditProfile: (focusField: string) => void;
};

/** Age, relationship, work and pages. Owners are also asked for what is missing. */
export function PersonalDetails({ profile, isViewingOwnProfile, navigateToEditProfile }: Props) {
  const texts = useTexts();
  const { t } = texts;
  const isRightToLeft = useIsRightToLeft();
  const { user, pages } = profile;
  const hasPages = Boolean(pages?.totalCount);
  const details = [
    { icon: 'birthday-cake', size: 15, text: describeAge(profile, texts), missing: 'date_of_birth' },
    { icon: 'heart', size: 14, text: describeRelationship(profile, texts), missing: 'relationship' },
    { icon: 'suitcase', size: 14, text: describeWork(profile, texts), missing: 'workplace' },
  ];
  if (!isViewingOwnProfile && !hasPages && details.every(({ text }) => !text)) return null;

  return (
    <View style={styles.block}>
      {details.map(({ icon, size, text, missing }) => {
        if (text) return <Row key={icon} {...{ icon, size, text, isRightToLeft }} />;
        return (
          isViewingOwnProfile && (
            <Row
              key={icon}
              {...{ icon, size, isRightToLeft }}
              text={t(`profile.view.${missing}_placeholder`)}
              onPress={() => navigateToEditProfile(missing)}
            />
          )
        );
      })}
      {hasPages && (
        <View style={[turnedRow(isRightToLeft), styles.row]}>
          <Glyph icon="globe" />
          <OwnedPagesLine {...{ user, pages, isViewingOwnProfile }} />
        </View>
      )}
      {isViewingOwnProfile && (
        <Row
          icon="globe"
          text={t('profile.view.create_a_business')}
          isRightToLeft={isRightToLeft}
          onPress={() => navigationService.navigate(screenGroupNames.CREATE_PAGE_MODAL)}
        />
      )}
    </View>
  );
}

const Glyph = ({ icon, size = 14 }: { icon: string; size?: number }) => (
  <AwesomeIcon name={icon} weight="solid" size={size} color={vardumColors.b70} style={styles.glyph} />
);

type RowProps = { icon: string; size?: number; text: string; isRightToLeft: boolean; onPress?: () => void };

/** A row to press invites to fill it. */
const Row = ({ icon, size, text, isRightToLeft, onPress }: RowProps) => (
  <Touchable
    accessible={Boolean(onPress)}
    role={onPress && 'button'}
    onPress={onPress}
    style={[turnedRow(isRightToLeft), styles.row, !onPress && styles.plain]}>
    <Glyph icon={icon} size={size} />
    <Text
      size={16}
      lineHeight={22}
      color={onPress ? vardumColors.azure : vardumColors.b30}
      style={[styles.text, isRightToLeft && styles.right]}>
      {text}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  block: { gap: 10, marginTop: 10, marginHorizontal: 15 },
  row: { gap: 10 },
  plain: { pointerEvents: 'none' },
  glyph: { flexShrink: 0, width: 20, textAlign: 'center' },
  text: { flexShrink: 1 },
  right: { textAlign: 'right' },
});

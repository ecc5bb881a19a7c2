import { StyleSheet, View } from 'react-native';

import { CallToActionArea } from '@/components/kit/buttons/CallToActionArea';
import { Text } from '@/components/kit/texts/Text';
import { HtmlTextWithLinks } from '@/components/shared/richText/HtmlTextWithLinks';
import type { ProfileRecord } from '@/core/records/member';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

type Props = Pick<ProfileRecord, 'bio' | 'name'> & {
  isViewingOwnProfile: boolean;
  navigateToEditProfile: (focusField: string) => void;
};

/** What members write about themselves; owners are invited to. */
export function Bio({ bio, name, isViewingOwnProfile, navigateToEditProfile }: Props) {
  const { t } = useTexts();
  if (!bio && !isViewingOwnProfile) return null;
  return (
    <View style={styles.block}>
      <Text bold alignLocale size={16} lineHeight={22} color={vardumColors.b30} role="heading">
        {isViewingOwnProfile
          ? t('profile.view.details_title.mine')
          : t('profile.view.details_title.others', { firstName: name?.firstName ?? '' })}
      </Text>
      {bio ? (
        <HtmlTextWithLinks text={bio} lineHeight={22} ctaTextStyle={styles.more} />
      ) : (
        <CallToActionArea
          text={t('profile.view.bio_placeholder')}
          textColor={vardumColors.azure}
          borderColor={vardumColors.azure}
          backgroundColor={vardumColors.transparent}
          onPress={() => navigateToEditProfile('bio')}
          style={styles.invitation}
          testID="addBio"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 10, marginTop: 25, marginHorizontal: 15 },
  more: { backgroundColor: vardumColors.paleGreyTwo },
  invitation: { height: 100, paddingHorizontal: 15 },
});

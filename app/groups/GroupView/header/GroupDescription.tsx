import { StyleSheet, View } from 'react-native';

import { CallToActionArea } from '@/components/kit/buttons/CallToActionArea';
import { HtmlTextWithLinks } from '@/components/shared/richText/HtmlTextWithLinks';
import type { GroupRecord } from '@/core/records/community';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

type Props = { group: GroupRecord; isAdmin: boolean };

/** What the group is about; administrators are asked to say it. */
export function GroupDescription({ group, isAdmin }: Props) {
  const { t } = useTexts();
  if (group.description) {
    return (
      <View style={styles.section} testID="groupViewDescriptionContainer">
        <HtmlTextWithLinks
          text={group.description}
          numberOfLines={3}
          lineHeight={22}
          ctaText={t('posts.cta_button')}
          textStyle={styles.text}
          wrapperStyle={styles.centred}
        />
      </View>
    );
  }
  if (!isAdmin) return null;
  return (
    <CallToActionArea
      text={t('groups.view.description_placeholder')}
      onPress={() => navigationService.navigate(screenNames.GroupEdit, { data: group })}
      style={[styles.section, styles.invitation]}
    />
  );
}

const styles = StyleSheet.create({
  section: { width: '100%' },
  text: { fontSize: 16, textAlign: 'center' },
  centred: { alignItems: 'center' },
  invitation: { minHeight: 60, paddingHorizontal: 15, paddingVertical: 10 },
});

import { StyleSheet } from 'react-native';

import { CallToActionArea } from '@/components/kit/buttons/CallToActionArea';
import { HtmlTextWithLinks } from '@/components/shared/richText/HtmlTextWithLinks';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

type Props = { description?: string; isOwner: boolean; gotoEdit: () => void };

/** What a page says of itself; its owner is reminded to say something. */
export function Description({ description, isOwner, gotoEdit }: Props) {
  const { t } = useTexts();
  if (isOwner && !description) {
    return <CallToActionArea text={t('page.view.description_cta')} onPress={gotoEdit} style={styles.area} />;
  }
  return (
    <HtmlTextWithLinks
      selectable
      text={description}
      numberOfLines={3}
      lineHeight={22}
      textStyle={styles.text}
      wrapperStyle={styles.description}
    />
  );
}

const styles = StyleSheet.create({
  area: { minHeight: 60, marginTop: 15, marginHorizontal: 15, paddingHorizontal: 15, paddingVertical: 10 },
  description: { marginTop: 10, marginHorizontal: 15 },
  text: { fontSize: 16, lineHeight: 22, color: vardumColors.b30 },
});

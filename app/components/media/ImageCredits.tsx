import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/kit/pictures/Picture';
import { HTMLView } from '@/components/kit/texts/HTMLView';
import images from '@/core/images';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { openTextLink } from '@/shell/session/openTextLink';

import { getCreditsData, type MediaExtraInfo } from './photoCredits';

type Props = {
  extraInfo: MediaExtraInfo;
  /** Room below the text, where something else lies over the picture's edge. */
  marginBottom?: number;
};

/** Names the photographer along the lower edge of a stock photo. */
export function ImageCredits({ extraInfo, marginBottom = 0 }: Props) {
  const { t } = useTexts();
  const links = getCreditsData({ extraInfo });
  if (!links) return null;
  return (
    <View style={[styles.band, { minHeight: 36 + marginBottom, paddingBottom: 2 + marginBottom }]}>
      <Picture source={images.common.gradientDarkBlue} resizeMode="stretch" style={styles.gradient} />
      <HTMLView
        html={t('image_picker.credits', links)}
        wrapperProps={{ size: 11, color: vardumColors.white }}
        tagsStyles={{ a: styles.link }}
        onLinkPress={openTextLink}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', left: 0, right: 0, bottom: 0, justifyContent: 'flex-end', paddingHorizontal: 14 },
  gradient: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0, width: undefined, height: undefined },
  link: { textDecorationLine: 'underline' },
});

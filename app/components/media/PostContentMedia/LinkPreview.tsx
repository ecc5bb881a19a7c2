import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { Text } from '@/components/kit/texts/Text';
import images from '@/core/images';
import type { LinkRecord } from '@/core/records/common';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { systemLinks } from '@/platform/systemLinks/systemLinks';
import { navigationService } from '@/shell/navigation/navigationService';
import { isIosAndItunesLink } from '@/shell/session/linkUtils';

import { Image } from '../Image';

export type PreviewedLink = LinkRecord & { info?: { image?: string; media?: { url?: string } } };

type Props = {
  link: PreviewedLink;
  width: number;
  /** Of the picture, by its ratio. */
  getHeight: (ratio?: number) => number;
};

function openLink({ url = '', info }: PreviewedLink) {
  if (isIosAndItunesLink(url)) return void systemLinks.open(url);
  navigationService.navigate(screenNames.WebView, { url, title: info?.title });
}

/** What a post links to. Only a preview with a picture opens the page: the text above it holds the link as well. */
export function LinkPreview({ link, width, getHeight }: Props) {
  const { info, host } = link;
  const picture = info?.media?.url ?? info?.image;
  if (!picture) {
    return (
      <View style={styles.plain}>
        <Details host={host} title={info?.title} hostColor={vardumColors.b60} titleColor={vardumColors.b30} />
      </View>
    );
  }
  return (
    <Touchable activeOpacity={1} hitSlop={0} role="link" onPress={() => openLink(link)}>
      <Image source={{ uri: picture }} style={[styles.picture, { width, height: getHeight(info?.ratio) }]} />
      <View style={styles.overPicture}>
        <Image source={images.common.gradientDownTop} resizeMode="stretch" style={styles.gradient} />
        <Details host={host} title={info?.title} hostColor={vardumColors.white} titleColor={vardumColors.white} />
      </View>
    </Touchable>
  );
}

type DetailsProps = { host?: string; title?: string; hostColor: string; titleColor: string };

const Details = ({ host, title, hostColor, titleColor }: DetailsProps) => (
  <View style={styles.details}>
    <Text size={13} lineHeight={20} numberOfLines={1} color={hostColor} style={isRTL(title) && styles.right}>
      {host}
    </Text>
    <Text bold alignLocale size={13} lineHeight={18} numberOfLines={3} color={titleColor}>
      {title}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  // In line with the text of the post.
  plain: {
    paddingHorizontal: 5,
    borderBottomWidth: 1,
    borderBottomColor: vardumColors.b90,
    backgroundColor: vardumColors.white,
  },
  // The words over it are white, also while it is on its way.
  picture: { backgroundColor: vardumColors.b60 },
  overPicture: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  gradient: { position: 'absolute', left: 0, bottom: 0, width: '100%', height: '125%' },
  details: { padding: 10 },
  right: { textAlign: 'right' },
});

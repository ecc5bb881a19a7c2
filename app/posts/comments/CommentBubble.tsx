import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { useUser } from '@/components/kit/hooks/useUser';
import { InsiderBadge } from '@/components/kit/pictures/InsiderBadge';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { CountryIcon } from '@/components/shared/CountryIcon';
import { openActor } from '@/components/shared/entity/actors';
import { usePostTime } from '@/components/shared/entity/texts/usePostTime';
import { HtmlTextWithLinks } from '@/components/shared/richText/HtmlTextWithLinks';
import { isBoundlessEnabled } from '@/core/communityFeatures';
import type { CommentRecord } from '@/core/records/comment';
import type { MediaRecord } from '@/core/records/common';
import { getTopUserRole } from '@/core/roles';
import { vardumColors } from '@/core/tokens';
import { componentNamesForAnalytics } from '@/core/vocabulary/analytics';
import { entityTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';

import { useCommentMenu, type CommentPlace } from './useCommentMenu';

type Props = CommentPlace & { comment: CommentRecord };

/** Who has written, when, and what. */
export function CommentBubble({ comment, ...place }: Props) {
  const openMenu = useCommentMenu({ comment, ...place });
  const { actor, text, mentions, media, posting } = comment;
  const role = getTopUserRole(actor?.roles);
  return (
    <View style={styles.bubble}>
      <View style={styles.header}>
        <Author comment={comment} />
        <IconButton
          name="more-horizontal"
          size="small"
          iconSize={22}
          iconColor="b70"
          disabled={posting}
          onPress={openMenu}
          testID="commentMoreBtn"
        />
      </View>
      {role && (
        <InsiderBadge
          inline
          type={role}
          tag={actor?.tags?.[0]}
          rolePrefix={actor?.rolePrefix}
          iconColor={vardumColors.white}
          iconSize={8}
          originEntity={componentNamesForAnalytics.COMMENT}
        />
      )}
      {Boolean(text) && (
        <HtmlTextWithLinks
          selectable
          text={text}
          mentions={mentions}
          numberOfLines={3}
          lineHeight={20}
          ctaTextStyle={styles.seeMore}
        />
      )}
      {media?.url && <CommentPicture media={media} />}
    </View>
  );
}

function Author({ comment: { actor, eventTime, posting } }: { comment: CommentRecord }) {
  const time = usePostTime({ eventTime });
  const user = useUser();
  const countryCode =
    actor?.type === entityTypes.PAGE ? actor.contextCountryCode?.[0] : actor?.journey?.originCountry?.countryCode;
  return (
    <View style={styles.author}>
      <Text
        bold
        size={14}
        lineHeight={20}
        numberOfLines={1}
        style={styles.name}
        onPress={actor && (() => openActor(actor))}>
        {actor?.name}
      </Text>
      {isBoundlessEnabled(user?.nationalityGroup) && countryCode !== undefined && (
        <CountryIcon countryCode={Number(countryCode)} size={15} />
      )}
      {!posting && (
        <Text forceLTR size={12} lineHeight={20} color={vardumColors.b60} style={styles.time}>
          {`· ${time}`}
        </Text>
      )}
    </View>
  );
}

function CommentPicture({ media }: { media: MediaRecord }) {
  const enlarge = () =>
    navigationService.navigate(screenNames.MediaGalleryModal, { medias: [media], transition: { fade: true } });
  return (
    <Touchable hitSlop={0} onPress={enlarge} testID="commentPicture">
      <Image source={{ uri: media.thumbnail || media.url }} style={styles.picture} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bubble: { gap: 4, padding: 10, borderRadius: 10, backgroundColor: vardumColors.b97 },
  seeMore: { backgroundColor: vardumColors.b97 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  author: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 5 },
  name: { flexShrink: 1 },
  time: { flexShrink: 0 },
  picture: { width: '100%', height: 300, borderRadius: 5 },
});

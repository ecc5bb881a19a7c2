import { StyleSheet, View } from 'react-native';

import { AwesomeIcon } from '@/components/kit/icons';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { Text } from '@/components/kit/texts/Text';
import { HtmlTextWithLinks } from '@/components/shared/richText/HtmlTextWithLinks';
import type { MentionRecord } from '@/core/records/comment';
import { commonStyles, vardumColors } from '@/core/tokens';

export type LinkPreviewCardProps = {
  title?: string;
  subtitle?: string;
  /** The subtitle is plain, and may take two lines. */
  longSubtitle?: boolean;
  subtitleMentions?: MentionRecord[];
  detailsText?: string;
  imageUrl?: string;
  /** The picture is that of a video. */
  videoPreview?: boolean;
  /** Its initials stand in place of a missing picture. */
  name?: string;
  themeColor?: string;
};

/** A link, or something shared, in small. */
export function LinkPreviewCard({
  title,
  subtitle,
  longSubtitle = false,
  subtitleMentions,
  detailsText,
  ...picture
}: LinkPreviewCardProps) {
  return (
    <TurningRow text={title || subtitle} style={styles.card}>
      {Boolean(picture.imageUrl || picture.name) && <CardPicture {...picture} />}
      <View style={styles.texts}>
        {Boolean(title) && (
          <Text bold alignLocale numberOfLines={1}>
            {title}
          </Text>
        )}
        {Boolean(subtitle) &&
          (longSubtitle ? (
            <Text alignLocale numberOfLines={2}>
              {subtitle}
            </Text>
          ) : (
            <View style={styles.subtitle}>
              <HtmlTextWithLinks
                showTranslateButton={false}
                text={subtitle}
                mentions={subtitleMentions}
                numberOfLines={1}
                ctaText=""
                // A press belongs to the card.
                onPress={() => undefined}
              />
            </View>
          ))}
        {Boolean(detailsText) && (
          <Text alignLocale numberOfLines={1} color={vardumColors.b30}>
            {detailsText}
          </Text>
        )}
      </View>
    </TurningRow>
  );
}

type PictureProps = Pick<LinkPreviewCardProps, 'imageUrl' | 'videoPreview' | 'name' | 'themeColor'>;

const CardPicture = ({ imageUrl, videoPreview, name, themeColor }: PictureProps) => (
  <View style={styles.picture}>
    <Avatar linkable={false} size="extraBig" thumbnail={imageUrl} name={name} themeColor={themeColor} />
    {videoPreview && (
      <View style={styles.videoCover}>
        <AwesomeIcon name="play" weight="solid" size={30} color={vardumColors.white} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: {
    ...commonStyles.shadow,
    height: 80,
    marginHorizontal: 15,
    marginVertical: 20,
    borderRadius: 5,
  },
  picture: { width: 81, height: 80, borderColor: vardumColors.b90, borderRightWidth: 1 },
  videoCover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: vardumColors.realBlack40,
  },
  texts: { flex: 1, minWidth: 0, gap: 2, paddingHorizontal: 10 },
  subtitle: { pointerEvents: 'none' },
});

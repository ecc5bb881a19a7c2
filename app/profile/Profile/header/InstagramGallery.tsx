import { FlatList, StyleSheet, View, type ViewProps } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { AwesomeIcon } from '@/components/kit/icons';
import { sideways } from '@/components/kit/layout/sideways';
import { mirrored, turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { MediaGalleryListItemPreview } from '@/components/media/gallery/MediaGalleryListItemPreview';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { connect } from '@/posts/photoSharing/instagramClient';
import { InstagramProvider } from '@/posts/photoSharing/InstagramProvider';
import { useAppDispatch } from '@/store/hooks';
import { analytics } from '@/telemetry/analytics';

type Props = {
  /** Opens the gallery; without one the owner is invited to connect. */
  token?: string | null;
  /** For a light background. */
  isDarkPlaceholder: boolean;
};

const SIDE = 60;

/** What a member shows at the photo-sharing service. */
export function InstagramGallery({ token, isDarkPlaceholder }: Props) {
  const turn = mirrored(useIsRightToLeft());
  const placeholders = Array.from({ length: 6 }, (_, index) => (
    <Placeholder key={index} isDarkPlaceholder={isDarkPlaceholder} />
  ));
  return (
    <InstagramProvider
      token={token}
      CtaComponent={<Invitation isDarkPlaceholder={isDarkPlaceholder} />}
      LoadingComponent={<View style={[styles.strip, styles.loading, turn]}>{placeholders}</View>}>
      {({ gallery }) => (
        <FlatList
          {...sideways}
          windowSize={5}
          data={gallery}
          keyExtractor={({ url }, index) => url ?? String(index)}
          renderItem={({ item, index }) => (
            <MediaGalleryListItemPreview
              medias={gallery}
              media={item}
              index={index}
              width={SIDE}
              fixedHeight={SIDE}
              resizeMode="cover"
              style={[styles.picture, turn]}
            />
          )}
          style={turn}
          contentContainerStyle={styles.strip}
        />
      )}
    </InstagramProvider>
  );
}

type PlaceholderProps = Pick<Props, 'isDarkPlaceholder'> & Pick<ViewProps, 'style'>;

const Placeholder = ({ isDarkPlaceholder, style }: PlaceholderProps) => (
  <View style={[styles.placeholder, isDarkPlaceholder && styles.dark, style]}>
    <AwesomeIcon
      name="instagram"
      weight="brands"
      size={22}
      color={isDarkPlaceholder ? vardumColors.azure : vardumColors.white}
    />
  </View>
);

function Invitation({ isDarkPlaceholder }: Pick<Props, 'isDarkPlaceholder'>) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const text = t('profile.view.instagram.connect_btn');
  const isRightToLeft = isRTL(text);
  const color = isDarkPlaceholder ? vardumColors.azure : vardumColors.white;

  const openService = () => {
    dispatch(connect());
    analytics.actionEvents.clickedConnectInstagram().dispatch();
  };
  return (
    <Touchable
      onPress={openService}
      style={[turnedRow(isRightToLeft), styles.invitation]}
      testID="connectInstagramButton">
      {[0, 1, 2].map(index => (
        <Placeholder key={index} isDarkPlaceholder={isDarkPlaceholder} style={styles.shrinking} />
      ))}
      <View style={[turnedRow(isRightToLeft), styles.text]}>
        <Text size={13} lineHeight={17} color={color} style={styles.words}>
          {text}
        </Text>
        <AwesomeIcon name="arrow-circle-right" weight="solid" size={14} color={color} style={mirrored(isRightToLeft)} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', gap: 10, paddingHorizontal: 15 },
  loading: { overflow: 'hidden' },
  picture: { borderRadius: 10 },
  placeholder: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SIDE,
    aspectRatio: 1,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 10,
    borderColor: vardumColors.white,
    backgroundColor: vardumColors.realBlack50,
  },
  dark: { borderColor: vardumColors.azure, backgroundColor: vardumColors.transparent },
  invitation: { gap: 10, paddingHorizontal: 15 },
  // On a narrow phone the words keep room for the longest one, and the squares make it.
  shrinking: { flexShrink: 1 },
  text: { flex: 1, minWidth: 120, gap: 7 },
  words: { flexShrink: 1, minWidth: 0 },
});

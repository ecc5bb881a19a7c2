import { StyleSheet, View } from 'react-native';

import { CallToActionArea } from '@/components/kit/buttons/CallToActionArea';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { VardumIcon } from '@/components/kit/icons';
import { Spinner } from '@/components/kit/states/Spinner';
import { Image } from '@/components/media/Image';
import { UpdateCoverButton } from '@/components/shared/cover/UpdateCoverButton';
import type { EventRecord } from '@/core/records/community';
import { vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

import { COVER_HEIGHT } from './measures';

type Props = {
  media?: EventRecord['media'];
  hasEditPermissions: boolean;
  handleAddMedia: () => void;
  /** The event's. */
  name?: string;
  /** The new picture is on its way. */
  isSaving?: boolean;
};

/** The event's picture, which those who may edit the event change. */
export function EventCoverImage({ media, hasEditPermissions, handleAddMedia, name, isSaving = false }: Props) {
  const { t } = useTexts();
  if (!media?.url) {
    if (!hasEditPermissions) {
      return (
        <View style={[styles.cover, styles.empty]}>
          <VardumIcon name="no-image" size={50} color={vardumColors.b70} />
        </View>
      );
    }
    return (
      <CallToActionArea
        isSecondary
        iconName="image"
        text={t('events.view.cover_image.add_cover_image_cta')}
        onPress={handleAddMedia}
        style={[styles.cover, styles.invitation]}
      />
    );
  }
  const { url, ratio, extraInfo } = media;
  const showWhole = () =>
    navigationService.navigate(screenNames.MediaModal, { mediaUri: url, mediaRatio: ratio, extraInfo });
  return (
    <View style={styles.cover}>
      <Touchable activeOpacity={0.8} hitSlop={0} aria-label={name} onPress={showWhole} style={styles.cover}>
        <Image showCredits source={{ uri: url }} extraInfo={extraInfo ?? undefined} style={styles.cover} />
      </Touchable>
      {hasEditPermissions && (
        <UpdateCoverButton
          text={t('events.view.cover_image.update_button')}
          onPress={handleAddMedia}
          style={styles.update}
        />
      )}
      {isSaving && <Spinner center color={vardumColors.white} />}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { width: '100%', height: COVER_HEIGHT },
  empty: { alignItems: 'center', justifyContent: 'center', backgroundColor: vardumColors.b90 },
  invitation: { gap: 10, borderWidth: 0, borderRadius: 0 },
  update: { position: 'absolute', right: 15, bottom: 15 },
});

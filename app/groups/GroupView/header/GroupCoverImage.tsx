import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { VardumIcon } from '@/components/kit/icons';
import { useGlyphName } from '@/components/kit/icons/useGlyphName';
import { Spinner } from '@/components/kit/states/Spinner';
import { Image } from '@/components/media/Image';
import { useCoverChange } from '@/components/media/useCoverChange';
import type { GroupRecord } from '@/core/records/community';
import { commonStyles, vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';
import { editImages } from '@/store/actions/groupActions';
import { useAppDispatch } from '@/store/hooks';

import { PICTURE_SIDE } from './measures';

type Props = { group: GroupRecord; isAdmin: boolean };

/** The group's picture on the upper edge of its card. Administrators change it. */
export function GroupCoverImage({ group: { id: groupId, name, media }, isAdmin }: Props) {
  const showWhole = () =>
    navigationService.navigate(screenNames.MediaModal, {
      mediaUri: media?.url,
      mediaRatio: media?.ratio,
      extraInfo: media?.extraInfo,
    });
  return (
    <View style={styles.place}>
      {media?.thumbnail ? (
        <Touchable activeOpacity={0.8} aria-label={name} onPress={showWhole} style={styles.circle}>
          <Image source={{ uri: media.thumbnail }} style={styles.picture} />
        </Touchable>
      ) : (
        <View style={[styles.circle, styles.empty]}>
          <VardumIcon name="photo" size={45} color={vardumColors.white} />
        </View>
      )}
      {isAdmin && <ChangeButton groupId={groupId} />}
    </View>
  );
}

function ChangeButton({ groupId }: { groupId: string }) {
  const dispatch = useAppDispatch();
  const label = useGlyphName('camera');
  const { changeCover, isSaving } = useCoverChange({
    entityType: entityTypes.GROUP,
    save: ({ mediaUrl, extraInfo }) => dispatch(editImages({ groupId, mediaUrl, extraMediaInfo: extraInfo })),
  });
  return (
    <Touchable aria-label={label} disabled={isSaving} hitSlop={5} onPress={changeCover} style={styles.camera}>
      {isSaving ? (
        <Spinner size="small" style={styles.spinner} />
      ) : (
        <VardumIcon name="camera" size={18} color={vardumColors.b30} />
      )}
    </Touchable>
  );
}

const CAMERA = 35;

const styles = StyleSheet.create({
  place: { position: 'absolute', top: -PICTURE_SIDE / 2, width: PICTURE_SIDE, height: PICTURE_SIDE },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: PICTURE_SIDE,
    height: PICTURE_SIDE,
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: vardumColors.white,
    borderRadius: PICTURE_SIDE / 2,
    backgroundColor: vardumColors.white,
  },
  picture: { width: PICTURE_SIDE - 4, height: PICTURE_SIDE - 4, borderRadius: PICTURE_SIDE / 2 },
  empty: { backgroundColor: vardumColors.b80 },
  camera: {
    position: 'absolute',
    right: -CAMERA / 3,
    bottom: -2,
    alignItems: 'center',
    justifyContent: 'center',
    width: CAMERA,
    height: CAMERA,
    borderRadius: CAMERA / 2,
    backgroundColor: vardumColors.white,
    ...commonStyles.newSmallShadow,
  },
  spinner: { margin: 0 },
});
